// The owners of pictures and data files (battle objects, spell sprites, the ground). They are notified when a file has
// loaded or can't be had.
import { failure_text, my_alert } from '../../battle/page/error_reports.ts';

export interface ResourceOwner {
  /** Checks whether everything that the owner waits for has loaded, and then builds it. May be called at any time. */
  init_this_obj(): void;
  /**
   * Called when the game's host doesn't have a file. `file` is its name without folder and ending. The owner does
   * without it if it can. A later try may still bring the file.
   */
  do_without(file: string): void;
  /** Returns true when the battle can't be played without the files that the owner waits for. */
  holds_battle_up(): boolean;
}

/** The owner of files that are only preloaded: nothing waits for them. */
export const nobody: ResourceOwner = {
  init_this_obj() {},
  do_without() {},
  holds_battle_up: () => false,
};

export function tell_loaded(owners: Iterable<ResourceOwner>) {
  for (const owner of owners) {
    try {
      owner.init_this_obj();
    } catch (failure) {
      my_alert(failure_text(failure));
    }
  }
}

export function tell_missing(owners: ResourceOwner[], path: string) {
  const file = /([^/]*)\.\w+(\?.*)?$/.exec(path)?.[1] ?? '';
  for (const owner of owners) owner.do_without(file);
}

/**
 * Called after the last try. If the battle needs the file, the page is loaded again. Otherwise the owners do without
 * it.
 */
export function tell_given_up(owners: ResourceOwner[], link: string, path: string) {
  if (owners.some((owner) => owner.holds_battle_up())) loading_Error(link, path);
  else tell_missing(owners, path);
}

let was_error_alert = false;

function loading_Error(link: string, path: string) {
  if (was_error_alert) return;
  was_error_alert = true;
  window.alert(`Loading error. Please, relaod page ${link} ${path}`);
  window.location.reload();
}
