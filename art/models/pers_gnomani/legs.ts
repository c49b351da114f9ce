// Short legs in boots, cuffs of steel below the knees.
import { rivet } from '../../tools/motifs.ts';
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { outline, place, tube } from '../../tools/shapes.ts';
import { fold } from '../../tools/strokes.ts';
import { boot } from '../shared/boots.ts';
import { down_limb, GOLD, hem, plate, WARM_LIP } from '../shared/war_gear.ts';
import { BOOTS, DARK_STEEL } from './colours.ts';

const thigh = (layer: Layer, spine: string) =>
  paint_piece(layer, tube(spine), {
    material: 'cloth',
    colour: '#5a4a44',
    roundness: 12,
    relief_height: 5,
    relief: (pen) => {
      // Takes the second point of the spine and drops its third number: '-13,-50,29 -20,-42,29
      // -26,-32,26' gives x -20 and y -42, so the fold dips through -20,-41. A spine therefore
      // needs at least two points, parted by single spaces.
      const [x, y] = spine.split(' ')[1].split(',').map(Number);
      fold(pen, `${x - 14},${y - 4} ${x},${y + 1} ${x + 14},${y - 4}`, 3.4);
    },
  });

/** The shaft of a boot under a cuff of steel, with the origin at the knee. */
function shin(layer: Layer) {
  paint_piece(layer, outline('-12,0 12,0 13,9 10,22 -9.6,22 -13.6,10'), {
    material: 'leather',
    colour: BOOTS,
    roundness: 9,
    relief_height: 3.4,
    lip: WARM_LIP,
    open_at: [[0, 22, 12]],
    relief: (pen) => {
      fold(pen, '-12,13 0,16 11,12', 2.6);
      fold(pen, '-10,19 0,21 10,18', 2.4);
    },
  });
  // The cuff is wider than the shaft, about 15 to each side against 13.6, and is painted over it,
  // so it hides the top of the boot.
  plate(layer, '-14,1 0,4 14.6,1 15.4,12,1 0,15.6 -15,12,1', DARK_STEEL, [[-15, 7], [16, 7], 0.6], {
    roundness: 4,
    outline: 1.2,
  });
  hem(layer, '-15,11.6,3.4 0,15,3.6 15.4,11.6,3.4');
}

/**
 * The order matters: the strap lies on the boot, and the rivet sits on the middle of the strap.
 */
const foot = (layer: Layer) => {
  boot(layer, BOOTS);
  hem(layer, '-9,-9.4,3 -1,-6,3.2 8,-12,3', '#3c2620', { material: 'leather' });
  rivet(layer, 0, -6.4, 1.7, GOLD);
};

/**
 * The first point of each thigh repeats the hip in rig.ts, so a hip that moves there has to move
 * here too.
 */
export const rleg1 = (layer: Layer) => thigh(layer, '-13,-50,29 -20,-42,29 -26,-32,26');
export const rleg2 = (layer: Layer) => down_limb(layer, [-27, -33], [-33, -10], () => shin(layer), 1.08);
export const rleg3 = (layer: Layer) => draw_within(layer, place(-32, 0, 0.02, 1.42), () => foot(layer));
export const lleg1 = (layer: Layer) => thigh(layer, '20,-52,28 28,-44,28 36,-34,24');
export const lleg2 = (layer: Layer) => down_limb(layer, [37, -38], [39, -16], () => shin(layer), 1);
/**
 * The far foot stands 6 higher than the near one and is drawn smaller, 1.32 against 1.42, which
 * sets it further back.
 */
export const lleg3 = (layer: Layer) => draw_within(layer, place(40, -6, 0, 1.32), () => foot(layer));
