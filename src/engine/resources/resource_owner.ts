// Those who wait for pictures and data files (battle objects, spell sprites, the ground), and what they are told.
import { failure_text, my_alert } from '../../battle/page/error_reports.ts';

export interface ResourceOwner {
  /** Looks whether everything it waits for has loaded. May be called at any time. */
  init_this_obj(): void;
  /**
   * The game's host does not have a file, named without folder and ending. The owner does without it where it can; a
   * later try may still bring it.
   */
  do_without(file: string): void;
  /** Whether the battle cannot be played without what it waits for. */
  holds_battle_up(): boolean;
}

/** For files that are only asked for ahead. */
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

/** After the last try. */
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
