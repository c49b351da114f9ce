// The values that the app's shell and the combat client pass to each other.
export const shell = {
  // The shell writes these, the combat client reads them
  client_android: false, // the device runs Android
  client_lang: 0 as 0 | 1, // the shell's language: 0 Russian, 1 English
  kdv_client_domain: '', // address of the game's site, ends in "/"
  current_race: 0, // faction chosen for the second battle
  notch_width: 0, // width of the screen's notch, CSS px
  small_reg_field: true, // the tutorial battles run on the small field
  kdv_reg_server: '', // address of the start server in use, ends in "/"; failure reports go there
  img_bench: undefined as HTMLImageElement | undefined, // the picture that is drawn in the renderer race
  battle_screen_shown: true, // false while the app shows another screen: the battle is silent then
  kdv_client_no_gpause: false, // the battle screen is shown, so the battle needn't start paused

  // Both write these
  kdv_app_client: false, // the client runs inside the app; `show_pole` sets it with the app's first battle
  // Address prefix of the battle server. `show_pole` sets it with the app's first battle, and the shell when it
  // switches to the alternative start server.
  server_name: '',
  data_string: '', // battle text that the shell hands over before the first request; the combat client empties it
  // Time from which the placement record counts, ms: when its battle page was made, otherwise the first `show_pole`.
  war_start_time: undefined as number | undefined,
  kdv_client_regwar_load_start: false, // the shell has requested battle page and client; a reset clears it
};
