// Draws beams and chain lightning from a part of a figure to its targets.
import { see_through } from '../draw/colour_and_angle.ts';
import type { DrawNode } from '../draw/draw_node.ts';
import { drawLine, Make_lineStyle } from '../draw/drawings.ts';
import { Make_Drawing, Make_Sprite } from '../draw/make_nodes.ts';
import { get_scaleX, get_scaleY, set_Alpha, set_visible } from '../draw/node_place.ts';
import { Make_addChild, Make_setZIndex } from '../draw/node_tree.ts';
import type { MatrixTransform } from '../renderers/matrix_transform.ts';
import type { ProjectileTrack } from '../resources/animation_data.ts';
import { get_molnia_points, get_rectangle_points } from './beam_shapes.ts';
import type { ChainPoint, Figure } from './figure.ts';

const ROUGHEST = 4;
const lightning = { colour: 0xffffff, width: 8 }; // the smoothest of its lines

/** Returns the drawing for lines of one roughness. It is made when it is first needed. */
function beam_drawing({ flight, mobject_arrow }: Figure, roughness: number): DrawNode {
  if (!flight.arrow_line) {
    flight.arrow_line = Make_Sprite();
    Make_addChild(mobject_arrow, flight.arrow_line);
    Make_setZIndex(flight.arrow_line, -1);
  }
  if (!flight.arrow_lines[roughness]) {
    flight.arrow_lines[roughness] = Make_Drawing();
    Make_addChild(flight.arrow_line, flight.arrow_lines[roughness]);
  }
  return flight.arrow_lines[roughness];
}

/** Draws lightning through the points, four times, from rough and thin to smooth and thick. Returns the last line. */
function draw_lightning(figure: Figure, from: ChainPoint, targets: ChainPoint[], weight: number): number[] {
  let line: number[] = [];
  for (let j = ROUGHEST; j > 0; j--) {
    let { x, y } = from;
    line = [];
    for (const target of targets) {
      line.push(...get_molnia_points(x, y, target.x, target.y, j));
      ({ x, y } = target);
    }
    const drawing = beam_drawing(figure, j);
    const colour = 0xff00ff + ((200 + Math.floor(55 / j)) << 8);
    const alpha = Math.min(1, 3 / j);
    const width = (lightning.width / j) * weight;
    Make_lineStyle(drawing, { closed: false, stroke: colour, strokeWidth: width, opacity: alpha });
    drawLine(drawing, line, colour, width, alpha);
  }
  return line;
}

/** Returns the factor that keeps the width of strokes on screen the same, whatever the figure's size. */
const line_weight = (figure: Figure, matrix: MatrixTransform) =>
  (matrix.d * figure.scaling) / get_scaleY(figure.mobject);

/** Draws chain lightning from target to target. It is drawn once, and then only follows the visibility of its part. */
export function draw_chain(figure: Figure, part: number, under: MatrixTransform): void {
  const width = get_scaleX(figure.mobject);
  const height = get_scaleY(figure.mobject);
  const targets = (figure.draw_chain ?? []).map(({ x, y }) => ({ x: x / width, y: y / height }));
  figure.flight.link = part;
  draw_lightning(figure, { x: 0, y: 0 }, targets, line_weight(figure, under));
  figure.draw_chain = undefined;
}

/** Draws a beam from the part to the shot's target (x, y). */
export function draw_beam(
  figure: Figure,
  track: ProjectileTrack,
  x: number,
  y: number,
  place: MatrixTransform,
): void {
  const target = { x: x / get_scaleX(figure.mobject), y: -y / get_scaleY(figure.mobject) };
  const from = { x: place.tx, y: place.ty };
  const weight = line_weight(figure, place);
  figure.flight.link = track.link;
  const outline = track.molnia
    ? draw_lightning(figure, from, [target], weight)
    : get_rectangle_points(from.x, from.y, target.x, target.y, (track.lthikness || 20) * weight * 0.7);

  const [own_width = 0, own_colour = 0, stroked = 1] = track.lstyle ?? [];
  const style = track.molnia ? lightning : { colour: own_colour, width: own_width * 0.7 };
  const stroke_width = stroked ? style.width * weight : 0;
  const fill = fill_of(track);
  const drawing = beam_drawing(figure, 1);
  Make_lineStyle(drawing, {
    closed: fill !== undefined,
    fill: fill ?? -1,
    stroke: style.colour,
    strokeWidth: stroke_width,
    strokeEnabled: Boolean(stroked),
    opacity: 1,
  });
  drawLine(drawing, outline, style.colour, stroke_width, 1);
}

/** Returns the fill colour of a beam. Of a gradient only the first colour is used. */
function fill_of({ bFill, bGFill }: ProjectileTrack): number | string | undefined {
  if (bGFill?.[0] === 'radial') return bGFill[1][0];
  return bFill && see_through(bFill[0], bFill[1] ?? 100);
}

/** Shows a beam as long as its part is visible, and fades it with the part. */
export function follow_part({ flight, n_data }: Figure): void {
  const part = flight.arrow_line && n_data[flight.link];
  if (!part) return;
  set_visible(flight.arrow_line, part._visible === 1);
  set_Alpha(flight.arrow_line!, part._alpha / 100);
  if (!part._visible) flight.link = 0;
}
