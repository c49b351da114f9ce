// The display's frames.

export interface Ticker {
  start(): void;
  stop(): void;
}

/** Calls `on_frame` once on every display frame while it runs. It is made stopped. */
export function make_ticker(on_frame: () => void): Ticker {
  let request = 0;
  const next_frame = () => {
    request = requestAnimationFrame(next_frame);
    on_frame();
  };
  return {
    start() {
      if (!request) request = requestAnimationFrame(next_frame);
    },
    stop() {
      cancelAnimationFrame(request);
      request = 0;
    },
  };
}
