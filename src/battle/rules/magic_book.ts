// The magic book: every spell in the order in which the book lists it. The order is fixed, because effects in
// the battle log take their names from numbered rows.
import { in_language, type Words } from '../texts/in_language.ts';

/**
 * One spell's entry. The rows are built by `row`, which works out `chaos` itself, so a table line
 * states only the id, the preload mode and the two names. The fields aren't readonly, and
 * `by_spell` holds the same objects as `magic_book`, so a change to a row shows in both.
 */
export interface BookRow {
  /** The spell's id; that of a mass form has a leading "m". */
  spell: string;
  /**
   * Russian first, then English, the order in which `row` packs them. Names aren't unique:
   * "divinevengeance" and "divinev" share both of theirs, and "explosion" and "implosion" share
   * the Russian one. Identify a spell by its id, never by its name.
   */
  names: Words;
  /** Sprite to preload: 0 none, 1 named like the spell, 2 named like it without the leading "m". */
  load: 0 | 1 | 2;
  /** 1: a caster with dark power also gets an empowered form. */
  chaos: 0 | 1;
}

/**
 * Builds one row; "lighting" with load 1, for example, gets `chaos` 1, while "slow" gets 0. It
 * reads `empowered`, which is declared further down. That works because the body runs only when
 * `magic_book` is built, after the set exists. Moving the table above the set would throw a
 * ReferenceError while the module loads.
 */
const row = (spell: string, load: BookRow['load'], russian: string, english: string): BookRow => ({
  spell,
  load,
  names: [russian, english],
  chaos: empowered.has(spell) ? 1 : 0,
});

/**
 * The single source for both `chaos` and `can_be_empowered`, so the two agree for every row. Ids
 * must match those in the book letter for letter, including spellings such as "lighting" and
 * "chainlighting". Nothing checks this: a mistyped id would simply leave its spell with `chaos` 0.
 */
const empowered = new Set([
  'lighting',
  'magicarrow',
  'stonespikes',
  'icebolt',
  'fireball',
  'circle_of_winter',
  'armageddon',
  'meteor',
  'chainlighting',
  'implosion',
  'deepfreeze',
]);

/** Returns whether casters with dark power have an empowered form of a spell. */
export const can_be_empowered = (spell: string): boolean => empowered.has(spell);

/**
 * Put a new spell at the end: a row inserted before "lighting", now at index 2, would move it and
 * everything after it up by one. A mass form needs a row of its own, as nothing here derives it
 * from the single one. Neither a first letter "m" nor load 2 is proof of a mass form: "magicfist"
 * begins with "m" and has load 1, and "battlecry" has load 2 without that letter.
 */
export const magic_book: readonly BookRow[] = [
  row('raisedead', 0, 'Поднятие мертвецов', 'Raise Dead'),
  row('magicfist', 1, 'Магический кулак', 'Arcane fist'),
  row('lighting', 1, 'Молния', 'Lightning'),
  row('magicarrow', 1, 'Магическая стрела', 'Magic arrow'),
  row('slow', 1, 'Замедление', 'Delay'),
  row('fast', 1, 'Ускорение', 'Rapid'),
  row('swarm', 1, 'Жалящий рой', 'Stinging swarm'),
  row('curse', 1, 'Проклятие', 'Curse'),
  row('bless', 1, 'Благословение', 'Bless'),
  row('stoneskin', 1, 'Каменная кожа', 'Stoneskin'),
  row('stonespikes', 1, 'Каменные шипы', 'Stone spikes'),
  row('poison', 1, 'Разложение', 'Decay'),
  row('mfast', 2, 'Массовое ускорение', 'Mass rapid'),
  row('mbless', 2, 'Массовое благословение', 'Mass bless'),
  row('mstoneskin', 2, 'Массовая каменная кожа', 'Mass stoneskin'),
  row('dispel', 1, 'Снятие чар', 'Dispel'),
  row('dray', 1, 'Луч разрушения', 'Disruption ray'),
  row('icebolt', 1, 'Ледяная стрела', 'Ice bolt'),
  row('fireball', 1, 'Огненный шар', 'Fireball'),
  row('gating', 0, 'Призыв через врата', 'Gating'),
  row('explosion', 0, 'Взрыв', 'Explosion'),
  row('mdispel', 2, 'Массовое снятие чар', 'Mass dispel'),
  row('righteous_might', 1, 'Карающий удар', 'Chastise'),
  row('deflect_missile', 1, 'Уклонение', 'Evasion'),
  row('suffering', 1, 'Слабость', 'Weakness'),
  row('confusion', 1, 'Забывчивость', 'Confusion'),
  row('circle_of_winter', 1, 'Кольцо зимы', 'Circle of winter'),
  row('phantom_forces', 0, 'Фантом', 'Phantom'),
  row('mslow', 2, 'Массовое замедление', 'Mass delay'),
  row('mcurse', 2, 'Массовое проклятие', 'Mass curse'),
  row('mpoison', 2, 'Массовое разложение', 'Mass decay'),
  row('mdray', 2, 'Массовый луч разрушения', 'Mass disruption ray'),
  row('msuffering', 2, 'Массовая слабость', 'Mass weakness'),
  row('mconfusion', 2, 'Массовая забывчивость', 'Mass confusion'),
  row('mrighteous_might', 2, 'Массовый карающий удар', 'Mass chastise'),
  row('mdeflect_missile', 2, 'Массовое уклонение', 'Mass evasion'),
  row('divine_guidance', 0, 'Божественное наставление', 'Divine guidance'),
  row('armageddon', 1, 'Армагеддон', 'Armageddon'),
  row('elfshot', 0, 'Эльфийский выстрел', 'Elven shot'),
  row('knightmark', 0, 'Надзор', 'Escort'),
  row('necr_soul', 0, 'Духовная связь', 'Spirit link'),
  row('manafeed', 0, 'Передача маны', 'Mana transfer'),
  row('blind', 1, 'Ослепление', 'Blind'),
  row('frenzy', 1, 'Берсерк', 'Berserker'),
  row('hypnos', 1, 'Гипноз', 'Hypnosis'),
  row('teleport', 1, 'Телепорт', 'Teleport'),
  row('meteor', 1, 'Метеоритный дождь', 'Meteor shower'),
  row('chainlighting', 1, 'Цепная молния', 'Chain lightning'),
  row('summonel', 0, 'Призыв элементалей', 'Summon elementals'),
  row('antimagic', 1, 'Антимагия', 'Antimagic'),
  row('firewall', 1, 'Стена огня', 'Wall of fire'),
  row('earthquake', 1, 'Землетрясение', 'Earthquake'),
  row('summonpitlords', 0, 'Призыв из бездны', 'Call of the abyss'),
  row('leap', 0, 'Прыжок', 'Leap'),
  row('sacrificegoblin', 0, 'Жертвоприношение гоблина', 'Goblin sacrifice'),
  row('rallingcry', 2, 'Объединяющий клич', 'Tribal supremacy'),
  row('callofblood', 1, 'Зов крови', 'Tribute to spirits'),
  row('wordofchief', 0, 'Слово вождя', 'Lessons of history'),
  row('fearmyroar', 1, 'Устрашающий рык', 'Ancestral wrath'),
  row('battlecry', 2, 'Боевой клич', 'Battle cry'),
  row('angerofhorde', 1, 'Ярость орды', 'Tribal unity'),
  row('setsnares', 1, 'Установка ловушек', 'Set snares'),
  row('skyandearth', 1, 'Небо и земля', 'Earth and sky'),
  row('mskyandearth', 2, 'Массовые небо и земля', 'Mass earth and sky'),
  row('firstblood', 2, 'Первая кровь', 'First blood'),
  row('waves', 1, 'Волны обновления', 'Waves of renewal'),
  row('spiritlink', 1, 'Духовная связь', 'Spirit ties'),
  row('vampirizm', 1, 'Вампиризм', 'Vampirism'),
  row('implosion', 1, 'Взрыв', 'Implosion'),
  row('deepfreeze', 1, 'Лютый мороз', 'Deep freeze'),
  row('summonphoenix', 0, 'Призыв феникса', 'Summon phoenix'),
  row('arcanearmor', 1, 'Магическая броня', 'Arcane armor'),
  row('resurrection2', 0, 'Воскрешение', 'Resurrection'),
  row('divinevengeance', 1, 'Божественная месть', 'Divine retribution'),
  row('seduction', 1, 'Соблазнение', 'Seduction'),
  row('teleportother', 0, 'Перемещение отряда', 'Teleport other'),
  row('consumecorpse', 1, 'Поглощение трупа', 'Consume corpse'),
  row('siphonmana', 0, 'Похищение маны', 'Siphon mana'),
  row('divinev', 1, 'Божественная месть', 'Divine retribution'),
  row('benediction', 2, 'Молитва', 'Prayer'),
  row('sorrow', 1, 'Скорбь', 'Affliction'),
  row('djinluck', 1, 'Удача джинна', "Djinn's luck"),
  row('djinunluck', 1, 'Невезение джинна', "Djinn's misfortune"),
  row('stormcaller', 1, 'Зов бури', 'Call of the storm'),
  row('magicmine', 1, 'Магическая мина', 'Magic mine'),
  row('channeling', 0, 'Канал', 'Channeling'),
  row('zakarrow', 0, 'Заколдованная стрела', 'Enchanted arrow'),
  row('satyrmorale', 1, 'Веселье', 'Mirth'),
  row('invisibility', 0, 'Невидимость', 'Invisibility'),
  row('summonel_f', 0, 'Призыв элементалей огня', 'Summon fire elementals'),
  row('summonel_a', 0, 'Призыв элементалей воздуха', 'Summon air elementals'),
  row('summonel_w', 0, 'Призыв элементалей воды', 'Summon water elementals'),
  row('summonel_e', 0, 'Призыв элементалей земли', 'Summon earth elementals'),
  row('flamestrike', 1, 'Пламя', 'Flame'),
  row('summoncreature1', 0, 'Призыв Пауков', 'Summon Spiders'),
  row('summoncreature2', 0, 'Призыв Пауков', 'Summon Spiders'),
  row('summoncreature3', 0, 'Призыв Гарпий', 'Summon Harpies'),
  row('summoncreature4', 0, 'Призыв Гарпий', 'Summon Harpies'),
  row('summoncreature5', 0, 'Призыв Бехолдеров', 'Summon Beholders'),
  row('summoncreature6', 0, 'Призыв Глаз тьмы', 'Summon Dark Eyes'),
  row('summoncreature7', 0, 'Призыв Троллей', 'Summon Trolls'),
  row('summoncreature8', 0, 'Призыв Троллей', 'Summon Trolls'),
];

/**
 * Index from id to row, built once when the module loads, so that a lookup needn't search the
 * table. Ids have to be unique: if two rows had the same one, the Map would keep the later, and
 * `spell_name` could no longer reach the earlier.
 */
const by_spell = new Map(magic_book.map((book_row) => [book_row.spell, book_row]));

/** Returns the name of a spell; "" when the book doesn't contain it. */
export function spell_name(spell: string): string {
  // The id has to match exactly, and no leading "m" is removed. "mfast" is found because it has
  // its own row and yields the name of the mass form, while "mfireball" has none and ends up as
  // "".
  const found = by_spell.get(spell);
  // The language is chosen at each call, not when the table is built, since rows keep both names.
  // The check keeps `in_language` from being called without a pair of names when the id is
  // unknown.
  return found ? in_language(found.names) : '';
}

/** Spells of the dark school. Their mass forms belong to it too, but are listed here without the leading "m". */
export const darkspells = ['slow', 'curse', 'confusion', 'poison', 'suffering'];
