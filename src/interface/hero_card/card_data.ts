// What the site's battle page adds about the heroes, by army: data that the battle itself doesn't have. The page fills
// this object; in the app it stays empty.

export interface HeroCard {
  hero_kukla: string; // the figure with its equipment, as markup of the page
  hero_army: [portrait: string, count: number, version: number, hint: string][];
  hero_clan: [id: number, name: string, icon_version: number];
  hero_special_arts: string; // what the number of special arts means
  hero_special_arts_c: string;
  hero_ap: string;
  hero_init: string;
}

export const hero_cards: Record<number, HeroCard | undefined> = {};
