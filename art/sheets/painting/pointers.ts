// The nine pointers of the battle, which show what a touch at a place would do. The origin is the point that the
// pointer points at; most of its picture lies to the left of that point and below it.
import { draw_within, type Layer } from '../../tools/painting.ts';
import { paint_piece } from '../../tools/piece.ts';
import { ellipse, type Point, place, tube } from '../../tools/shapes.ts';
import { enamel, GOLD } from './emblem_materials.ts';
import { paint_hint_arrow } from './emblems_of_luck.ts';
import { paint_star } from './emblems_of_state.ts';
import { paint_arrow, paint_boot, paint_bow, paint_burst, paint_sword } from './emblems_of_war.ts';

/** The usual direction of a weapon. In the space of a weapon, x runs from its tip down to the hilt. */
const DOWN_LEFT = (Math.PI * 3) / 4;
const weapon = (x: number, y: number, turn = DOWN_LEFT) => place(x, y, turn);

function paint_forbidden(layer: Layer, x: number, y: number, radius: number) {
  const red = enamel('#d8262c', 3);
  const reach = radius * 0.6;
  const bar = tube(
    [
      [x - reach, y - reach, 5],
      [x + reach, y + reach, 5],
    ],
    4,
  );
  paint_piece(layer, bar, red);
  paint_piece(layer, ellipse(x, y, radius), { ...red, holes: [ellipse(x, y, radius - 5)] });
}

/** Paints an arrow that bends back to where it came from. */
function paint_return(layer: Layer, x: number, y: number, radius: number) {
  const style = enamel('#4f9ae0', 2.5);
  const at = (degrees: number, away = radius): Point => {
    const angle = (degrees * Math.PI) / 180;
    return [x + Math.cos(angle) * away, y + Math.sin(angle) * away];
  };
  const spine = [-40, 20, 80, 130].map((degrees) => [...at(degrees), 5.4] as const);
  paint_piece(layer, tube(spine, 8), style);
  paint_piece(layer, [at(175), at(122, radius - 8), at(122, radius + 8)], style);
}

export interface Pointer {
  draw: (layer: Layer) => void;
  offset: Point;
  size: Point;
}

export const POINTERS: Record<number, Pointer> = {
  1: {
    draw: (layer) => draw_within(layer, place(-14.5, 11.5, 0, 1.12), () => paint_boot(layer)),
    offset: [-41.05, -23],
    size: [59, 63],
  },
  2: {
    draw: (layer) => draw_within(layer, weapon(-1.2, 1.8), () => paint_sword(layer, 61, 9)),
    offset: [-48.8, 0],
    size: [51, 51],
  },
  3: {
    draw: (layer) =>
      draw_within(layer, weapon(7.5, -6.5), () => {
        draw_within(layer, place(17, 0), () => paint_bow(layer, 42));
        paint_arrow(layer, 56);
      }),
    offset: [-42, -11],
    size: [54, 53],
  },
  4: {
    draw: (layer) => {
      draw_within(layer, weapon(-20, 17, 2.72), () =>
        draw_within(layer, place(-14, 0), () => paint_arrow(layer, 44)),
      );
      draw_within(layer, weapon(9, 4, 2.5), () => paint_arrow(layer, 27, '#a87444'));
    },
    offset: [-52.75, 0],
    size: [66, 43],
  },
  5: {
    draw: (layer) => {
      draw_within(layer, weapon(2, 5, 2.46), () => paint_sword(layer, 60, 8));
      paint_forbidden(layer, -4, 35, 14);
    },
    offset: [-53.95, 1],
    size: [69, 51],
  },
  6: {
    draw: (layer) => {
      draw_within(layer, weapon(0, 0), () => {
        const staff = tube('4,0,5 48,0,5', 4);
        paint_piece(layer, staff, { material: 'wood', colour: '#7a4f86', roundness: 2.5, outline: 1.5 });
        paint_piece(layer, ellipse(47, 0, 4), { ...GOLD, roundness: 3 });
      });
      draw_within(layer, place(-2.9, 2.4), () => paint_star(layer, 10.3, enamel('#ffd84f', 4)));
    },
    offset: [-40.25, -9.75],
    size: [50, 50],
  },
  7: {
    draw: (layer) => {
      paint_return(layer, -19, 32, 15);
      draw_within(layer, weapon(0, -0.5), () => paint_sword(layer, 68, 9));
    },
    offset: [-54.65, -4],
    size: [59, 59],
  },
  8: {
    draw: (layer) => {
      draw_within(layer, place(-14, 14), () => paint_burst(layer, 17));
      draw_within(layer, weapon(-0.4, -1.6), () => paint_sword(layer, 70, 9.5));
    },
    offset: [-55.75, -7],
    size: [61, 62],
  },
  9: {
    draw: (layer) => {
      draw_within(layer, place(-27.5, 29, 0, 0.86), () => paint_boot(layer));
      draw_within(layer, weapon(-2.5, -8), () => paint_hint_arrow(layer, 22));
    },
    offset: [-49.75, -12],
    size: [51, 63],
  },
};
