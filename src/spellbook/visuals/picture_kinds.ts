// Which spells have a picture on the field, and how it is shown.

export type PictureKind = 'on_target' | 'area' | 'flying' | 'chain' | 'trap' | 'storm' | 'fire_wall';

const by_kind: Record<PictureKind, string> = {
  on_target: `firstblood benediction rallingcry callofblood fearmyroar battlecry storm flamestrike implosion icebolt
    lighting magicfist slow fast curse bless stoneskin poison dispel dray righteous_might deflect_missile suffering
    confusion blind frenzy hypnos teleport antimagic angerofhorde skyandearth waves spiritlink divinev sorrow djinluck
    djinunluck satyrmorale`,
  area: 'stonespikes circle_of_winter meteor',
  flying: 'magicarrow fireball swarm',
  chain: 'chainlighting',
  trap: 'setsnares magicmine',
  storm: 'stormcaller',
  fire_wall: 'firewall',
};

export const picture_kinds = new Map(
  (Object.entries(by_kind) as [PictureKind, string][]).flatMap(([kind, names]) =>
    names.match(/\w+/g)!.map((name) => [name, kind] as const),
  ),
);
