// Those who wait for pictures and data files (battle objects, spell sprites, the ground), and what they are told.
import { failure_text, my_alert } from '../../battle/page/error_reports.ts';

export interface ResourceOwner {
  /** Looks whether everything it waits for has loaded. May be called at any time. */
  init_this_obj(): void;
  /**
   * Only of owners that the battle can do without, such as spell sprites: a file cannot be had, so there will be no
   * visual. Called for each such file. Where an owner lacks this, the page is loaded again.
   */
  no_visual?(): void;
}

export function tell_loaded(owners: Iterable<ResourceOwner>) {
  for (const owner of owners) {
    try {
      owner.init_this_obj();
    } catch (failure) {
      my_alert(failure_text(failure));
    }
  }
}

/** After the last try. */
export function tell_missing(owners: ResourceOwner[], link: string, path: string) {
  if (owners.every((owner) => owner.no_visual)) for (const owner of owners) owner.no_visual?.();
  else loading_Error(link, path);
}

let was_error_alert = false;

function loading_Error(link: string, path: string) {
  if (was_error_alert) return;
  was_error_alert = true;
  window.alert(`Loading error. Please, relaod page ${link} ${path}`);
  window.location.reload();
}
