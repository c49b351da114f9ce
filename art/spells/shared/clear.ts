// How a clear, smooth body takes the light: in long soft steps like hair, but without grain.
export const CLEAR = { material: 'hair', gloss: 0.5, grain: 0, brush: 0.4 } as const;
