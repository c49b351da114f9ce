/** The display's frames as one of the two renderers reports them: calls back once a frame while it runs. */
export interface Ticker {
  start(): void;
  stop(): void;
  destroy?(): void;
}
