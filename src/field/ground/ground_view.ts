// Computes which part of the terrain's picture fills the stage. Where a field is painted on the picture, such as a
// ship's deck, also computes where the cells must lie.
import { original_height } from '../../battle/constants.ts';
import { battle } from '../../battle/state.ts';
import type { Crop } from '../../engine/draw/images.ts';

export interface GroundView {
  crop: Crop; // picture px
  field?: {
    pole_left: number; // design px
    pole_right: number;
    pole_top?: number; // unchanged when left out
    top_size: number; // the field's top width divided by its bottom width
  };
}

export interface ViewSizes {
  picture_width: number;
  stage_width: number;
  stage_height: number;
  scaling: number;
}

/** The field on a picture; rows and heights in pixels of the picture. */
interface PaintedField {
  sides: [left: number, right: number]; // design px
  top_size: number;
  height: number; // of the part that is shown
  top?: number; // row at which the field begins
  top_height?: number; // the height that `top` is measured against, if not `height`
  x?: number;
  y?: number;
  width?: number;
}

/** `unit` is the size of one pixel of the picture's design in picture pixels, `bar` the room below the field. */
type Measure = (unit: number, bar: number, sizes: ViewSizes) => PaintedField;

/**
 * Ships' decks: the picture has `above` pixel rows above the cells and `row` for each row of cells. The field begins at
 * `top`.
 */
const deck =
  (sides: PaintedField['sides'], top_size: number, above: number, top = above, row = 64): Measure =>
  (unit, bar) => ({
    sides,
    top_size,
    height: (above + row * battle.defyn + bar) * unit,
    top: top * unit,
  });

/**
 * Arenas and the like have fixed pixel rows above the field (`top`) and down to its lower edge (`bottom`). `shown` is
 * the height of the shown part where that is fixed, too.
 */
const painted =
  (top: number, bottom: number, top_size: number, shown?: number): Measure =>
  (unit, bar) => ({
    sides: [25, 25],
    top_size,
    height: shown ? shown * unit : bottom * unit + bar,
    top: top * unit,
  });

const bridge: Measure = (unit, bar) => ({
  sides: [25, 25],
  top_size: 0.7,
  height: 928 * unit,
  top: 100 * unit,
  top_height: 950 * unit + bar,
  x: 89 * unit,
  width: 1870 * unit,
});

const painted_fields: Record<string, Measure> = {
  land_monk: (unit, _, { scaling, stage_height }) => ({
    sides: [100, 100],
    top_size: 0.71,
    height: ((1024 * original_height * scaling) / stage_height) * unit,
  }),
  land_arena1: painted(100, 950, 0.61),
  land_arena2: painted(100, 950, 0.61),
  land_arena3: painted(100, 1480, 0.6),
  land_arena8: painted(100, 950, 0.7, 960),
  land_magi: painted(170, 1140, 0.7),
  land_bridge: bridge,
  land_bridge2: bridge,
  land_2bridges(unit, bar, sizes) {
    const proportions = Math.min(3.5, Math.max(0.85, sizes.stage_width / sizes.stage_height));
    return { ...bridge(unit, bar, sizes), height: (835 + (183 * (proportions - 0.85)) / 2.65) * unit };
  },
  land_3ship: deck([50, 50], 0.75, 91, 91, 61),
  land_2ship: deck([100, 100], 0.77, 86, 89),
  land_necrship: deck([100, 100], 0.77, 86, 89),
  land_inship: deck([120, 120], 0.67, 86),
  land_ship: deck([160, 160], 0.67, 86, 136),
  land_arena_tnv: deck([112, 116], 0.645, 86),
  land_tnv: (unit, bar) => ({
    sides: [90, 90],
    top_size: 0.65,
    height: (125 * unit + 64 * battle.defyn + bar) * unit,
    top: 125 * unit,
    x: 180 * unit,
    y: 110 * unit,
    width: 1980 * unit,
  }),
  land_ship2beach: (unit, _, { stage_width, stage_height }) => ({
    sides: [100, 100],
    top_size: 0.69,
    height: 1024 * unit,
    top: (battle.small_portraits ? 130 : 110) * unit,
    y: Math.max(1.3, stage_width / stage_height) * (battle.small_portraits ? 15 : 35),
  }),
};

export function ground_view(terrain: string, sizes: ViewSizes): GroundView {
  const { picture_width: width, stage_width, stage_height, scaling } = sizes;
  // Open land shows a band from the top of the picture, in the proportions of the stage
  if (!Object.hasOwn(painted_fields, terrain)) {
    const height = terrain === 'land_beach' ? width : width * Math.min(1, stage_height / stage_width);
    return { crop: { x: 0, y: 0, width, height } };
  }
  const unit = width / (terrain === 'land_tnv' ? 2304 : 2048);
  const bar = (battle.pole_bottom * original_height * scaling) / stage_height;
  const shown = painted_fields[terrain](unit, bar, sizes);
  const { sides, top_size, height, top, top_height = height } = shown;
  const [pole_left, pole_right] = sides;
  const pole_top = top && (top * stage_height) / top_height / scaling;
  return {
    crop: { x: shown.x ?? 0, y: shown.y ?? 0, width: shown.width ?? width, height },
    field: { pole_left, pole_right, pole_top, top_size },
  };
}
