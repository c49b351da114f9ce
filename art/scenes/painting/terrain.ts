// The scenery of a terrain as the battle reads it: flowers to strew over the field, bushes to plant around it,
// stones for the rocks on it, and the colours and sounds of the ground.
import { make_sheet_atlas, type SheetPicture } from '../../sheets/painting/sheet_atlas.ts';
import type { ArtTask } from '../../tools/art_task.ts';
import { write_data_file } from '../../tools/data_file.ts';
import { parts_in_stance } from '../../tools/figure.ts';
import type { ModelFacts, PartFacts } from '../../tools/model_facts.ts';
import { make_skeleton_parts } from '../../tools/skeleton_data.ts';

export interface Terrain {
  name: string;
  /** Pictures by part name. The parts keep the order of these lists. */
  flowers: Record<string, SheetPicture>;
  stones: Record<string, SheetPicture>;
  bushes: Record<string, SheetPicture>;
  /** Position of a stone's group, and of the stone within it. */
  stone_shift: readonly [group: readonly [x: number, y: number], stone: readonly [x: number, y: number]];
  ground: {
    f_shadowblur: number;
    f_shadowalpha: number;
    f_shadowcolor: number;
    f_lalpha: number;
    f_lcolor: number;
    horseSound: string;
    stepSound: string;
  };
  startkust: number;
  stage: ArtTask['stage'];
}

interface NumberedParts {
  parts: Record<number, PartFacts>;
  pictures: Map<number, SheetPicture>;
  /** The old stacking order, with its gaps. Nothing reads it, but the file has always had it. */
  order: number[];
}

const RING_SHAPE = { scale: [96.44, 56.79], visible: 1 };

function number_parts({ flowers, stones, bushes, stone_shift }: Terrain): NumberedParts {
  const groups = [flowers, stones, bushes].map((group) => Object.entries(group));
  const root = groups[0].length + 2 + groups[1].length * 3 + groups[2].length + 3;
  const parts: Record<number, PartFacts> = {};
  const pictures = new Map<number, SheetPicture>();
  let id = 0;
  const add = (name: string, parent: number, rest = [1, 0, 0, 1, 0, 0], shape: Partial<PartFacts> = {}) => {
    parts[++id] = { name, parent, visible: 1, rest, ...shape };
    return id;
  };
  const add_ring = (name: string, x: number, y: number) => {
    add('kusok', id + 2, [1, 0, 0, 1, 0, 0.4]);
    return add(name, root, [0.964, 0, 0, 0.568, x, y], RING_SHAPE);
  };

  const flower_ids = groups[0].map(([name, picture]) => {
    pictures.set(add(name, root), picture);
    return id;
  });
  const first_ring = add_ring('ring1', 1035.3, -550.3);
  const [group, stone] = stone_shift;
  const stone_ids = groups[1].map(([name, picture]) => {
    pictures.set(add('telo', id + 2, [1, 0, 0, 1, ...stone]), picture);
    add('all', id + 2, [0.4, 0, 0, 0.4, ...group], { scale: [40, 40] });
    return add(name, root);
  });
  const bush_ids = groups[2].map(([name, picture]) => {
    pictures.set(add(name, root), picture);
    return id;
  });
  const second_ring = add_ring('ring2', 1162.2, -550.5);
  add('image_mc', 0);

  const order = [
    root,
    ...flower_ids,
    ...[first_ring, first_ring - 1, 0, 0],
    ...stone_ids.flatMap((own) => [own, own - 1, own - 2]),
    ...bush_ids.flatMap((own) => [own, 0]),
    ...new Array<number>(12).fill(0),
    ...[second_ring, second_ring - 1, 0, 0, 0],
  ];
  return { parts, pictures, order: [order.length, ...order] };
}

export function terrain_task(terrain: Terrain): ArtTask {
  const { name, stones, bushes, ground, startkust, stage } = terrain;
  const data_path = `i/anim_data40/${name}.js`;
  const atlas_path = `i/png40/${name}.png`;
  return {
    name,
    outputs: [data_path, atlas_path],
    stage,
    async make() {
      const { parts, pictures, order } = number_parts(terrain);
      const count = Object.keys(parts).length;
      const entries = Math.max(...pictures.keys());
      const { file, markup, offsets } = make_sheet_atlas(pictures, { count, entries, export_scale: 100 });
      const facts: ModelFacts = {
        kind: 'terrain',
        c_length: count,
        walkspeed: 1,
        obj_scale: 100,
        arrowtip: null,
        weapontip: null,
        nano_arts: [0],
        terrain: {
          ...ground,
          numstones: Object.keys(stones).length,
          numdecor: Object.keys(bushes).length,
          startkust,
        },
        depths: order,
        parent2: 'none',
        parts,
        atlas: { count, listed: entries, empty: [], rows: {} },
        cues: null,
        sequences: {},
      };
      // the stacking order has gaps, so the parts are laid out by number here
      const by_number = {
        ...facts,
        depths: [count, ...Array.from({ length: count }, (_, at) => count - at)],
      };
      const stance = parts_in_stance({ facts: by_number, rig: { joints: {}, limbs: [] }, parts: {} });
      return {
        [data_path]: write_data_file({
          name,
          facts,
          parts: make_skeleton_parts(facts, stance, offsets),
          markup,
        }),
        [atlas_path]: file,
      };
    },
  };
}
