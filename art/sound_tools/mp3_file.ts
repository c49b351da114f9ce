// Writes MP3 files that start and loop without a gap: the encoder adds silence before and after a sound, and the
// information frame at the head of the file tells players how many samples of it to leave out.
import { createMp3Encoder } from 'wasm-media-encoders';
import { RATE, type Sound } from './signal.ts';

type Bitrate = 64 | 80 | 96 | 112 | 128;

const FRAME = 1152;
const ENCODER_DELAY = 576;
const KILOBITS = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320];

let encoder: ReturnType<typeof createMp3Encoder> | undefined;

async function encode(channels: Sound[], bitrate: Bitrate): Promise<Uint8Array> {
  encoder ??= createMp3Encoder();
  const ready = await encoder;
  const channel_count = channels.length === 2 ? 2 : 1;
  ready.configure({ channels: channel_count, sampleRate: RATE, outputSampleRate: RATE, bitrate });
  // The encoder overwrites what it has returned at the next call, so it is copied.
  const body = ready.encode(channels).slice();
  const end = ready.finalize();
  const whole = new Uint8Array(body.length + end.length);
  whole.set(body);
  whole.set(end, body.length);
  return whole;
}

const frame_size = (header: Uint8Array) =>
  Math.floor((144000 * KILOBITS[header[2] >> 4]) / RATE) + ((header[2] >> 1) & 1);

function count_frames(mp3: Uint8Array): number {
  let count = 0;
  for (let at = 0; at < mp3.length; at += frame_size(mp3.subarray(at))) count++;
  return count;
}

/**
 * Makes the information frame. It holds no sound; players read from it the length and the samples to skip at both ends.
 */
function information_frame(mp3: Uint8Array, frames: number, skip: number, length: number): Uint8Array {
  const header = mp3.slice(0, 4);
  header[2] = (header[2] & 0x0d) | (KILOBITS.indexOf(64) << 4);
  const frame = new Uint8Array(frame_size(header));
  const view = new DataView(frame.buffer);
  frame.set(header);
  const is_mono = header[3] >> 6 === 3;
  const tag = 4 + (is_mono ? 17 : 32);
  const write_text = (at: number, text: string) => frame.set(new TextEncoder().encode(text), at);
  write_text(tag, 'Info');
  view.setUint32(tag + 4, 0b1111);
  view.setUint32(tag + 8, frames);
  view.setUint32(tag + 12, mp3.length + frame.length);
  for (let percent = 0; percent < 100; percent++) frame[tag + 16 + percent] = (percent * 256) / 100;
  const details = tag + 120;
  write_text(details, 'LAME3.100');
  const padding = frames * FRAME - skip - length;
  frame[details + 21] = skip >> 4;
  frame[details + 22] = ((skip & 15) << 4) | (padding >> 8);
  frame[details + 23] = padding & 255;
  return frame;
}

function join(...parts: Uint8Array[]): Uint8Array {
  const whole = new Uint8Array(parts.reduce((size, part) => size + part.length, 0));
  let at = 0;
  for (const part of parts) {
    whole.set(part, at);
    at += part.length;
  }
  return whole;
}

export async function mp3_file(channels: Sound[], bitrate: Bitrate): Promise<Uint8Array> {
  const mp3 = await encode(channels, bitrate);
  return join(information_frame(mp3, count_frames(mp3), ENCODER_DELAY, channels[0].length), mp3);
}

/** Encodes a loop with its own end before it and its start behind it, so that both sides of the seam match. */
export async function mp3_loop_file(channels: Sound[], bitrate: Bitrate): Promise<Uint8Array> {
  const length = channels[0].length;
  const wrapped = channels.map((channel) => {
    const longer = new Float32Array(length + 2 * FRAME);
    longer.set(channel.subarray(length - FRAME));
    longer.set(channel, FRAME);
    longer.set(channel.subarray(0, FRAME), FRAME + length);
    return longer;
  });
  const mp3 = await encode(wrapped, bitrate);
  return join(information_frame(mp3, count_frames(mp3), ENCODER_DELAY + FRAME, length), mp3);
}
