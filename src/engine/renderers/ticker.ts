// Calls a function on every frame of the display.

export interface Ticker {
  start(): void;
  stop(): void;
}

/** Makes a ticker that calls `on_frame` once per display frame while it runs. It doesn't run before `start`. */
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
