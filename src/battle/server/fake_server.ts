// A fake server for tests, in place of the network. It records every request, and the test decides when it answers.
import type { Answer } from './request_channel.ts';

export interface FakeRequest {
  method: string;
  address: string;
  body?: string;
  /** True once the request was answered, failed or was aborted: any further answer is ignored. */
  ended: boolean;
  /** Reports that a part of the answer has arrived. */
  progress(): void;
  answer(text: string, more?: Partial<Answer>): void;
  fail(): void;
}

/** Replaces the page's `XMLHttpRequest`. Returns the list of requests, in the order in which they are sent. */
export function start_fake_server(): FakeRequest[] {
  const requests: FakeRequest[] = [];

  class Request {
    status = 0;
    responseText = '';
    onprogress?: () => void;
    onload?: () => void;
    onerror?: () => void;
    onabort?: () => void;
    private header_block = '';
    private sent?: FakeRequest;
    private method = '';
    private address = '';

    open(method: string, address: string) {
      this.method = method;
      this.address = address;
    }

    setRequestHeader() {}

    getAllResponseHeaders() {
      return this.header_block;
    }

    send(body?: string) {
      const sent: FakeRequest = {
        method: this.method,
        address: this.address,
        body,
        ended: false,
        progress: () => this.onprogress?.(),
        answer: (text, { status = 200, headers = {} } = {}) => {
          if (sent.ended) return;
          sent.ended = true;
          this.status = status;
          this.responseText = text;
          this.header_block = Object.entries(headers)
            .map(([name, value]) => `${name}: ${value}\r\n`)
            .join('');
          this.onload?.();
        },
        fail: () => {
          if (sent.ended) return;
          sent.ended = true;
          this.onerror?.();
        },
      };
      this.sent = sent;
      requests.push(sent);
    }

    abort() {
      if (!this.sent || this.sent.ended) return;
      this.sent.ended = true;
      this.onabort?.();
    }
  }

  Object.assign(globalThis, { XMLHttpRequest: Request });
  return requests;
}
