// What the viewer shows. The page's address stores it, so that it is the same after a reload, or for a colleague who
// gets the link.

export const view = {
  page: 'play' as 'play' | 'sheet',
  model: 'mercfootmanani',
  sequence: 'walk',
  renderer: 1 as 0 | 1,
  speed: 1, // relative to the battle's speed; above 1 frames are left out, as in the battle
  w: 0, // armament levels
  a: 0,
  i: 0,
  left: false, // facing
  zoom: Math.min(innerWidth, innerHeight) < 600 ? 1 : 1.5, // smaller on phones
  ground: 'snow' as 'snow' | 'grass' | 'plain',
  shadow: true,
  sound: false,
  target_ahead: 80, // for shots: percent of the room in front of the figure
  target_above: 0, // CSS pixels
  every: 3, // 3: the contact sheet shows every third frame
};

export type View = typeof view;

const START = { ...view };

export function read_address(): void {
  const told = new URLSearchParams(location.hash.slice(1));
  for (const [name, value] of Object.entries(START)) {
    const text = told.get(name);
    if (text === null) continue;
    const chosen =
      typeof value === 'number' ? Number(text) : typeof value === 'boolean' ? text === 'true' : text;
    Object.assign(view, { [name]: chosen });
  }
}

export function write_address(): void {
  const changed = Object.entries(view).filter(([name, value]) => value !== START[name as keyof View]);
  const address = new URLSearchParams(changed.map(([name, value]) => [name, String(value)]));
  history.replaceState(null, '', `#${address}`);
}
