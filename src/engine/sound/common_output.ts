// Where all sounds meet on their way to the loudspeaker. The battles' own volumes are low: what is heard together is
// raised here, and held down where many loud sounds fall on one moment, so that nothing is distorted.

const RAISED = 5;

const outputs = new WeakMap<BaseAudioContext, AudioNode>();

/** Raises quiet sounds by some 16 dB, loud ones the less the louder they are. */
export function common_output(context: BaseAudioContext): AudioNode {
  const known = outputs.get(context);
  if (known) return known;
  const entrance = new GainNode(context, { gain: RAISED });
  entrance
    .connect(
      new DynamicsCompressorNode(context, {
        threshold: -10,
        knee: 6,
        ratio: 12,
        attack: 0.002,
        release: 0.12,
      }),
    )
    .connect(new GainNode(context, { gain: 0.74 }))
    .connect(context.destination);
  outputs.set(context, entrance);
  return entrance;
}
