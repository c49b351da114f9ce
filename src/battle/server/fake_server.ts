// For tests in Node: a server in place of the network. It notes every request and answers when the test says so.
import type { Answer } from './request_channel.ts';

export interface FakeRequest {
  method: string;
  address: string;
  body?: string;
  /** The channel has ended it: an answer would reach nobody. */
  ended: boolean;
  /** A part of the answer has arrived. */
  progress(): void;
  answer(text: string, more?: Partial<Answer>): void;
  fail(): void;
}

/** Takes the place of the page's `XMLHttpRequest`; the list holds the requests in the order of sending. */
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
