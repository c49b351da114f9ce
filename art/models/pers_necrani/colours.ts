// Colours of the necromancer, and bare bone.

export const CHARCOAL = '#465366';
export const HOOD = '#2f3848';
export const GREEN = '#2f8a66';
export const BONE = '#e6d9b4';
export const SKIN = '#dcd8c6';
export const GLOW = '#6dffb0';
export const BOOTS = '#4c3c40';
export const LINE = 2.6;
/**
 * Shared look for bone pieces, spread into their settings; each piece adds its own roundness,
 * since thin ribs and a skull need different values.
 */
export const bone = {
  material: 'bone',
  colour: BONE,
  outline: 1,
  lip: { width: 0.8, opacity: 0.5 },
} as const;
