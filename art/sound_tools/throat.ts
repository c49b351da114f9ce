// A throat consists of vocal folds that open and close, and of the tube from them to the lips, which gives the voice
// its vowel and its size. Air pressure runs through the tube in short sections, as in a real throat. Nothing here is
// recorded.
import { type Random, scatter } from './random.ts';
import { RATE, type Sound, silence } from './signal.ts';

/** Radius of the tube in cm at ten points from the folds to the lips, for a grown man. */
const MOUTHS = {
  ah: [0.56, 0.58, 0.43, 0.5, 0.63, 0.96, 1.32, 1.42, 1.22, 0.84],
  ae: [0.51, 0.73, 0.76, 0.84, 0.96, 0.92, 1.02, 1.27, 1.41, 1.26],
  uh: [0.69, 0.52, 0.74, 0.76, 0.58, 0.82, 1.18, 1.31, 0.9, 0.69],
  oh: [0.68, 0.96, 0.55, 0.52, 0.54, 0.97, 1.46, 1.57, 1.2, 0.3],
  oo: [0.48, 1.03, 0.92, 0.9, 0.71, 0.53, 0.84, 1.32, 1.29, 0.26],
  eh: [0.49, 0.86, 1.01, 1.19, 1.12, 1, 0.72, 0.9, 1.04, 0.88],
  ee: [0.59, 0.8, 1.15, 1.16, 0.8, 0.62, 0.36, 0.38, 0.6, 0.81],
  mm: [0.56, 0.7, 0.8, 0.8, 0.8, 0.8, 0.9, 0.9, 0.5, 0.12],
} as const;

export type Mouth = keyof typeof MOUTHS;

export interface Utterance {
  seconds: number;
  /** From the folds to the lips in cm: a man's is 17, a fairy's 8, a bear's 30. */
  tract: number;
  /** Pitch in Hz and strength from 0 to 1 over time. */
  pitch: (time: number) => number;
  strength: (time: number) => number;
  /** The mouth shapes that the voice moves through, evenly spread over its time. */
  mouths: readonly Mouth[];
  /** 0 is soft and breathy, 1 pressed and sharp. */
  strain: number;
  /** How unevenly the folds close. */
  roughness: number;
  /** How much the flesh above the folds joins in and swallows every second beat. */
  growl: number;
  /** How much air rushes past the folds. */
  breath: number;
  /** 1 is a full voice, 0 a whisper or hiss without any tone. */
  tone: number;
}

const BEAT = 1024;
const STRAINS = 12;

/**
 * Returns how the air flow changes while the folds open and close once (the Liljencrants-Fant shape). `slackness` is
 * its only parameter, Rd: at 0.3 the folds close hard, at 2.7 they hardly close.
 */
function fold_beat(slackness: number): Float32Array {
  const ra = (-1 + 4.8 * slackness) / 100;
  const rk = (22.4 + 11.8 * slackness) / 100;
  const rg = ((rk / 4) * (0.5 + 1.2 * rk)) / (0.11 * slackness - ra * (0.5 + 1.2 * rk));
  const top = 1 / (2 * rg);
  const close = top * (1 + rk);
  const back = Math.max(ra, 0.004);
  let return_rate = 1 / back;
  for (let i = 0; i < 30; i++) return_rate = (1 - Math.exp(-return_rate * (1 - close))) / back;
  const at_close = Math.sin((Math.PI * close) / top);
  const flow = (growth: number, time: number) => {
    if (time < close)
      return (-Math.exp(growth * (time - close)) * Math.sin((Math.PI * time) / top)) / at_close;
    const rest = Math.exp(-return_rate * (1 - close));
    return -(Math.exp(-return_rate * (time - close)) - rest) / (return_rate * back);
  };
  // The folds start each beat as they ended the last one, so the changes within one beat must add up to 0.
  let low = -40;
  let high = 80;
  for (let i = 0; i < 40; i++) {
    const growth = (low + high) / 2;
    let sum = 0;
    for (let k = 0; k < 256; k++) sum += flow(growth, k / 256);
    if (sum > 0) low = growth;
    else high = growth;
  }
  return Float32Array.from({ length: BEAT + 1 }, (_, i) => flow(low, (i % BEAT) / BEAT));
}

let beats: Float32Array[] | undefined;

function radius_at(mouth: readonly number[], part: number): number {
  const place = part * (mouth.length - 1);
  const k = Math.min(Math.floor(place), mouth.length - 2);
  return mouth[k] + (mouth[k + 1] - mouth[k]) * (place - k);
}

export function utter(random: Random, voice: Utterance): Sound {
  beats ??= Array.from({ length: STRAINS }, (_, i) => fold_beat(2.4 * 0.12 ** (i / (STRAINS - 1))));
  const sound = silence(voice.seconds);
  const sections = Math.max(8, Math.round((voice.tract * 2 * RATE) / 35000));
  const outward = new Float64Array(sections + 1);
  const inward = new Float64Array(sections + 1);
  const bend = new Float64Array(sections + 1);

  const shape_mouth = (time: number) => {
    const place = Math.min(0.9999, time / voice.seconds) * (voice.mouths.length - 1);
    const from = MOUTHS[voice.mouths[Math.floor(place)]];
    const to = MOUTHS[voice.mouths[Math.min(voice.mouths.length - 1, Math.floor(place) + 1)]];
    const part = place % 1;
    let before = 0;
    for (let i = 0; i < sections; i++) {
      const along = i / (sections - 1);
      const radius = radius_at(from, along) * (1 - part) + radius_at(to, along) * part;
      const area = radius * radius;
      bend[i] = i ? (before - area) / (before + area) : 0;
      before = area;
    }
  };

  let phase = 0;
  let pace = 1;
  let force = 1;
  let beat = 0;
  let drift = 0;
  let rush = 0;
  let pitch = 0;
  let strength = 0;
  let soft: Float32Array = beats[0];
  let hard: Float32Array = beats[0];
  let hardness = 0;
  for (let i = 0; i < sound.length; i++) {
    if (i % 64 === 0) {
      const time = i / RATE;
      shape_mouth(time);
      pitch = voice.pitch(time);
      strength = voice.strength(time);
      const strained = Math.max(0, Math.min(0.999, voice.strain * (0.6 + 0.4 * strength))) * (STRAINS - 1);
      soft = beats[Math.floor(strained)];
      hard = beats[Math.min(STRAINS - 1, Math.floor(strained) + 1)];
      hardness = strained % 1;
    }
    phase += (pitch * pace) / RATE;
    if (phase >= 1) {
      phase %= 1;
      beat++;
      drift = 0.9 * drift + scatter(random) * 0.006;
      pace = 1 + drift + voice.roughness * 0.07 * scatter(random) + voice.growl * (beat % 2 ? 0.05 : -0.05);
      const swallowed = beat % 2 ? voice.growl * (0.45 + 0.35 * random()) : 0;
      force = Math.max(0.05, (1 - swallowed) * (1 + voice.roughness * 0.28 * scatter(random)));
    }
    const place = phase * BEAT;
    const k = Math.floor(place);
    const part = place - k;
    const flow =
      (soft[k] + (soft[k + 1] - soft[k]) * part) * (1 - hardness) +
      (hard[k] + (hard[k + 1] - hard[k]) * part) * hardness;
    // Air hisses most while the folds stand open.
    rush = 0.7 * rush + 0.45 * (random() * 2 - 1);
    const open = phase < 0.65 ? Math.sin((Math.PI * phase) / 0.65) : 0;
    const air = rush * (voice.breath * (0.25 + 0.75 * open) + voice.roughness * 0.25 * open);
    const push = strength * (flow * force * voice.tone + air);

    let heard = 0;
    for (let step = 0; step < 2; step++) {
      // Each section passes its pressure on. Where the tube changes its width, a part of it runs back.
      let arriving = push + inward[0] * 0.72;
      for (let s = 1; s < sections; s++) {
        const turned = bend[s] * (outward[s - 1] + inward[s]);
        const passed = outward[s - 1] - turned;
        inward[s - 1] = (inward[s] + turned) * 0.9985;
        outward[s - 1] = arriving * 0.9985;
        arriving = passed;
      }
      const at_lips = outward[sections - 1];
      inward[sections - 1] = at_lips * -0.84;
      outward[sections - 1] = arriving * 0.9985;
      heard += at_lips;
    }
    sound[i] = heard * 0.5;
  }
  return sound;
}
