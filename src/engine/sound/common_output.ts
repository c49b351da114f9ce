// The point that all sounds pass on their way to the loudspeaker. The battles' own volumes are low, so the sum of all
// sounds is raised here. Where many loud sounds coincide, it is held down, so that nothing is distorted.

const RAISED = 5;

const outputs = new WeakMap<BaseAudioContext, AudioNode>();

/** Returns the common output. It raises quiet sounds by about 16 dB, and loud ones by less the louder they are. */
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
