// What blood rage gives to each creature at the levels 1, 2 and 3.

/**
 * What one level gives. Statistics, whose names begin with "rage", add up over all levels reached. An ability is set to
 * its value here; 0 takes it away, and 4 is special (see `lasting` in setrage.ts).
 */
type Bonuses = Record<string, number>;

type Levels = [first: Bonuses, second: Bonuses, third: Bonuses];

const creatures: [ids: number[], ...Levels][] = [
  [[14], { ragehp: 1 }, { rageattack: 2 }, { noretalation: 2 }],
  [[33], { ragehp: 2 }, { rageattack: 3, ragedamage: 1 }, { noretalation: 2 }],
  [[314], { ragehp: 1 }, { rageattack: 2, ragedamage: 1 }, { accuracy: 2 }],
  [[545], { ragehp: 1 }, { ragedefence: 3 }, { rageinit: 2 }],
  [[18, 43], { rageattack: 3 }, { ragespeed: 1 }, { ragedamage: 1 }],
  [[318], { rageattack: 3 }, { ragespeed: 1 }, { shieldbash: 2 }],
  [[23], { rageattack: 2, ragedefence: 2 }, { ragedamage: 1 }, { ragehp: 3 }],
  [[73], { rageattack: 2, ragedefence: 2 }, { ragedamage: 1 }, { ragehp: 4 }],
  [[534], { rageattack: 3, ragedefence: 2 }, { ragedamage: 1, rageinit: 1 }, { ragehp: 5 }],
  [[546], { rageattack: 2, ragedefence: 3 }, { ragedamage: 1 }, { ragehp: 5 }],
  [[24], { ragehp: 10, ragedefence: 4 }, { rageattack: 1 }, { ragedamage: 2, rageinit: 1 }],
  [[119, 535], { ragehp: 15, ragedefence: 5 }, { rageattack: 5 }, { ragedamage: 3, rageinit: 2 }],
  [[30], { ragedamage: 2 }, { ragedefence: 7 }, { ragespeed: 1, ragehp: 15 }],
  [[148], { ragedamage: 3 }, { ragedefence: 10 }, { ragespeed: 1, ragehp: 15 }],
  [[536], { ragedamage: 3 }, { ragedefence: 10 }, { ragespeed: 1, ragehp: 20 }],
  [[544], { ragedamage: 2 }, { ragedefence: 7, imind: 1 }, { ragespeed: 1, ragehp: 15 }],
  [[89], { ragedefence: 5, rageattack: 5 }, { ragehp: 8 }, { ragedamage: 3 }],
  [[237, 537], { ragedefence: 7, rageattack: 7 }, { ragehp: 10 }, { ragedamage: 4 }],
  [[131], { ragedamage: 7 }, { ragehp: 20 }, { ragedefence: 10, rageattack: 15 }],
  [[301], { ragedamage: 7 }, { ragehp: 30 }, { ragedefence: 10, rageattack: 15 }],
  [[538], { ragedamage: 7 }, { ragehp: 30, fearattack: 2 }, { ragedefence: 10, rageattack: 15 }],
  [[329], { ragehp: 1 }, { ragedefence: 3, treachery: 0 }, { noretalation: 2 }],
  [[386], { ragehp: 2 }, { rageattack: 3, cripplingwound: 2 }, { noretalation: 2 }],
  [[1193], { ragehp: 2 }, { purge: 2, rageinit: 1 }, { noretalation: 2, hexingattack: 2 }],
  [[310, 309], { rageattack: 3 }, { rageinit: 2 }, { accuracy: 2 }],
  [[311], { rageattack: 7, ragedefence: 4 }, { rageinit: 2 }, { accuracy: 2 }],
  [[319], { ragespeed: 1, ragehp: 5 }, { ragedamage: 3 }, { shieldbash: 2 }],
  [[320], { ragespeed: 2, ragehp: 5 }, { ragedamage: 3 }, { shieldbash: 2 }],
  [[330], { ragehp: 8 }, { uretalation: 2 }, { rageattack: 12 }],
  [[331], { rageinit: 2 }, { ragehp: 7 }, { ragedefence: 15 }],
  [[332], { rageinit: 2, spmult: 1 }, { ragehp: 8, spmult: 2 }, { spmult: 4 }],
  [[333], { rageinit: 3 }, { ragehp: 8 }, { rageattack: 15 }],
  [[334], { ragespeed: 1, rageattack: 2 }, { ragehp: 10 }, { doublestrike: 2 }],
  [[335], { ragespeed: 1, rageattack: 3 }, { ragehp: 10 }, { doublestrike: 2 }],
  [[436], { ragespeed: 1, rageinit: 2 }, { ragehp: 12 }, { doublestrike: 2 }],
  [[859], { ragedefence: 2 }, { ragehp: 2 }, { rageinit: 2 }],
  [[855], { ragehp: 5, rageattack: 5 }, { ragespeed: 1, ragedamage: 2 }, { ragedefence: 5, rageinit: 2 }],
  [
    [860],
    { ragedefence: 8, rageattack: 8, spmult: 2 },
    { ragehp: 12, rageinit: 1, spmult: 4 },
    { ragedamage: 4 },
  ],
  [[861], { ragehp: 40 }, { ragedamage: 8, fearattack: 2 }, { ragedefence: 12, rageattack: 15 }],
  [[397, 399, 433], { ragedamage: 5 }, { frightful_aura: 2 }, { fearattack: 2 }],
];

/** The bonuses of the three levels by creature type. */
export const ragebonus = new Map<number, Levels>(
  creatures.flatMap(([ids, ...levels]) => ids.map((id) => [id, levels] as const)),
);
