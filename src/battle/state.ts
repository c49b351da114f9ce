// The state of the combat client: one typed object, with its values grouped by how long they live.
// Values that only one folder uses are in that folder's own `state.ts`, which also calls `hold_state`. Creating a
// battle, resetting it and starting afresh are loops over everything that `hold_state` made, so nothing is forgotten.

import type { SpellSprite } from '../engine/figures/figure.ts';
import type { Ticker } from '../engine/renderers/ticker.ts';
import type { BattleObject, EffectTable } from './battle_object.ts';
import { platform_flags } from './page/platform.ts';

type Numbers = number[];
type ByName<T> = Record<string, T>;

type Values = Record<never, never>;

/** The groups of values by how long they live, each with the function that makes its values. */
interface Lifetimes<Page, Reset, Battle> {
  /** Values that live as long as the page: neither a new battle nor a reset changes them. */
  page?: () => Page;
  /** Values that a reset restores, so that a second battle finds the page as the first one did. */
  reset?: () => Reset;
  /** Values that are made anew whenever a battle is entered, before its start parameters are read. */
  battle?: () => Battle;
}

const held: { state: object; makers: Lifetimes<object, object, object> }[] = [];

/** Makes a state object, which is from then on reset and made anew together with all others. */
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

/** Restores all values to what they were when the combat client was loaded. */
export function back_to_load_values(): void {
  put_back('reset');
  put_back('battle');
  put_back('page');
}

/** Makes a list with one value for each of the armies 0 to 10. */
const for_armies = <T>(value: () => T): T[] => Array.from({ length: 11 }, value);

/** Makes an empty table for keys from the server. It inherits no names that such a key could match by accident. */
const table = <T>(): ByName<T> => Object.create(null);

const page_values = () => ({
  // The battle and its viewer
  warid: 0, // battle number
  player: undefined as number | undefined, // player number; -1 until the first tutorial battle is answered
  playero2: 0, // number of the viewer's second army
  firstbattle: 0, // tutorial level
  gtype: undefined as number | undefined, // terrain code as the server sent it
  heroid: undefined as number | undefined, // identifies the viewer in a hero war, together with `access_code`
  access_code: undefined as string | undefined,
  kdv_demo_pl_id_hash: '', // proves a guest's identity to the server
  count_time: Date.now(), // start of the turn's countdown, ms; at first the time of loading
  cur_unit_info: 0, // the object that was described last
  pl_level: 0, // the viewer's character level
  ReferrerID: 'in_combat', // referrer in the link to the app store

  a1: 0, // state of the scenery's random numbers, which start from the battle number

  // Placement presets
  randins: [] as string[], // entries 1 to `randinsc`
  randinsc: 0,
  randinscur: 1, // the preset that the random-placement button tries next

  // Tutorial hints
  need_hide_hint_arrow: false, // closing the magic book hides the hint arrows
  magic_book_hints: false, // hints in the magic book are on
  was_waitdef_arrow: false, // an arrow has pointed at the wait or defend button
  close_fin_pressed: false, // the result window was closed

  // The pointer's last position over the field
  f_mouse_x: 0,
  f_mouse_y: 0,

  // Field and layout; the layout pass recomputes the bar
  font_size: 24, // base font size of the battle page, CSS px
  no_trees: 0, // 1: no bushes
  resize_min_time: 100, // delay before a layout pass, ms
  atbx: 100,
  atby: 800,
  atb_width: 144,
  atb_height: 120,
  atb_scaling: 1,
  atb_count: 10, // cells of the bar
  atb_cnt: 10, // number of the last cell that is drawn
  atb_top: 10,
  vertical_window: false, // the stage is taller than wide
  short_log_lines_cnt: 4,
  f_lcolor: 0 as number | string, // colour of the grid's lines as text; 0 black
  f_lalpha: 50, // opacity of the grid's lines in percent

  // Renderer
  no_webgl: false, // WebGL is unusable; once set it stays set
  currentTip: 0 as 0 | 1, // renderer of the units' stage: 0 canvas, 1 WebGL
  myPixelRatio: 1, // pixel ratio of the display
  shadow_alpha: 0.4,
  subdir_p: '40', // size folder of the portraits
  pixel_ratio_cache: undefined as number | undefined, // of cached figures on canvas; undefined: the stage's own ratio
  atb_stroke_width: 4,
  webgl_redraw: false, // the next tick, or the first one after typing, lays the battle out and draws it again
  stop_drawing: false, // the page is about to be reloaded

  // Pointer, in stage pixels
  battle_mouse_x: -1, // position of the last pointer event; -1 when the pointer is nowhere
  battle_mouse_y: -1,
  mousePos: { x: 0, y: 0 }, // position that `get_pointer` read last
  last_mousePos: { x: 0, y: 0 },
  mouse_delta_x: 0, // last movement along x: positive to the left in `get_pointer`, to the right in a tick
  last_mouse_x: 0, // the pointer's x at the last press or tick
  mousedown: false,
  is_touch: false, // the field is being touched or pressed
  touch_up_time: 0, // when the last touch left the field, ms
  lasttimerup: 0, // when the last touch or press of any kind was released, ms
  cancel_was: false, // the touch was cancelled: the next tick takes the pointer off the field
  total_delta: 0, // how far this press has dragged the initiative bar sideways
  total_scroll: 0, // how far this press has scrolled the initiative bar
  combat_zoom: 1, // magnification of the field's canvases
  combat_zoom_point: { x: 0, y: 0 }, // the stage point that stays in place while the field is enlarged
  keys: table<boolean | -1>(), // by key code: true down, -1 ignored until its release

  // Sound
  soundvol: 60, // volumes when nothing is stored
  musicvol: 30,
  soundon: 1, // 1: plays the ready sound
  soundeff: 0, // 1 effects on, 0 off, -1 not yet asked
  soundeff_cookies: 0, // 1: the player's choice is stored, and the start parameters don't override it
  sound_volume: 70, // volumes, 0 to 100
  music_volume: -1,
  sndpath: '', // address prefix of the sounds
  current_music_id: '', // the music that is playing or paused; '' none
  stepSound: 'grass', // the terrain's ground in the file names of step sounds
  horseSound: 'trava', // the terrain's ground in the file names of riders' steps
  dcdn_path: '', // address prefix of the clan icons

  // Interface
  chatfocus: false, // the chat's input has the keyboard
  currentOrientation: '', // layout of the site's battle page
  full_screen_ok: false, // the page can fill the screen
  set_fullscreen: false, // the next release switches to full screen
  lang: 0 as 0 | 1, // 0 Russian, 1 English
  refresh_interval: 1000, // time between two polls, ms
  cancelway: 0 as number | boolean, // 1: for an enemy out of reach, the hover offers the nearest cell in reach
  shiftcount: 75, // number of ticks after which a press would count as Shift; the client doesn't use it
  stimer: 1000, // time limit of a turn in seconds, as set
  ishtml: 1, // 1: the log is written as markup
  no_reg_stat: false, // no tutorial statistics are sent
  reg_dalee: 0, // 1: the first battle's mission window has been closed
  ...platform_flags(),
  init_params: [] as unknown[], // arguments 2 to 9 of the last call of `show_pole`, as entries 1 to 8
});

const reset_values = () => ({
  // Battle identity and flow
  params: '', // the start parameter string
  player2: 0, // the player whose army the viewer commands
  lastturn: -2, // number of the last turn received
  last_counters: '', // the last initiative block received, with its turn in front
  nowturn: 1, // number of the turn that is being played
  activeobj: 0, // the object whose turn it is; 0 none
  command: '', // turn records that are waiting to be played
  got_data: '', // the first object block while it waits; '0' once it has been applied
  was_data: false, // the first objects have been applied
  loaded_data: [] as string[], // object blocks, each under the turn after which it applies
  was_set_loaded_data: [] as number[], // 1 under each turn whose block has been applied
  srt_fin: '', // result text with one letter in front; '' while the battle goes on
  src_fin: '', // the battle text that contained the result
  initialized: false, // field and objects are loaded and shown
  loadedinsertion: false, // the armies to be placed have arrived
  turn_after_insert: true, // the placement was accepted, and no turn has come since
  was_insert: true, // the army was placed
  bt_restricted: false, // the server refuses to show this battle
  finished: false, // the result has arrived
  battle_ended: false,
  lastattacker: 0, // attacker of the last damage played; -1 none
  minmoninit: 0, // the acting object's initiative counter when its turn began
  nowturnobj: 0, // the object that the initiative clock found last; 0 none
  lastobj: 0, // the stack for which the ready sound played last
  show_last_turn: 0, // 1: the first poll doesn't ask for `lastdata`
  carryo: 0, // the stack that is teleported or carried; -1 until the player chooses it, 0 none
  mcounter: 0, // animation slot of the last magic record
  ndestc: 0, // index of the waypoint that is being walked to; counts down to 0
  ndestx: [] as Numbers, // waypoints of the last path, from its end back to its start
  ndesty: [] as Numbers,
  somedamaged: 0, // 1: some damage is waiting for its blow
  lastmagic: '', // code of the last magic record
  prelastmagic: '', // code of the last magic record before it that didn't raise rage
  lastcaster: '', // caster of the magic record played just before, three digits; '' none
  flamewave_active: false, // a flame wave is rolling
  flame_stages: [] as SpellSprite[], // its sprites by stage
  htmllog: '', // log lines that are not shown yet
  gpause: false, // playback is paused
  spellactive: false, // a spell sprite is playing
  someactive: false, // an action is playing
  damaged_turn: undefined as number | undefined, // the last turn for which the player was told of a damaged record
  completed: false, // the last answer has been played and the field updated: orders may be sent
  continue_reg: false, // the second tutorial battle is over: the mission button leads to the registration
  mon_killed: [] as ByName<number>[], // creatures killed, by group 0 to 3 and creature type
  mon_rarity: table<number>(), // rarity by creature type, 0 to 9
  win_side: 0, // 0: the losses are listed below the result, otherwise above the defeated side
  demomode: false, // demonstration battle
  is_howar: false, // hero-war battle
  ctime: 0, // seconds left in the turn
  total_time: 0, // seconds that were left at `count_time`
  tnvscore: 0, // score of a survival battle
  tnvwave: 0, // wave of a survival battle
  crclink: 0 as number | string, // code of a shared view of the battle; 0 none
  fastbut_ok: 0 as number | boolean, // the player may let the server play the battle
  fast_battle_off: false, // the server is playing the battle by itself
  stackcount: 7, // number of stacks that an army can have
  pl_ids: [] as Numbers, // player numbers by army
  plid2: 0, // player number of army 2; -2 for neutral creatures

  // Armies and objects
  player_gnom: 0, // 1: the viewer's faction has runes
  camp_mirror: 0, // 1: the sides are mirrored
  fullinsert: 0, // 1: armies may be placed over the whole height
  activestek: 0, // the chosen placement slot; 0 none
  put_stek: 0, // the slot that a split fills, or with which the chosen stack merges; 0 none
  freestek: 0, // first empty slot; 0 none
  iscastle_wall: 0, // 1: castle walls stand
  die_number: 0, // number of deaths so far: the later dead lie above the earlier
  hide_castle_doroga: false, // the castle has no road
  need_sort: false, // the depth order must be rebuilt
  commandingpresence: false, // some stack has the ability of this name
  songtimes: false, // some stack has the ability of this name
  iswalls2: false, // there are stones, which may stand in the line of fire

  // Effects and magic
  magic_temp: [] as (EffectTable | -1 | undefined)[], // by object: its effects, saved during a preview; -1 none
  spells: table<SpellSprite>(), // spell sprites; the key is the name followed by the slot
  magicuse: '', // the spell or ability that the next click on the field uses; '' none
  bookpage: 0, // page of the magic book, from 0
  zakarrow: false, // the book is open to choose the spell of an enchanted arrow
  meteor_preload: false, // the meteor shower's sprites are being made, one every second tick
  flamewave_preload: false, // the same for the flame wave
  showsummon: [] as Numbers, // 1 by object number: it has just been summoned

  // Tutorial
  show_hint_arrow: false, // arrows point at what to do next
  showed_hint: new Array<number>(11).fill(0), // 1 by hint number: it has been shown
  reg_hint_visible: false, // the help is drawn over the field
  reg_preloaded: false, // the server has been told that the first tutorial battle is loading
  reg_loaded: false, // the server has been told that the first tutorial battle is ready
  was_preload: false, // this battle has been ready once, and its sounds have been requested
  was_preload2: false, // the second preload has run, see page/home_cache.ts

  // Field and layout
  war_scr: '', // id of the page element with the units' canvas; '' outside a battle
  cont2: '', // id of the element with the ground's canvas
  pole_showed: false, // `show_pole` has been called
  no_kust: 0, // 1: no bushes beside the field below its second row
  lands_count: 15, // number of background pictures that the terrain has
  pole_top_def: 130, // space above the field, design px
  pole_top_inited: false,
  pole_bottom: 136, // room for the initiative bar, design px; the layout pass recomputes it
  minus_pole: 0, // width that the layout has taken off the field, stage px
  min_height: 3.5, // the stage is at least as high as its width divided by this
  combat_top: 0, // top of the field's canvases in the page, CSS px
  add_height: 0, // space above and below the text of a count label
  inited_scr: 0, // 1: the ground has been built
  was_resize: false, // a layout pass has been completed
  showway: 1, // hovering a stack shows where it can go
  kvadrati: true, // square cells: taller rows
  like_flash: false, // flatter field
  inited_war_images: false, // the sprites of the interface have been made
  need_redraw_ground: false,
  subdir: 40, // folder of the picture size: 40, 30 or 20
  subdir_object: 40, // the same for figures
  sub_scale: 1, // how many times larger pictures in folder 40 are than those in `subdir`
  sub_scale2: 1, // extra factor for terrain that comes from a smaller folder than `subdir`
  cursor_add: '', // folder of the cursor pictures
  scr_top: 0,
  scr_left: 0,
  scr_right: 0,
  scr_bottom: 0,
  stage_width: 0, // size of the units' stage, device px
  stage_height: 0,
  scaling_ratio: 1, // longer side of the page over the width for which the field is designed

  // Pointer
  movemouse: false, // the next tick looks again at what lies under the pointer
  // What the hover has lit: the anchor of a place, the target cell of a spell, or `several_cells`; 0 nothing
  lastshad: 0,
  struck_cell: 0, // the defender's lit cell; 0 none
  scr_xmouse: 0, // where the hover looked last, stage px
  scr_ymouse: 0,
  shiftdown: false, // the acting stack attacks in its other way, see `shift_ok`
  ctrldown: false, // a click asks for information
  lasti: 0, // the stack that glows under the pointer
  lastk: -1, // cell of the initiative bar under the pointer, from 0; -1 none
  cur_cursor: 0, // the cursor that is shown, see input/marks/cursor.ts
  zoomed: false, // an action is previewed and waits for the player to confirm it
  press_is_used: false, // the press has closed a window, or outlasted the placement: its release does nothing
  combat_zoom_timeout: 0, // timer of a long press that will enlarge the field; 0 none
  book_closed_timer: 0, // when the magic book, or any other window, was closed last, ms

  // What the hover has found; the release sends it as an order
  xr_last: 0, // the cell on which it settled
  yr_last: 0,
  movex: 0, // the cell to which the acting stack would move; 0 none
  movey: 0,
  attackx: 0, // the cell from which it would strike or shoot; 0 none
  attacky: 0,
  attack_xr: 0, // the defender's cell that it would hit; 0 none
  attack_yr: 0,
  magicx: -1, // target cell of the chosen spell or ability; -1 none
  magicy: 0,
  magicpower: false, // the chosen spell is cast empowered
  xr_go: -1, // the free cell that was touched last: an enemy touched next is struck from there; -1 none
  yr_go: -1,
  xr_go_last_time: 0, // when that cell was chosen, ms
  setstekx: -1, // the cell where the stack being placed would stand; -1 none
  setsteky: -1,
  dragingstek: false, // a stack is being dragged out of the initiative bar
  lastshadstek: -1, // the chosen stack's lit cell; -1 none

  // Initiative bar
  atbsd: 0, // number of cells by which the bar is scrolled
  atb_scroll_x: 0, // pixels by which it is scrolled beyond these cells
  atb_n_x: 0, // left edge of the first cell during placement
  atb: [] as Numbers, // the objects that act next, from slot 0 on; 0 none
  drag_atb: false, // the bar is being dragged
  was_drag_atb: 0, // 1: the drag has moved
  small_portraits: false, // portraits have half the size
  init_was_changed: true, // time has passed in the last run of the initiative clock
  setted_atb: 0, // 1: the bar has been built
  showed_atb: 0, // 1: the bar has been drawn

  // Renderer, resolution and frame rate
  ticker: undefined as Ticker | undefined,
  MainPixelRatio: 1,
  was_benchmark: false, // the renderer has been chosen
  need_benchmark: false, // race the renderers even if a choice is stored
  android_hires: false, // full-resolution pictures and higher pixel ratios
  slow_fps: 0, // 1: the device proved slow
  fps_test: -1, // frames displayed in this window of the frame rate test; -1 before the test
  fps_time: -1, // when the window began, ms
  fps_test_ok: 0, // 1: the test has reached its decision
  fps_test_count: 0, // number of windows so far
  total_frames: 0, // number of ticks that did their work
  next_timer_timeout: 0, // timer of the next tick
  next_timer_ok: false, // a tick has drawn, and the next one is timed when the display shows the frame
  last_timer_in: 0, // start of the last tick that did its work, ms
  nframe: 0, // number of ticks so far
  was_skip_frame: 0 as 0 | 1, // the last tick came late and drew nothing
  total_skips: 0, // number of such ticks in a row
  free_cnt_max: 2, // idle animations that may play at once
  animspeed: 1, // number of frames that an animation advances in the current tick
  animspeed_def: 1, // the same for a tick that isn't late
  animspeed_was: 1, // the speed as set, before fast ticks were split
  animspeed_def2: 1, // the speed before the buttons of a replay changed it
  animspeed_init: 1, // 1: every tick is a full one; 2: every second tick is
  timer_interval: 40, // time between two ticks, ms
  mediumquality: false, // pictures are smaller
  is_shadow: 1, // 1: figures cast shadows
  shadowdef: 1, // value of `is_shadow` when the start parameters ask for shadows
  uron_stroke_width: 4,
  miniinfo_stroke_width: 4,
  show_numbers: false, // count labels are drawn above all figures

  // Interface
  buttons_visible: table<0 | 1>(), // 1 or 0 by element id, also for controls that the page lacks
  show_log: true, // the panel with the short log is shown
  show_uron: true, // floating damage numbers are shown
  classic_chat: false, // the chat stands beside the field
  shownchat: false, // the chat has been set up
  chatmes: [] as string[], // texts by message number; emptied once shown
  chatmes2: [] as string[],
  chatturn: [] as Numbers, // turns by message number
  chatturn2: [] as Numbers,
  shift_button: false, // the Shift toggle is on
  info_button: false, // the information mode is on
  shift_ok: false, // the acting stack can attack in two ways, and Shift switches between them
  android_submit: true, // actions chosen by touch have to be confirmed
  is_arrow: false, // a hint arrow is shown
  like_android: 0, // 1: the last press on the field was a touch, maybe on a desktop
  lasttimerdown: 0, // when the last touch began, ms
  lasttimerwait: 0, // when the wait button was last touched, ms
  btns_expand: [] as string[], // action buttons that the expand button brings back
  runes_enable: [] as Numbers, // 1 by rune number: the acting stack may use it
});

const battle_values = () => ({
  playero: 1, // number of the army that this client commands; 0 when watching
  btype: 0, // battle type, see rules/battle_type_names.ts
  btypeold: 0, // the battle's original type when it is played as another
  lastmess: 0, // number of the last chat message received, sent back with every request
  lastmess2: 0, // the same for the second chat
  inserted: false, // the placement of the armies is over
  inssubmit: false, // the placement was accepted
  placement_out: false, // the placement was sent and hasn't been answered yet
  yourside: 1, // number of armies on the viewer's side
  ownername: '', // name of the viewer's hero in battles for castles
  shown_failures: [] as string[], // messages that `my_alert` has already shown

  // Armies and objects
  obj: {} as Record<number, BattleObject>,
  obj_array: [] as Numbers, // their numbers, in the order in which every rule goes through them
  obj_count: 0, // highest object number
  heroes: for_armies(() => 0), // the hero's object number by army
  heroname: for_armies(() => ''), // names of the armies' heroes in battles for castles
  umelka: for_armies(() => [0]), // by army: its faction, then its skill levels in the ten factions
  perks: for_armies(() => new Array<number>(8).fill(0)), // by army: eight 32-bit words, one bit for each perk
  iscastle: 0, // 1: a castle stands
  isgate: 0, // object number of the open gate; 0 while it is closed
  gateobj: 0, // object number of the gate
  isgrounds: 0, // object number of the moat
  // Stacks that are waiting to be placed: `stekdata` holds their records by creature type, the others a value by slot
  stekdata: {} as Record<number, string>,
  stekid: [] as Numbers,
  stekx: [] as Numbers,
  steky: [] as Numbers,
  stekcount: [] as Numbers, // counts after a split
  steknumber: [] as Numbers,

  magic: [] as EffectTable[], // effects by object number and code

  // Cells, by cell number: y × `defxn` + x (see rules/cell_maps.ts)
  map: [] as Numbers, // occupancy: 0 free, 200 active stack, 210 enemy, 211 other, 250 zone
  mapzz: [] as Numbers, // like `map`, for the move zone of a hovered stack
  mapobj: [] as Numbers, // number of the object on the cell; -1 a wall
  // Move points that a stack has left on a cell; -1 out of reach
  wmap: [] as Numbers, // of the last search: for the stack under the pointer, a walker or the acting stack
  wmap2: [] as Numbers, // for the acting stack, where it can stand; valid until its next turn
  wmap_a: [] as Numbers, // for the acting stack, where it can stand to strike
  grounds: [] as Numbers, // number of the object that makes the cell a moat; 0 none
  mapg: [] as Numbers, // 1 where no demon gate can open
  firewalls: [] as Numbers, // number of the object with the fire wall × 100 + number of the wall
  firewallshowed: [] as Numbers, // 1 while the fire wall's picture is shown
  walls: [] as Numbers[], // kind of wall by column and row

  // Field
  defxn: 14, // number of columns, including the two border columns
  defyn: 12, // number of rows
  land_id: 'land_tnv', // name of the terrain's files
  winter: '', // the terrain's name
  no_rocks: 0, // 1: no stones
  top_size_def: 0.65, // width of the field's top edge over that of its bottom edge
  pole_left: 20, // margins beside the field's bottom edge, design px
  pole_right: 20,
  pole_top: 130, // space above the field, design px
  iswalls: 0 as number | boolean, // some cells are blocked by walls or obstacles
  lastpole: 0, // the hovered stack whose zone is shown; 0 none

  // Forecast: minimum and maximum damage, minimum and maximum kills
  PhysicalDamage: 0, // by the last blow, to the main target
  PhysicalDamage2: 0,
  Uronkills: 0,
  Uronkills2: 0,
  tPhysicalDamage: 0, // by all blows since the hover last reset these sums
  tPhysicalDamage2: 0,
  tUronkills: 0,
  tUronkills2: 0,
  Totalmagicdamage: 0, // of a spell
  Totalmagickills: 0,
  checkwall_cachevalue: '', // the last question asked about stones in the line of fire
  checkwall_cache: false, // its answer
});

export const battle = hold_state({ page: page_values, reset: reset_values, battle: battle_values });

export type BattleState = typeof battle;
