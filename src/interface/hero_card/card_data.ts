// What the site's battle page knows of the heroes beside the battle, by army. It fills this object; the app has none.

export interface HeroCard {
  hero_kukla: string; // the figure with its equipment, as the page's own markup
  hero_army: [portrait: string, count: number, version: number, hint: string][];
  hero_clan: [id: number, name: string, icon_version: number];
  hero_special_arts: string; // what the number of special arts means
  hero_special_arts_c: string;
  hero_ap: string;
  hero_init: string;
}

export const hero_cards: Record<number, HeroCard | undefined> = {};
