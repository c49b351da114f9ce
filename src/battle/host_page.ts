// What the battle page of the game's web site does for the combat client, beside carrying its elements. It fills this
// object when it has loaded the client. The app's page does none of it.

interface HostPage {
  /** Arranges the page again. */
  updateOrientation(): void;
  setOrientation(orientation: string, anyway: boolean): void;
  open_chat(): void;
  /** Its hints for the elements that carry one. */
  kdv_hints_init(): void;
  hide_kdv_hint(event: Event, anyway: boolean): void;
  /** What the abilities of creatures do, by their keys, as markup. */
  abil_desc: Record<string, string>;
  /** What the button of a hero's window says: it leads to the effects, or first to the full card. */
  loc_effects_button: string;
  loc_more_info_button: string;
}

export const host_page: Partial<HostPage> = {};
