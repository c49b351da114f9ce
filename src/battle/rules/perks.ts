// The perks that a hero can have: number, key (which also names the icon), and names in both languages. They are
// grouped, in the order in which a hero's card shows the groups.
import type { Words } from '../texts/in_language.ts';

const perks_by_group: Record<string, [number: number, key: string, ...names: Words][]> = {
  main: [
    [1, 'knight_mark', 'Надзор', 'Escort'],
    [2, 'necr_soul', 'Духовная связь', 'Spirit link'],
    [3, 'magic_mirror', 'Магическое зеркало', 'Magic mirror'],
    [4, 'elf_shot', 'Эльфийский выстрел', 'Elven shot'],
    [5, 'barb_skill', 'Ярость варваров', 'Barbarian fury'],
    [6, 'dark_power', 'Тёмная сила', 'Elemental call'],
    [7, 'hellfire', 'Адское пламя', 'Hellfire'],
    [115, 'runeadv', 'Знание рун', 'Rune lore'],
    [116, 'memoryblood', 'Память крови', 'Memory of blood'],
    [117, 'earthandsky', 'Небо и земля', 'Earth and sky'],
    [118, 'firstblood', 'Первая кровь', 'First blood'],
    [119, 'fervor', 'Рвение', 'Fervor'],
    [120, 'bless', 'Благословение', 'Bless'],
    [121, 'calm_before_storm', 'Затишье перед бурей', 'Still before storm'],
    [122, 'inner_eye', 'Внутреннее око', 'Inner eye'],
    [123, 'hellfire_aura', 'Аура адского пламени', 'Hellfire aura'],
    [124, 'chaos_magic', 'Магия хаоса', 'Chaos magic'],
    [125, 'consumecorpse', 'Поглощение трупа', 'Consume corpse'],
    [126, 'benediction', 'Молитва', 'Prayer'],
    [127, 'powerraise', 'Сила поднятия', 'Raising power'],
    [128, 'dark_blood', 'Тёмная кровь', 'Dark blood'],
    [129, 'save_rage', 'Неугасимая ярость', 'Lasting rage'],
    [130, 'nomagicdamage', 'Отрицание магии', 'Magic denial'],
    [131, 'zakarrow', 'Заколдованная стрела', 'Enchanted arrow'],
    [132, 'faceofdeath', 'Лик смерти', 'Face of Death'],
    [133, 'energyofdeath', 'Энергия смерти', 'Energy of death'],
    [134, 'cre_master', 'Повелитель существ', 'Master of creatures'],
    [138, 'firelord', 'Пиромант', 'Pyromancer'],
    [139, 'dayandnight', 'Сияние Луны и Солнца', 'Shining of Moon and Sun'],
    [140, 'isummon', 'Призыватель', 'Summoner'],
    [141, 'absoluterage', 'Абсолютная ярость', 'Absolute rage'],
  ],
  attack: [
    [8, 'attack1', 'Основы нападения', 'Basic attack'],
    [9, 'attack2', 'Развитое нападение', 'Advanced attack'],
    [10, 'attack3', 'Искусное нападение', 'Expert attack'],
    [11, 'archery', 'Стрельба', 'Archery'],
    [12, 'tactics', 'Тактика', 'Tactics'],
    [13, 'battle_frenzy', 'Боевое безумие', 'Battle frenzy'],
    [14, 'cold_steel', 'Холодная сталь', 'Cold steel'],
    [15, 'power_of_speed', 'Сила скорости', 'Power of speed'],
    [16, 'retribution', 'Возмездие', 'Retribution'],
    [17, 'nature_wrath', 'Гнев природы', 'Wrath of nature'],
    [18, 'excruciating_strike', 'Мучительный удар', 'Excruciating strike'],
  ],
  defense: [
    [19, 'defense1', 'Основы защиты', 'Basic defense'],
    [20, 'defense2', 'Развитая защита', 'Advanced defense'],
    [21, 'defense3', 'Искусная защита', 'Expert defense'],
    [22, 'evasion', 'Уклонение', 'Evasion'],
    [23, 'protection', 'Прикрытие', 'Protection'],
    [24, 'vitality', 'Живучесть', 'Vitality'],
    [25, 'power_of_endurance', 'Сила выносливости', 'Power of endurance'],
    [26, 'stand_your_ground', 'Ни шагу назад', 'Stand your ground'],
    [27, 'preparation', 'Подготовка', 'Combat readiness'],
    [28, 'last_stand', 'Последний рубеж', 'Last stand'],
    [29, 'resistance', 'Сопротивление', 'Resistance'],
  ],
  luck: [
    [30, 'luck1', 'Основы удачи', 'Basic luck'],
    [31, 'luck2', 'Развитая удача', 'Advanced luck'],
    [32, 'luck3', 'Искусная удача', 'Expert luck'],
    [33, 'soldier_luck', 'Солдатская удача', "Soldier's luck"],
    [35, 'magic_resistance', 'Защита от магии', 'Magic proof'],
    [36, 'elven_luck', 'Эльфийская удача', 'Elven luck'],
    [37, 'warlock_luck', 'Удача чернокнижника', "Warlock's luck"],
    [38, 'swarming_gate', 'Кишащие врата', 'Swarming gate'],
    [135, 'piercing_luck', 'Пробивающая удача', 'Piercing luck'],
  ],
  leadership: [
    [39, 'leadership1', 'Основы лидерства', 'Basic leadership'],
    [40, 'leadership2', 'Развитое лидерство', 'Advanced leadership'],
    [41, 'leadership3', 'Искусное лидерство', 'Expert leadership'],
    [44, 'recruitment', 'Вербовка', 'Recruitment'],
    [45, 'divine_guidance', 'Божественное наставление', 'Divine guidance'],
    [46, 'empathy', 'Сочувствие', 'Empathy'],
    [47, 'aura_of_swiftness', 'Аура стремительности', 'Aura of swiftness'],
    [48, 'battle_commander', 'Полководец', 'Battle commander'],
  ],
  logistics: [
    [49, 'logistics1', 'Основы логистики', 'Basic logistics'],
    [50, 'logistics2', 'Развитая логистика', 'Advanced logistics'],
    [51, 'logistics3', 'Искусная логистика', 'Expert logistics'],
    [52, 'scouting', 'Разведка', 'Scouting'],
    [53, 'pathfinding', 'Следопыт', 'Pathfinding'],
  ],
  enlightenment: [
    [58, 'enlightenment1', 'Основы просвещения', 'Basic enlightenment'],
    [59, 'enlightenment2', 'Развитое просвещение', 'Advanced enlightenment'],
    [60, 'enlightenment3', 'Искусное просвещение', 'Expert enlightenment'],
    [61, 'intelligence', 'Острый ум', 'Intelligence'],
    [63, 'arcane_exaltation', 'Магическое вознесение', 'Arcane exaltation'],
    [64, 'dark_revelation', 'Тёмное откровение', 'Dark revelation'],
    [65, 'graduate', 'Выпускник академии', 'Graduate'],
    [66, 'lord_of_the_undead', 'Повелитель нежити', 'Lord of the undead'],
    [67, 'wizard_reward', 'Награда волшебника', "Wizard's reward"],
    [68, 'know_your_enemy', 'Знай своего врага', 'Know your enemy'],
  ],
  dark: [
    [72, 'dark1', 'Основы магии тьмы', 'Basic dark magic'],
    [73, 'dark2', 'Развитая магия тьмы', 'Advanced dark magic'],
    [74, 'dark3', 'Искусная магия тьмы', 'Expert dark magic'],
    [75, 'master_of_curses', 'Повелитель проклятий', 'Dominion of curses'],
    [76, 'master_of_mind', 'Повелитель разума', 'Dominion of mind'],
    [77, 'master_of_pain', 'Повелитель боли', 'Dominion of pain'],
    [78, 'fallen_knight', 'Падший рыцарь', 'Fallen knight'],
    [79, 'weakening_strike', 'Ослабляющий удар', 'Weakening strike'],
  ],
  light: [
    [81, 'light1', 'Основы магии света', 'Basic light magic'],
    [82, 'light2', 'Развитая магия света', 'Advanced light magic'],
    [83, 'light3', 'Искусная магия света', 'Expert light magic'],
    [84, 'master_of_abjuration', 'Повелитель оберегов', 'Dominion of wards'],
    [85, 'master_of_blessings', 'Повелитель благословений', 'Dominion of blessings'],
    [86, 'master_of_wrath', 'Повелитель гнева', 'Dominion of wrath'],
    [87, 'refined_mana', 'Очищенная мана', 'Refined mana'],
    [88, 'fire_resistance', 'Защита от огня', 'Fire resistance'],
    [89, 'twilight', 'Сумерки', 'Twilight'],
  ],
  summon: [
    [90, 'summon1', 'Основы магии призыва', 'Basic summoning magic'],
    [91, 'summon2', 'Развитая магия призыва', 'Advanced summoning magic'],
    [92, 'summon3', 'Искусная магия призыва', 'Expert summoning magic'],
    [93, 'master_of_life', 'Повелитель жизни', 'Dominion of life'],
    [136, 'master_of_conjuration', 'Повелитель призыва', 'Master of conjuration'],
    [137, 'master_of_obstacles', 'Повелитель препятствий', 'Master of obstacles'],
  ],
  destructive: [
    [95, 'destructive1', 'Основы магии разрушения', 'Basic destructive magic'],
    [96, 'destructive2', 'Развитая магия разрушения', 'Advanced destructive magic'],
    [97, 'destructive3', 'Искусная магия разрушения', 'Expert destructive magic'],
    [98, 'master_of_fire', 'Повелитель огня', 'Dominion of fire'],
    [99, 'master_of_ice', 'Повелитель льда', 'Dominion of ice'],
    [100, 'master_of_storms', 'Повелитель бурь', 'Dominion of storms'],
    [101, 'fiery_wrath', 'Огненный гнев', 'Fiery wrath'],
    [102, 'sap_magic', 'Истощение магии', 'Sapped magic'],
    [103, 'secrets_of_destruction', 'Тайны разрушения', 'Secrets of destruction'],
    [104, 'searing_fires', 'Испепеляющий огонь', 'Searing fires'],
  ],
  sorcery: [
    [105, 'sorcery1', 'Основы чародейства', 'Basic sorcery'],
    [106, 'sorcery2', 'Развитое чародейство', 'Advanced sorcery'],
    [107, 'sorcery3', 'Искусное чародейство', 'Expert sorcery'],
    [108, 'mana_regeneration', 'Восстановление маны', 'Mana regeneration'],
    [109, 'magic_insight', 'Магическое прозрение', 'Magic insight'],
    [110, 'arcane_training', 'Выучка чародея', 'Arcane training'],
    [111, 'erratic_mana', 'Изменчивая мана', 'Erratic mana'],
    [112, 'arcane_brillance', 'Озарение чародея', 'Arcane brilliance'],
    [113, 'arcane_excellence', 'Совершенство чародея', 'Arcane excellence'],
    [114, 'boneward', 'Костяной оберег', 'Bone ward'],
  ],
  shout: [
    [142, 'shout1', 'Основы боевого клича', 'Basic shout'],
    [143, 'shout2', 'Развитый боевой клич', 'Advanced shout'],
    [144, 'shout3', 'Искусный боевой клич', 'Expert shout'],
    [145, 'shoutofrage', 'Клич ярости', 'Shout of rage'],
    [146, 'shouttraining', 'Выучка клича', 'Shout training'],
    [147, 'mightyshout', 'Могучий клич', 'Mighty shout'],
  ],
};

export interface Perk {
  key: string;
  group: string;
  names: Words;
}

export const perk_groups = Object.keys(perks_by_group);

/** By perk number; numbers that no perk has are left out. */
export const perk_table: (Perk | undefined)[] = [];
for (const [group, perks] of Object.entries(perks_by_group)) {
  for (const [number, key, ...names] of perks) perk_table[number] = { key, group, names };
}

// Numbers of the perks that rules check.
export const _PERK_ATTACK1 = 8;
export const _PERK_ATTACK2 = 9;
export const _PERK_ATTACK3 = 10;
export const _PERK_ARCHERY = 11;
export const _PERK_TACTICS = 12;
export const _PERK_COLD_STEEL = 14;
export const _PERK_RETRIBUTION = 16;
export const _PERK_DEFENSE1 = 19;
export const _PERK_DEFENSE2 = 20;
export const _PERK_DEFENSE3 = 21;
export const _PERK_EVASION = 22;
export const _PERK_PROTECTION = 23;
export const _PERK_MAGIC_RESISTANCE = 35;
export const _PERK_FALLEN_KNIGHT = 78;
export const _PERK_REFINED_MANA = 87;
export const _PERK_FIRE_RESISTANCE = 88;
export const _PERK_TWILIGHT = 89;
export const _PERK_MASTER_OF_LIFE = 93;
export const _PERK_EXORCISM = 94;
export const _PERK_MASTER_OF_FIRE = 98;
export const _PERK_MASTER_OF_ICE = 99;
export const _PERK_MASTER_OF_STORMS = 100;
export const _PERK_FIERY_WRATH = 101;
export const _PERK_SAP_MAGIC = 102;
export const _PERK_SORCERY1 = 105;
export const _PERK_SORCERY2 = 106;
export const _PERK_SORCERY3 = 107;
export const _PERK_ARCANE_TRAINING = 110;
export const _PERK_ERRATIC_MANA = 111;
export const _PERK_BONEWARD = 114;
export const _PERK_FERVOR = 119;
export const _PERK_BLESS = 120;
export const _PERK_HELLFIRE_AURA = 123;
export const _PERK_SAVE_RAGE = 129;
export const _PERK_PIERCING_LUCK = 135;
export const _PERK_FIRELORD = 138;
export const _PERK_DAYANDNIGHT = 139;
export const _PERK_ABSOLUTERAGE = 141;
