// A channel carries one kind of request to a server, one at a time. A new request aborts the previous one, whose answer
// then never arrives. Every kind of exchange, in the combat client and in the app's shell, has a channel of its own.
// When a phone moves to another cell of its network, open requests are neither answered nor closed. So they count as
// failed after a long silence.
import { note_arrival } from './arrivals.ts';

const longest_silence = 15_000; // ms

export interface Answer {
  status: number;
  text: string;
  headers: Record<string, string | undefined>;
}

export interface RequestChannel {
  /** True from sending a request until its handler has run. The handler may clear it earlier. */
  loading: boolean;
  get(address: string): void;
  /** Sends a form-encoded body. */
  post(address: string, body: string): void;
  /** Aborts the open request without running any of its handlers. */
  drop(): void;
}

export interface ChannelHandlers {
  /** Runs when the answer has come, whatever its status. */
  load?(answer: Answer): void;
  /** Runs when the request has failed or was aborted, so that no answer will come. */
  error?(): void;
  /**
   * Runs after a long silence in place of `error`, for requests that must not be aborted: their answer may still come.
   */
  silence?(): void;
}

export function make_request_channel(handlers: ChannelHandlers = {}): RequestChannel {
  let current: XMLHttpRequest | undefined;
  let silence_timer: ReturnType<typeof setTimeout> | undefined;

  const send = (method: string, address: string, body?: string) => {
    channel.drop();
    const request = new XMLHttpRequest();
    const end = (handle?: () => void) => {
      if (current !== request) return;
      clearTimeout(silence_timer);
      try {
        handle?.();
      } finally {
        // The handler may have sent the next request already.
        if (current === request) {
          current = undefined;
          channel.loading = false;
        }
      }
    };
    const end_silence = handlers.silence ?? (() => request.abort());
    const wait = () => {
      clearTimeout(silence_timer);
      silence_timer = setTimeout(end_silence, longest_silence);
    };
    request.onprogress = wait;
    request.onload = () => {
      note_arrival();
      end(() => handlers.load?.(read_answer(request)));
    };
    request.onerror = () => end(handlers.error);
    request.onabort = () => end(handlers.error);
    request.open(method, address);
    request.setRequestHeader('Content-type', 'application/x-www-form-urlencoded');
    current = request;
    channel.loading = true;
    wait();
    request.send(body);
  };

  const channel: RequestChannel = {
    loading: false,
    get: (address) => send('GET', address),
    post: (address, body) => send('POST', address, body),
    drop: () => {
      const request = current;
      clearTimeout(silence_timer);
      current = undefined;
      channel.loading = false;
      request?.abort();
    },
  };
  return channel;
}

const read_answer = (request: XMLHttpRequest): Answer => ({
  status: request.status,
  text: request.responseText,
  headers: read_headers(request.getAllResponseHeaders()),
});

/** Reads the name and the value of each header. A value may itself contain ": ". */
function read_headers(block: string) {
  const headers: Answer['headers'] = Object.create(null);
  for (const line of block.trim().split(/[\r\n]+/)) {
    const split = line.indexOf(': ');
    if (split > 0) headers[line.slice(0, split)] = line.slice(split + 2);
  }
  return headers;
}
