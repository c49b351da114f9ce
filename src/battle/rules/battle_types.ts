// Families of battle types: which rules a battle follows. The tutorial battles belong to none of them.
import * as type from './battle_type_names.ts';

const one_of = (...types: number[]) => {
  const known = new Set(types);
  return (btype: number) => known.has(btype);
};

/** Creature events. The viewer's side follows from the army's number, and armies are placed in a way of their own. */
export const like_cre_event = one_of(
  type._CRE_EVENT,
  type._GL_EVENT,
  type._NYGL2018_EVENT,
  type._GL_DWARF_EVENT,
  type._CRE_SPEC,
  type._CRE_INSERT,
  type._CRE_TOUR,
  type._NEWCRE_EVENT,
);

/** Mercenary events. They share a form of army placement with the creature events. */
export const like_naim_event = one_of(
  type._TRUE_TOUR,
  type._NEWPORTAL_EVENT,
  type._PVP_BOT,
  type._PIRATE_SELF_EVENT,
  type._NAIM_MAP_EVENT,
);

/** Guild battles whose buildings block placement cells. */
export const like_uniguild = one_of(type._UNIGUILD, type._CAMPAIGN_WAR, type._NY2016);

/** Battles of the mercenaries' guild, which begin on the map. */
export const is_naim_guild = one_of(
  type._GN_OTRYAD,
  type._GN_MONSTER,
  type._GN_NABEGI,
  type._GN_ZASHITA,
  type._GN_ARMY,
  type._SURVIVALGN,
  type._NEWGNCARAVAN,
);

/** Events on the map. */
export const map_event = one_of(
  type._1ZASADA_EVENT,
  type._EGYPT_EVENT,
  type._NAIM_MAP_EVENT,
  type._MAPHERO_EVENT,
  type._ADVENTURE_EVENT,
  type._AMBUSHHERO_EVENT,
  type._FRACTION_EVENT,
);

const pvehero_types = one_of(
  type._PVEDUEL,
  type._DEMONVALENTIN,
  type._BARBTE_ATTACK,
  type._BARBTE_DEEP,
  type._BARBTE_BOSS,
  type._TRANSEVENT,
  type._RANGER,
  type._RANGER_TEST,
  type._SUN_EVENT2,
  type._NEWCARAVAN2,
  type._SV_ATTACK,
  type._SV_DUEL,
  type._SV_WAR,
  type._TRUE_EVENT,
  type._PPE_EVENT,
  type._ALTNECR_EVENT,
  type._CLAN_SUR_DEF,
  type._CLAN_SUR_ATT,
  type._BARBNEW_DEEP,
  type._BARBNEW_BOSS,
  type._CLAN_SUR_CAPT,
  type._CLAN_SUR_DEF_PVP,
  type._TRUE_TOUR,
  type._NOOB_DUEL,
  type._ALTMAG_EVENT,
  type._ALTELF_EVENT,
  type._NEWPORTAL_EVENT,
  type._PIRATE_EVENT,
  type._TOUR_EVENT,
  type._PAST_EVENT,
  type._ZASADA_EVENT,
  type._CLAN_NEW_PVP,
  type._SURV_DEEP,
  type._SURV_DEEP_BOSS,
  type._2AND3_EVENT,
  type._CASTLE_EVENT,
  type._CARAVAN_EVENT,
  type._PVP_EVENT,
  type._PIRATE_NEW_EVENT,
  type._PVP_KR_EVENT,
  type._PVP_DIAGONAL_EVENT,
  type._CASTLE_BATTLE2X2,
  type._PVP_BOT,
  type._PIRATE_SELF_EVENT,
  type._2ZASADA_EVENT,
  type._NEWCARAVAN3,
);

/**
 * Returns whether heroes fight against the game in battles of this type; map events are among them. A mage army's
 * faction skill adds nothing to spells there.
 */
export const pvehero = (btype: number) => pvehero_types(btype) || map_event(btype);

const without_mage_bonus = one_of(
  15,
  type._THIEF_WAR,
  type._ELEMENTALS,
  type._GNOMES,
  type._UNIWAR,
  type._UNIWARCARAVAN,
  type._PVPGUILD,
  type._KZS_PVE,
  type._2TU_FAST,
  type._FAST_TEST,
  type._GOLD_EVENT,
  type._FAST_TEST2,
  type._OHOTA_EVENT,
  type._BUNT_EVENT,
  type._NY2016,
  type._VILLAGE_EVENT,
  type._ONEDAY_EVENT,
  type._2BOT_TUR,
  type._NEWOHOTA_EVENT,
  type._PVP_KZS,
);

/** Returns whether a mage army's faction skill strengthens its hero's spells against the game's armies. */
export const has_mage_bonus = (btype: number) => !without_mage_bonus(btype) && !pvehero(btype);

/** The two battles that lead a new player to the registration. */
export const is_tutorial = one_of(type._REGWAR1, type._REGWAR2);

/** Survival battles with a score. */
export const is_survival = one_of(type._SURVIVAL, type._SURVIVAL_GNOM, type._2SURVIVAL);

/** Types with the same placement zones, siege walls, facing and sides. Each family is named after its leading type. */
const placement_families: [family: number, types: number[]][] = [
  [1, [1]],
  [2, [type._NABEG]],
  [3, [3, 17]],
  [4, [4, 6, 13, type._SURVIVAL, type._SURVIVALGN, type._SURVIVAL_GNOM, type._2SURVIVAL]],
  [type.NEWKZS, [type.NEWKZS, type.NEWKZS_T, type._KZS_PVE, type._PVP_KZS]],
  [
    type._NEWTHIEF,
    [
      type._NEWTHIEF,
      type._NEWCARAVAN,
      type._NEWGNCARAVAN,
      type._NEWCARAVAN2,
      type._GOLD_EVENT,
      type._ZASADA_EVENT,
      type._CARAVAN_EVENT,
      type._2ZASADA_EVENT,
      type._NEWCARAVAN3,
      type._1ZASADA_EVENT,
      type._AMBUSHHERO_EVENT,
    ],
  ],
  [type._NECR_EVENT2, [type._NECR_EVENT2]],
  [type._ELKA_DEFENSE, [type._ELKA_DEFENSE]],
  [type._ADVENTURE_EVENT, [type._ADVENTURE_EVENT]],
];

const family_of_type = new Map(
  placement_families.flatMap(([family, types]) => types.map((btype) => [btype, family])),
);

/**
 * Returns the placement family of a battle type; 0 for a standard two-sided battle. If the size of the playable field
 * is given too, an adventure event on 18 by 18 cells belongs to the ring layout.
 */
export function getbtype(btype: number, xs?: number, ys?: number): number {
  if (btype === type._ADVENTURE_EVENT && xs === 18 && ys === 18) return type._NEWTHIEF;
  return family_of_type.get(btype) ?? 0;
}
