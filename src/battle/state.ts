// The state of the combat client: one typed object, its values grouped by how long they live.
// What a single folder uses it keeps in a `state.ts` of its own, made by `hold_state` too: creating a battle, resetting
// it and starting afresh are loops over all that is held, so nothing is forgotten.

import type { SpellSprite } from '../engine/figures/figure.ts';
import type { Ticker } from '../engine/renderers/ticker.ts';
import type { BattleObject, EffectTable } from './battle_object.ts';
import { platform_flags } from './page/platform.ts';

type Numbers = number[];
type ByName<T> = Record<string, T>;

type Values = Record<never, never>;

/** How long a value lives, each group with the function that makes its values. */
interface Lifetimes<Page, Reset, Battle> {
  /** As long as the page: neither a new battle nor a reset touches it. */
  page?: () => Page;
  /** Until a reset puts it back, so that a second battle finds the page as the first did. */
  reset?: () => Reset;
  /** Every entry makes it anew, before the start parameters are read. */
  battle?: () => Battle;
}

const held: { state: object; makers: Lifetimes<object, object, object> }[] = [];

/** Makes an object of state; from then on it is reset and made anew together with all others. */
export function hold_state<Page = Values, Reset = Values, Battle = Values>(
  makers: Lifetimes<Page, Reset, Battle>,
): Page & Reset & Battle {
  const state = { ...makers.reset?.(), ...makers.battle?.(), ...makers.page?.() } as Page & Reset & Battle;
  held.push({ state: state as object, makers: makers as Lifetimes<object, object, object> });
  return state;
}

function put_back(lifetime: keyof Lifetimes<object, object, object>): void {
  for (const { state, makers } of held) Object.assign(state, makers[lifetime]?.());
}

export const restore_reset_values = () => put_back('reset');

export const make_battle_values = () => put_back('battle');

/** As if the combat client had just been loaded. */
export function back_to_load_values(): void {
  put_back('reset');
  put_back('battle');
  put_back('page');
}

/** Filled lists of the armies 0 to 10. */
const for_armies = <T>(value: () => T): T[] => Array.from({ length: 11 }, value);

/** A table whose keys come from the server: no inherited names may shine through. */
const table = <T>(): ByName<T> => Object.create(null);

const page_values = () => ({
  // Who plays which battle
  warid: 0, // battle number
  player: undefined as number | undefined, // player number; -1 until the first tutorial battle is answered
  playero2: 0, // second army of the viewer
  firstbattle: 0, // tutorial level
  gtype: undefined as number | undefined, // terrain code as the server sent it
  heroid: undefined as number | undefined, // a hero war's own identity
  access_code: undefined as string | undefined,
  kdv_demo_pl_id_hash: '', // proves a guest's identity to the server
  count_time: Date.now(), // when the combat client was loaded
  cur_unit_info: 0, // object that was described last
  pl_level: 0, // the viewer's character level
  ReferrerID: 'in_combat', // sent along to the app stores

  a1: 0, // state of the scenery's random numbers; begins with the battle number

  // Placement presets
  randins: [] as string[], // entries 1 to `randinsc`
  randinsc: 0,
  randinscur: 1, // the preset that the random-placement button tries next

  // Tutorial hints that were seen
  need_hide_hint_arrow: false, // the arrows go when the magic book closes
  magic_book_hints: false, // the magic book's hints are on
  was_waitdef_arrow: false, // an arrow has pointed at the wait or defend button
  close_fin_pressed: false, // the result window was closed

  // Pointer: its last position over the field
  f_mouse_x: 0,
  f_mouse_y: 0,

  // Field and layout; the layout pass recomputes the bar
  font_size: 24, // of the battle page, CSS px
  no_trees: 0,
  resize_min_time: 100, // debounce of the layout pass, ms
  atbx: 100,
  atby: 800,
  atb_width: 144,
  atb_height: 120,
  atb_scaling: 1,
  atb_count: 10, // cells of the bar
  atb_cnt: 10, // last cell that is drawn
  atb_top: 10,
  vertical_window: false, // the stage is taller than wide
  short_log_lines_cnt: 4,
  f_lcolor: 0 as number | string, // of the grid's lines: a colour text, 0 black
  f_lalpha: 50, // percent

  // Renderer
  no_webgl: false, // WebGL is unusable; once set it stays set
  currentTip: 0 as 0 | 1, // renderer of the units stage: 0 canvas, 1 WebGL
  myPixelRatio: 1, // of the display
  shadow_alpha: 0.4,
  subdir_p: '40', // portrait size folder
  pixel_ratio_cache: undefined as number | undefined, // ratio of cached figures on canvas; unset: the stage's own
  atb_stroke_width: 4,
  webgl_redraw: false, // graphics memory was lost: lay the battle out and draw it anew
  stop_drawing: false, // the page is about to be loaded again

  // Pointer, in stage pixels
  battle_mouse_x: -1, // of the last pointer event; -1 when the pointer is nowhere
  battle_mouse_y: -1,
  mousePos: { x: 0, y: 0 }, // as `get_pointer` took it
  last_mousePos: { x: 0, y: 0 },
  mouse_delta_x: 0, // its last way along x: `get_pointer` counts to the left, the tick to the right
  last_mouse_x: 0, // where the tick saw it last
  mousedown: false,
  is_touch: false, // a touch or a press is down on the field
  touch_up_time: 0, // of the last touch that left the field
  lasttimerup: 0, // of the last release of any kind
  cancel_was: false, // the touch was cancelled: the next tick takes the pointer off the field
  total_delta: 0, // how far the press has moved sideways
  total_scroll: 0, // how far it has scrolled the initiative bar
  combat_zoom: 1, // of the field's canvases
  combat_zoom_point: { x: 0, y: 0 }, // of the stage, which stays in its place then
  keys: table<boolean | -1>(), // by key code: true down, -1 ignored until its release

  // Sound
  soundvol: 60, // volumes when nothing is stored
  musicvol: 30,
  soundon: 1, // the ready sound is wanted
  soundeff: 0, // 1 effects on, 0 off, -1 not yet asked
  soundeff_cookies: 0, // a stored choice exists, start parameters do not override it
  sound_volume: 70, // volumes, 0 to 100
  music_volume: -1,
  sndpath: '', // prefix of sound addresses
  current_music_id: '', // the music that plays or is paused; '' none
  stepSound: 'grass', // the terrain's ground, in the names of step files
  horseSound: 'trava', // the same for riders
  dcdn_path: '', // prefix of the clan icons

  // Interface
  chatfocus: false, // the chat's input has the keyboard
  currentOrientation: '', // arrangement of the site's battle page
  full_screen_ok: false, // the page can fill the screen
  set_fullscreen: false, // the next release shall make it
  lang: 0 as 0 | 1, // 0 Russian, 1 English
  refresh_interval: 1000, // polling, ms
  cancelway: 0 as number | boolean, // an enemy that cannot be attacked: offers the nearest cell in reach
  shiftcount: 75, // ticks after which a press would count as Shift; the client does not count them
  stimer: 1000, // turn time setting
  ishtml: 1, // 1: the log is page markup
  no_reg_stat: false, // no tutorial statistics are sent
  reg_dalee: 0, // the first battle's mission window was closed
  ...platform_flags(),
  init_params: [] as unknown[], // arguments 2 to 9 of the last `show_pole`, entries 1 to 8
});

const reset_values = () => ({
  // Battle identity and flow
  params: '', // the start parameter string
  player2: 0, // the player whose army the viewer commands
  lastturn: -2, // number of the last turn received
  nowturn: 1, // the turn that is played
  activeobj: 0, // the object whose turn it is; 0 none
  command: '', // turn-command stream waiting to be played
  got_data: '', // first object block: waiting, then '0' once it is applied
  was_data: false, // the first objects have been applied
  loaded_data: [] as string[], // object blocks by the turn after which they apply
  was_set_loaded_data: [] as number[], // 1 by turn whose block was applied
  srt_fin: '', // result text with one letter in front; '' while the battle goes on
  src_fin: '', // the battle text that brought it
  initialized: false, // field and objects are loaded and shown
  loadedinsertion: false, // the armies to be placed have arrived
  turn_after_insert: true, // the placement was accepted, no turn has come since
  was_insert: true, // the army was placed
  bt_restricted: false, // the server does not show this battle
  finished: false, // the result has arrived
  battle_ended: false,
  lastattacker: 0, // attacker of the last damage played; -1 none
  minmoninit: 0, // initiative counter of the acting object when its turn began
  nowturnobj: 0, // whom the initiative clock found last; 0 nobody
  lastobj: 0, // the stack for which the ready sound played last
  show_last_turn: 0, // 1: the server shall also send the turn that led to its first answer
  carryo: 0, // stack that is teleported or carried: -1 awaited, 0 none
  mcounter: 0, // animation slot of the last magic record
  ndestc: 0, // waypoint that is walked to, down to 0
  ndestx: [] as Numbers, // waypoints of the path that was searched last, from its end
  ndesty: [] as Numbers,
  somedamaged: 0, // damage waits for its blow
  lastmagic: '', // code of the last magic record
  prelastmagic: '', // and of the last before one that raised rage
  lastcaster: '', // three digits: who cast the magic record that was played just before
  flamewave_active: false, // a flame wave rolls
  flame_stages: [] as SpellSprite[], // its sprites by stage
  htmllog: '', // log lines that are not shown yet
  gpause: false, // playback is paused
  spellactive: false, // a spell sprite is playing
  someactive: false, // an action is playing
  damaged_turn: undefined as number | undefined, // the turn whose damaged records the player has been told of
  completed: false, // the last answer is played out and the field rebuilt: orders may be sent
  continue_reg: false, // the second tutorial battle is won: on to the registration
  mon_killed: [] as ByName<number>[], // creatures killed, by group 0 to 3 and creature type
  mon_rarity: table<number>(), // 0 to 9 by creature type
  win_side: 0, // 0: the killed are listed below the result
  demomode: false, // demonstration battle
  is_howar: false, // hero-war battle
  ctime: 0, // seconds left in the turn, as the server said last
  total_time: 0, // the same; the countdown runs from `count_time`
  tnvscore: 0, // survival battles
  tnvwave: 0,
  crclink: 0 as number | string, // code of a shared view, 0 none
  fastbut_ok: 0 as number | boolean, // the server may play the battle by itself
  fast_battle_off: false, // it does
  stackcount: 7, // stacks of an army
  pl_ids: [] as Numbers, // player by army
  plid2: 0, // that of army 2; -2 neutral creatures

  // Armies and objects
  player_gnom: 0, // 1: the viewer's faction has runes
  camp_mirror: 0, // sides are mirrored
  fullinsert: 0, // 1: armies are placed over the whole height
  activestek: 0, // placement slot that is chosen; 0 none
  put_stek: 0, // its partner: the slot that a split fills or a merge empties
  freestek: 0, // first slot without creatures
  iscastle_wall: 0, // 1: castle walls stand
  die_number: 0, // deaths so far; later deaths lie above earlier ones
  hide_castle_doroga: false, // the castle has no road
  need_sort: false, // the depth order must be rebuilt
  commandingpresence: false, // someone has the ability of this name
  songtimes: false, // likewise
  iswalls2: false, // stones may stand in the line of fire

  // Effects and magic
  magic_temp: [] as (EffectTable | -1 | undefined)[], // by object: its effects, saved while a preview changes them
  spells: table<SpellSprite>(), // spell sprites by name followed by slot
  magicuse: '', // targeting mode of spells and abilities
  bookpage: 0, // page of the magic book, from 0
  zakarrow: false, // the book is open for the spell of an enchanted arrow
  meteor_preload: false, // its sprites are made one a tick
  flamewave_preload: false, // likewise
  showsummon: [] as Numbers, // 1 by object number: just summoned

  // Tutorial
  show_hint_arrow: false, // an arrow points at what to do next
  showed_hint: new Array<number>(11).fill(0), // 1 by number of a hint that was shown
  reg_hint_visible: false, // the help drawn over the field
  reg_preloaded: false, // told the server that the battle is loading
  reg_loaded: false, // and that it is ready
  was_preload: false, // this battle's sounds were asked for
  was_preload2: false, // the second preload ran

  // Field and layout
  war_scr: '', // id of the page element that carries the units; its second, `cont2`, carries the ground
  cont2: '',
  pole_showed: false, // the combat client was entered
  no_kust: 0, // 1: no bushes
  lands_count: 15, // background pictures of the terrain
  pole_top_def: 130, // space above the field, design px
  pole_top_inited: false,
  pole_bottom: 136, // room for the initiative bar, design px; the layout pass recomputes it
  minus_pole: 0, // width taken off the field, stage px
  min_height: 3.5, // the stage is never lower than its width through this
  combat_top: 0, // CSS offset of the field canvases after centring
  add_height: 0, // vertical margin of a count label
  inited_scr: 0, // 1: the ground is built
  was_resize: false, // a layout pass has ended
  showway: 1, // hovering a stack shows where it can go
  kvadrati: true, // square cells: taller rows
  like_flash: false, // flatter field
  inited_war_images: false, // the interface sprites are made
  need_redraw_ground: false,
  subdir: 40, // image size folder
  subdir_object: 40,
  sub_scale: 1, // full picture size over that of the folder
  sub_scale2: 1,
  cursor_add: '', // folder of the cursor pictures
  scr_top: 0,
  scr_left: 0,
  scr_right: 0,
  scr_bottom: 0,
  stage_width: 0, // units stage in device pixels
  stage_height: 0,
  scaling_ratio: 1, // stage size over the designed one

  // Pointer
  movemouse: false, // the next tick looks again at what lies under the pointer
  lastshad: 0, // what the hover has lit: the anchor of a place or the target of a spell, `several_cells`, 0 nothing
  struck_cell: 0, // lit cell of the defender; 0 none
  scr_xmouse: 0, // where the hover looked last
  scr_ymouse: 0,
  shiftdown: false, // strike in another way, see `shift_ok`
  ctrldown: false, // ask for information
  lasti: 0, // the stack that glows under the pointer
  lastk: -1, // cell of the initiative bar under the pointer, from 0; -1 none
  cur_cursor: 0, // shown cursor, see input/marks/cursor.ts
  zoomed: false, // an action is previewed and waits for its confirmation
  press_is_used: false, // the press closed a window: its release does nothing more
  combat_zoom_timeout: 0, // timer that enlarges the field under a long press; 0 none
  book_closed_timer: 0, // when a spell was chosen in the magic book, ms

  // What the hover found: the release sends it
  xr_last: 0, // the cell that it settled on
  yr_last: 0,
  movex: 0, // where the acting stack would go; 0 nowhere
  movey: 0,
  attackx: 0, // the cell it would strike or shoot from; 0 none
  attacky: 0,
  attack_xr: 0, // and the cell of the defender that it would strike; 0 none
  attack_yr: 0,
  magicx: -1, // target cell of the chosen spell or ability; -1 none
  magicy: 0,
  magicpower: false, // the chosen spell is cast empowered
  xr_go: -1, // the cell that a touch pointed to before: attacks are struck from there; -1 none
  yr_go: -1,
  xr_go_last_time: 0, // when it was taken, ms
  setstekx: -1, // placement: where the chosen stack would stand; -1 nowhere
  setsteky: -1,
  dragingstek: false, // a stack is dragged out of the initiative bar
  lastshadstek: -1, // lit cell of the chosen stack; -1 none

  // Initiative bar
  atbsd: 0, // cells that the bar is scrolled by
  atb_scroll_x: 0, // and pixels within the first shown cell
  atb_n_x: 0, // left edge of the first cell during placement
  atb: [] as Numbers, // who acts next, from slot 0 on; 0 nobody
  drag_atb: false, // the bar is dragged
  was_drag_atb: 0, // and has moved
  small_portraits: false, // half-size portraits
  init_was_changed: true, // the order of turns must be computed anew
  setted_atb: 0, // the bar is built
  showed_atb: 0, // and was drawn

  // Renderer, resolution and frame rate
  ticker: undefined as Ticker | undefined,
  MainPixelRatio: 1,
  was_benchmark: false, // the renderer is chosen
  need_benchmark: false, // race the renderers even if a choice is stored
  android_hires: false, // full-resolution pictures and higher pixel ratios
  slow_fps: 0, // 1: the device proved slow
  fps_test: -1, // display frames in this window of the test; -1 no test yet
  fps_time: -1, // start of the window, ms
  fps_test_ok: 0, // 1: the test has decided
  fps_test_count: 0, // windows so far
  total_frames: 0, // ticks that did their work
  next_timer_timeout: 0, // timer of the next tick
  next_timer_ok: false, // a drawn tick waits for the display's frame before the next one is timed
  last_timer_in: 0, // start of the last tick that did its work
  nframe: 0, // ticks so far
  was_skip_frame: 0 as 0 | 1, // the last tick came late and drew nothing
  total_skips: 0, // such ticks in a row
  free_cnt_max: 2, // idle animations that may play at once
  animspeed: 1, // animation frames a tick
  animspeed_def: 1, // as set
  animspeed_was: 1, // as set, before fast ticks were split
  animspeed_def2: 1, // before the replay buttons changed it
  animspeed_init: 1, // full ticks among all ticks: every, or every second
  timer_interval: 40, // ms
  mediumquality: false, // smaller pictures
  is_shadow: 1, // 1: figures cast shadows
  shadowdef: 1, // `is_shadow` where shadows are wanted
  uron_stroke_width: 4,
  miniinfo_stroke_width: 4,
  show_numbers: false, // count labels stand outside the figures

  // Interface
  buttons_visible: table<0 | 1>(), // by element id, kept even for controls that the page lacks
  show_log: true, // the short log panel
  show_uron: true, // floating damage numbers
  classic_chat: false, // the chat stands beside the field
  shownchat: false, // the chat was set up
  chatmes: [] as string[], // by message number, emptied once shown
  chatmes2: [] as string[],
  chatturn: [] as Numbers, // turn by message number
  chatturn2: [] as Numbers,
  shift_button: false, // the Shift toggle is on
  info_button: false, // info mode is on
  shift_ok: false, // the acting stack has a use for Shift
  android_submit: true, // touch actions are confirmed
  is_arrow: false, // a hint arrow is visible
  like_android: 0, // 1: a touch was seen on a desktop
  lasttimerdown: 0, // start of the last touch, ms
  lasttimerwait: 0, // last touch on the wait button, ms
  btns_expand: [] as string[], // action buttons that the expand button shows again
  runes_enable: [] as Numbers, // 1 by rune that the acting stack may use
});

const battle_values = () => ({
  playero: 1, // the army this client commands; 0 when watching
  btype: 0, // battle type, see rules/battle_type_names.ts
  btypeold: 0, // the battle's own kind when it is played as another
  lastmess: 0, // last chat messages received, sent back with every request
  lastmess2: 0,
  inserted: false, // army placement is over
  inssubmit: false, // the placement was accepted
  placement_out: false, // it was sent, and not answered yet
  yourside: 1, // armies on the viewer's side
  ownername: '', // the viewer's hero, in battles for castles
  shown_failures: [] as string[], // what `my_alert` has told the player

  // Armies and objects
  obj: {} as Record<number, BattleObject>,
  obj_array: [] as Numbers, // their numbers in the order in which every rule goes through them
  obj_count: 0, // highest object number
  heroes: for_armies(() => 0), // the hero's object number by army
  heroname: for_armies(() => ''), // the armies' heroes in the same battles
  umelka: for_armies(() => [0]), // faction and faction skill levels by army
  perks: for_armies(() => new Array<number>(8).fill(0)), // eight 32-bit words by army
  iscastle: 0, // 1: a castle stands
  isgate: 0, // the gate, once it is open
  gateobj: 0, // the gate
  isgrounds: 0, // the moat
  // Stacks that wait to be placed: their records by creature type, the rest by slot
  stekdata: {} as Record<number, string>,
  stekid: [] as Numbers,
  stekx: [] as Numbers,
  steky: [] as Numbers,
  stekcount: [] as Numbers, // counts after a split
  steknumber: [] as Numbers,

  magic: [] as EffectTable[], // effects by object number and code

  // Cells, by cell number: y × `defxn` + x (see rules/cell_maps.ts)
  map: [] as Numbers, // occupancy: 0 free, 200 active stack, 210 enemy, 211 other, 250 zone
  mapzz: [] as Numbers, // the same for the move zone of a hovered stack
  mapobj: [] as Numbers, // object on the cell, -1 a wall
  // Move points that are left on a cell, -1 out of reach
  wmap: [] as Numbers, // of whoever was searched for last: the stack under the pointer, a walker, the acting one
  wmap2: [] as Numbers, // of the acting stack, where it can stand; holds until its next turn
  wmap_a: [] as Numbers, // where the acting stack can stand to strike
  grounds: [] as Numbers, // the object that makes the cell a moat
  mapg: [] as Numbers, // 1 where no demon gate may open
  firewalls: [] as Numbers, // object that carries the fire wall × 100 + number of the wall
  firewallshowed: [] as Numbers, // 1 while its picture stands there
  walls: [] as Numbers[], // kind of wall by column and row

  // Field
  defxn: 14, // columns, the two border columns included
  defyn: 12, // rows
  land_id: 'land_tnv', // the terrain's file
  winter: '', // the terrain's name
  no_rocks: 0, // 1: no stones
  top_size_def: 0.65, // the field's top width over its bottom width
  pole_left: 20, // margins beside the field, design px
  pole_right: 20,
  pole_top: 130, // space above it
  iswalls: 0 as number | boolean, // some cells hold walls
  lastpole: 0, // the hovered stack whose zone is shown

  // Forecast: least and greatest damage, least and greatest kills
  PhysicalDamage: 0, // of the last blow: that on the main target
  PhysicalDamage2: 0,
  Uronkills: 0,
  Uronkills2: 0,
  tPhysicalDamage: 0, // of all blows since the hover set them to 0
  tPhysicalDamage2: 0,
  tUronkills: 0,
  tUronkills2: 0,
  Totalmagicdamage: 0, // of a spell
  Totalmagickills: 0,
  checkwall_cachevalue: '', // the last question whether stones stand in the line of fire
  checkwall_cache: false, // and its answer
});

export const battle = hold_state({ page: page_values, reset: reset_values, battle: battle_values });

export type BattleState = typeof battle;
