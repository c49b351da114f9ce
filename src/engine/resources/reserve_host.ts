// Decides where a failed load is tried again: pictures and models on the reserve image host, all else where it was.

declare global {
  interface ImportMetaEnv {
    /** Base address of the reserve image host. It ends in "/i/", and every release needs it. */
    readonly VITE_RESERVE_IMAGE_HOST?: string;
  }
}

export const subpath_reserve = (): string => import.meta.env.VITE_RESERVE_IMAGE_HOST ?? '';

export const on_reserve_host = (path: string): boolean =>
  subpath_reserve() !== '' && path.includes(subpath_reserve());

export function next_try(path: string): { path: string; delay: number } {
  const folder = path.indexOf('i/');
  if (folder < 0 || subpath_reserve() === '') return { path, delay: 2000 };
  return { path: on_reserve_host(path) ? path : subpath_reserve() + path.slice(folder + 2), delay: 500 };
}
