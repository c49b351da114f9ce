// The border between the app's shell and the combat client: what the shell tells it about the app.
// The shell writes these values; the combat client reads them, and clears the two marked below.
export const shell = {
  kdv_app_client: false, // the combat client runs inside the app
  client_android: false, // the device runs Android
  client_lang: 0 as 0 | 1, // the shell's language: 0 Russian, 1 English
  kdv_client_domain: '', // address of the game's site, ends in "/"
  current_race: 0, // faction chosen for the second battle
  notch_width: 0, // width of the screen's notch, CSS px
  small_reg_field: true, // the tutorial battles run on the small field
  kdv_reg_server: '', // address of the start server in use, ends in "/"; takes the failure reports
  server_name: '', // prefix of the battle server's addresses
  data_string: '', // battle text handed over before the first request; the combat client takes it
  war_start_time: undefined as number | undefined, // time base of the placement record
  img_bench: undefined as HTMLImageElement | undefined, // picture of the renderer race
  battle_screen_shown: true, // false while the app shows another screen: no battle music then
  kdv_client_no_gpause: false, // the battle screen is shown, the battle need not start paused
  kdv_client_regwar_load_start: false, // battle page and client were asked for; a reset clears it
};
