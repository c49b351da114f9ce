// What each key of the start parameter string does. The string is read twice: with `light_keys` before the renderer is
// chosen, and with `full_keys` while the battle is made. Each rule finds the state as the earlier keys have left it.
import { fromhex } from '../numbers.ts';
import { _CRE_SPEC, _REGWAR1, _REGWAR2, _SUN_EVENT2 } from '../rules/battle_type_names.ts';
import { is_tutorial } from '../rules/battle_types.ts';
import { shell } from '../shell_border.ts';
import { site_addresses } from '../site_addresses.ts';
import { type BattleState, battle } from '../state.ts';
import { set_animation_speed } from './animation_speed.ts';
import { screen_size, set_subdir } from './image_folders.ts';
import { set_terrain } from './terrain.ts';

const widest_field = 99; // columns or rows: turn records name a cell by two digits each

type Rule = (value: number, text: string) => void;
type Rules = Record<string, Rule>;

type NumberField = {
  [Field in keyof BattleState]: number extends BattleState[Field] ? Field : never;
}[keyof BattleState];

/** Makes the rules for keys whose number goes unchanged into one field. */
const into_fields = (fields: Record<string, NumberField>): Rules =>
  Object.fromEntries(
    Object.entries(fields).map(([key, field]) => [
      key,
      (value: number) => {
        battle[field] = value;
      },
    ]),
  );

const both: Rules = {
  ...into_fields({
    player: 'player',
    playero: 'playero',
    playero2: 'playero2',
    heroid: 'heroid',
    btypeo: 'btypeold',
    soundon: 'soundon',
  }),
  access_code: (_, text) => {
    battle.access_code = text;
  },
  soundeff: (value) => {
    if (!battle.soundeff_cookies) battle.soundeff = value;
  },
  gtype: set_terrain,
  warid: (value) => {
    battle.warid = value;
    battle.a1 = value;
  },
  demo: (value) => {
    if (value !== 1) return;
    battle.demomode = true;
    battle.sndpath = site_addresses.content[battle.lang];
    battle.cancelway = 1;
  },
  btype: (value) => {
    battle.btype = value;
    if (value === _SUN_EVENT2) battle.stackcount = 8;
    if (is_tutorial(value)) battle.cancelway = 1;
    if (value === _REGWAR1) battle.land_id = 'land_snow';
    if (value === _CRE_SPEC) battle.no_kust = 1;
  },
};

export const light_keys: Rules = {
  ...both,
  ...into_fields({ no_trees: 'no_trees', android: 'android' }),
  nb: (value) => {
    battle.need_benchmark = Boolean(value);
  },
  demo: (value, text) => {
    both.demo(value, text);
    if (value === 1) battle.show_hint_arrow = true;
  },
  btype: (value, text) => {
    both.btype(value, text);
    if (value >= 1000) {
      battle.is_howar = true;
      battle.android = true;
    }
    if (is_tutorial(value)) {
      battle.show_hint_arrow = true;
      battle.refresh_interval = 30000; // the server only reacts to the player's orders
    }
  },
};

export const full_keys: Rules = {
  ...both,
  ...into_fields({
    cancelway: 'cancelway',
    timer: 'stimer',
    iscastle: 'iscastle',
    ruler: 'player2',
    stackcount: 'stackcount',
    lt: 'lastturn',
    showway: 'showway',
    ishtml: 'ishtml',
    firstbattle: 'firstbattle',
    pl_level: 'pl_level',
  }),
  android: (value) => {
    battle.android = value;
    if (!(value > 0)) return;
    if (!battle.android_hires) battle.free_cnt_max = Math.floor(battle.free_cnt_max / 2);
    battle.resize_min_time *= 2;
    if (
      battle.subdir === 40 &&
      (!battle.android_hires || battle.btype === _REGWAR2) &&
      !shell.kdv_app_client
    ) {
      set_subdir(screen_size() <= 990 ? 20 : 30);
    }
    battle.classic_chat = false;
  },
  lshift: (value) => {
    battle.shiftcount = value * 25 || 100000;
  },
  animspeed: set_animation_speed,
  ReferrerID: (_, text) => {
    battle.ReferrerID = text;
  },
  insertions: (_, text) => {
    if (!battle.firstbattle) stringtoinsertions(text);
  },
  fastbut: (value) => {
    if (value === 1) battle.fastbut_ok = true;
  },
  defxn: (value) => {
    const has_room = value > 2 && value <= widest_field; // two columns are the border
    if (Number.isInteger(value) && has_room) battle.defxn = value;
  },
  defyn: (value) => {
    if (!Number.isInteger(value) || value < 1 || value > widest_field) return;
    battle.defyn = value;
    if (value >= 24 && battle.winter === 'arena1') battle.winter = 'arena3';
    if (battle.defxn >= 18) battle.cursor_add = 'small2/';
  },
  isshadow: (value) => {
    battle.is_shadow = value === 1 ? battle.shadowdef : 0;
  },
  quality: (value) => {
    if (value !== 0 || shell.kdv_app_client) return;
    battle.mediumquality = true;
    if (battle.android) battle.is_shadow = 0;
    set_subdir(battle.android ? 20 : 30);
  },
  lng: (value) => {
    battle.lang = shell.kdv_app_client ? shell.client_lang : value === 1 ? 1 : 0;
  },
  crclink: (_, text) => {
    battle.crclink = text || 0;
  },
  ownername: (_, text) => {
    battle.ownername = text;
  },
  hint_arrow: (value) => {
    battle.show_hint_arrow = Boolean(value);
  },
  umka: (_, text) => set_faction_skills(text),
};
for (const army of [1, 2, 3, 4]) {
  full_keys[`hero${army}`] = (_, text) => {
    battle.heroname[army] = text;
  };
}
for (let army = 0; army <= 9; army++) {
  full_keys[`plid${army}`] = (value) => {
    battle.pl_ids[army] = Math.trunc(value);
    if (army === 2) battle.plid2 = Math.trunc(value);
  };
}

/** Reads placement presets. Each ends with ":"; a remainder that is too short for a preset is dropped. */
export function stringtoinsertions(text: string) {
  let rest = text;
  while (rest.length > 5 && rest.includes(':')) {
    const end = rest.indexOf(':');
    battle.randinsc++;
    battle.randins[battle.randinsc] = rest.slice(0, end);
    rest = rest.slice(end + 1);
  }
}

/** Reads blocks of 14 hexadecimal digits: the army, its faction, its levels in the ten factions and two more values. */
function set_faction_skills(text: string) {
  for (let start = 0; start + 14 <= text.length; start += 14) {
    const [army, ...skills] = Array.from(text.slice(start, start + 14), fromhex);
    if (army < battle.umelka.length) battle.umelka[army] = skills;
  }
}
