// The operations that are called through the battle stage, by the pages around it too: `stage.pole.showatb()`. Each is
// bound from the module that exports it, wherever that is.
import type { StageRoot } from '../engine/draw/stages.ts';

type Exports = Record<string, unknown>;

const modules = import.meta.glob<Exports>(
  [
    '../{battle,engine,field,battle_objects,turn_order,forecast,playback,magic,spellbook,input,interface}/**/*.ts',
    '!../**/{*.test,*_fixture,fake_*,synthetic_*}.ts',
  ],
  { eager: true },
);

const names = `
  onMouseMoveFlash init_pole reset_temp_magic calcpossiblemagic attackmonster check_shoot_abilities
  herodie scale_arrow showqhint check_possible_attack showreghint show_path_to_enemy
  check_somebody_to_push check_enemy_cannon getnearpos magshot check_uron_abil showincinerate checksnares
  get_name_html detectmagic2 detectmagic showmagicinfo get_unit_speed prepare_hero_info prepare_info
  checkthrower checkrune separaty_apply prepare_separate checkmembrane issomething ragedamage fill_wmap_a
  check_abilities showmi showmitnv mini_info_panel_scale checkdemonic calceffmagic calcmagic calcpoison
  attackmagic check_forbiddenspell showinfo showheroinfo fill_mapobj showburst showleap getleap6
  showraisedead getspellpower showmagicbook check_mass_day_or_night openbook show_atb_raisedead checkpage
  zoomin scale_timer check_timer set_spell_data showmagic custommagic setrage check_drawings exchangestek
  setactivestek setotherobjs insert_show showmap get_cur_atb razbor_data minus process_luck usemagic
  calcdamage moveit getb procceddamage doComs commandsproc calcComs getneardest html
  oneskillbutton_onRelease shieldother getmorale magicmod getattackimmune getimmune onMouseUpFlash
  onMouseDownFlash show_current getposway showposway createpole createpole2 convertfromselfmagic
  dispelmagic show_ring hide_rings scale_ring init_stage_data Zsort resized_war_scr show_fast_hints
  hide_hint_arrow_data calcinitiative showatb useinsertion useinsertion_cre showsteki showinsatb set_atb
  set_portraits atb_scale updateinit2 check_initialized check_animation init_interface scale_interface
  transfermes`.match(/\w+/g)!;

let found: Exports | undefined;

export function bind_to_stage(root: StageRoot): void {
  found ??= find_operations();
  Object.assign(root, found);
}

/** Tells developers which are missing, or exported twice; players do without them. */
function find_operations(): Exports {
  const holders = Object.values(modules);
  const exported = names.map((name) => [
    name,
    ...new Set(holders.map((holder) => holder[name]).filter(Boolean)),
  ]);
  const wrong = exported.filter(({ length }) => length !== 2).map(([name]) => name);
  if (import.meta.env.DEV && wrong.length)
    console.warn(`Stage operations that nobody exports, or two modules: ${wrong.join(' ')}`);
  return Object.fromEntries(exported.filter(({ length }) => length > 1));
}
