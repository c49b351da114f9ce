// The pictures of each faction on the registration page.

/** The portraits of each faction's seven creatures, under `i/portraits/`. The names are irregular. */
const portraits_reg: Record<number, string[]> = {
  1: ['paesantan', 'archeran', 'footmanan', 'griffonan', 'priestan', 'knightan', 'angelan'],
  2: ['sceletonan', 'zombiean', 'ghostan', 'vampirean', 'lichan', 'wightan', 'bonedragonan'],
  3: ['gremlinan', 'gargolyan', 'goleman', 'magean', 'djinnan', 'rakshasan', 'colossusan'],
  4: ['ppan', 'danceran', 'elfan', 'dd_an', 'unicornan', 'entan', 'greendragonan'],
  5: ['goblinan', 'wolfrideran', 'orcan', 'ogrean', 'rocan', 'cyclopan', 'behemothan'],
  6: ['scoutan', 'maidenan', 'minotauran', 'lizardrideran', 'hydraan', 'witchan', 'shadowdragonan'],
  7: ['impan', 'hdemonan', 'demondogan', 'succuban', 'nightmarean', 'pitfiend_an', 'devilan'],
  8: ['defenderan', 'spearwielderan', 'bearrideran', 'brawleran', 'runepriestan', 'thanean', 'firedragonan'],
  9: ['goblinusan', 'fcentauran', 'warrioran', 'shamanessan', 'slayeran', 'wyvernan', 'cyclopusan'],
  10: ['scorpan', 'duneraideran', 'shakalan', 'dromadan', 'zhricaan', 'slonan', 'anubisan'],
};

export const creature_portraits = (race: number) =>
  portraits_reg[race].map((name) => `i/portraits/${name}ip60.png`);

export const hero_pictures = (race: number) => ({
  male: `i/reg_html/heroes/${race}.png`,
  female: `i/reg_html/heroes/${race}w.png`,
  banner: `i/mobile_index/banners/${race}.png`,
});
