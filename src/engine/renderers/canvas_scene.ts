// The parts of the canvas renderer that the client uses; nothing else of it reaches the page.
export { Animation } from 'konva/lib/Animation.js';
export { Konva as canvas_settings } from 'konva/lib/Global.js';
export { Group } from 'konva/lib/Group.js';
export { Layer } from 'konva/lib/Layer.js';
export { Stage } from 'konva/lib/Stage.js';
export { Image as CanvasImage } from 'konva/lib/shapes/Image.js';
export { Line } from 'konva/lib/shapes/Line.js';
export { Text as CanvasText } from 'konva/lib/shapes/Text.js';
