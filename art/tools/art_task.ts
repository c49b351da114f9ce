/** What a drawing or sound program offers to the maker: which files it writes, and how. */
export interface ArtTask {
  /** Names the task in progress lines and in the record of what is made; unique in the project. */
  name: string;
  /** Paths below `generated/`, for example `i/png40/zombieani.png`. */
  outputs: readonly string[];
  /** `first`: wanted by the first screens and the first battle. `later`: made in the background. */
  stage: 'first' | 'later';
  /** Returns the bytes of every output, keyed by its path. The same source gives the same bytes. */
  make(): Promise<Record<string, Uint8Array | string>>;
}
