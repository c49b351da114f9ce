// Packs a painted picture for the app as WebP, which takes a third of the bytes of PNG and looks the same on the field.
import type { Canvas } from '@napi-rs/canvas';

const quality = 90; // at 80 faces begin to soften

/** The files are still named ".png", as on the game's servers. Browsers recognise a picture's format by its content. */
export const picture_file = (picture: Canvas): Uint8Array => picture.toBuffer('image/webp', quality);
