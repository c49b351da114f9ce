// The border between the app's shell and the combat client: what they tell each other.
export const shell = {
  // The shell writes these, the combat client reads them
  client_android: false, // the device runs Android
  client_lang: 0 as 0 | 1, // the shell's language: 0 Russian, 1 English
  kdv_client_domain: '', // address of the game's site, ends in "/"
  current_race: 0, // faction chosen for the second battle
  notch_width: 0, // width of the screen's notch, CSS px
  small_reg_field: true, // the tutorial battles run on the small field
  kdv_reg_server: '', // address of the start server in use, ends in "/"; takes the failure reports
  img_bench: undefined as HTMLImageElement | undefined, // picture of the renderer race
  battle_screen_shown: true, // false while the app shows another screen: no battle music then
  kdv_client_no_gpause: false, // the battle screen is shown, the battle need not start paused

  // Both write these
  kdv_app_client: false, // the combat client runs inside the app; its entry sets it with the app's first battle
  server_name: '', // prefix of the battle server's addresses; that entry brings it, the shell's way to the alternative too
  data_string: '', // battle text that the shell hands over before the first request; the combat client takes it away
  war_start_time: undefined as number | undefined, // time base of the placement record: of its page, else of the entry
  kdv_client_regwar_load_start: false, // the shell has asked for battle page and client; a reset clears it
};
