/** A task that a drawing or sound program exports to the workshop: which files it makes, and how. */
export interface ArtTask {
  /** The task's name in progress lines and in the record of what has been made. It is unique in the project. */
  name: string;
  /** Paths below `generated/`, for example `i/png40/zombieani.png`. */
  outputs: readonly string[];
  /** `first`: needed for the first screens and the first battle. `later`: made in the background. */
  stage: 'first' | 'later';
  /** Returns the bytes of every output, keyed by its path. The same source must always give the same bytes. */
  make(): Promise<Record<string, Uint8Array | string>>;
}
