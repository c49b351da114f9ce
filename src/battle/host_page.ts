// What the battle page of the game's web site offers the combat client besides its elements. The page fills this object
// once it has loaded the client. The app's page offers none of this.

interface HostPage {
  /** Updates the layout of the page. */
  updateOrientation(): void;
  setOrientation(orientation: string, anyway: boolean): void;
  open_chat(): void;
  /** Prepares the page's hints for the elements that have one. */
  kdv_hints_init(): void;
  hide_kdv_hint(event: Event, anyway: boolean): void;
  /** Descriptions of the creatures' abilities as markup, by ability key. */
  abil_desc: Record<string, string>;
  /** Labels of the button in a hero's window, which leads to the effects, or first to the full card. */
  loc_effects_button: string;
  loc_more_info_button: string;
}

export const host_page: Partial<HostPage> = {};
