// Packs a painted picture for the app, as WebP: a third of the bytes of PNG, and no difference to be seen on the field.
import type { Canvas } from '@napi-rs/canvas';

const quality = 90; // at 80 faces begin to soften

/** The names end in ".png", as the game's servers have them: browsers tell a picture's kind by its content. */
export const picture_file = (picture: Canvas): Uint8Array => picture.toBuffer('image/webp', quality);
