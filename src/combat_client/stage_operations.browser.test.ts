import { expect, test } from 'vitest';
import * as stage_operations from './stage_operations.ts';

/** Pages call the operations by these names, so a renamed operation must keep its old name on the stage. */
const known_to_pages = `
  Zsort atb_scale attackmagic attackmonster calcComs calcdamage calceffmagic calcinitiative calcmagic calcpoison
  calcpossiblemagic check_abilities check_animation check_drawings check_enemy_cannon check_forbiddenspell
  check_initialized check_mass_day_or_night check_possible_attack check_shoot_abilities check_somebody_to_push
  check_timer check_uron_abil checkdemonic checkmembrane checkpage checkrune checksnares checkthrower commandsproc
  convertfromselfmagic createpole createpole2 custommagic detectmagic detectmagic2 dispelmagic doComs exchangestek
  fill_mapobj fill_wmap_a get_cur_atb get_name_html get_unit_speed getattackimmune getb getimmune getleap6 getmorale
  getneardest getnearpos getposway getspellpower herodie hide_hint_arrow_data hide_rings html init_interface init_pole
  init_stage_data insert_show issomething magicmod magshot mini_info_panel_scale minus moveit onMouseDownFlash
  onMouseMoveFlash onMouseUpFlash oneskillbutton_onRelease openbook prepare_hero_info prepare_info prepare_separate
  procceddamage process_luck ragedamage razbor_data reset_temp_magic resized_war_scr scale_arrow scale_interface
  scale_ring scale_timer separaty_apply set_atb set_portraits set_spell_data setactivestek setotherobjs setrage
  shieldother show_atb_raisedead show_current show_fast_hints show_path_to_enemy show_ring showatb showburst
  showheroinfo showincinerate showinfo showinsatb showleap showmagic showmagicbook showmagicinfo showmap showmi
  showmitnv showposway showqhint showraisedead showreghint showsteki transfermes updateinit2 useinsertion
  useinsertion_cre usemagic zoomin`;

test('the stage offers every operation that pages know, by its name', () => {
  expect(Object.keys(stage_operations).sort()).toEqual(known_to_pages.match(/\w+/g));
});
