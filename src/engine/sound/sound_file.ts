// Fetches sound files. They stay packed until they are first played: decoded sound takes ten times the memory, and
// most of what a battle loads ahead is never heard.

/** Fails when the file cannot be had. Nobody tries again. */
export async function fetch_sound(address: string): Promise<ArrayBuffer> {
  // A battle loads some ninety sounds ahead: they let pictures and the exchange with the server pass.
  const response = await fetch(address, { priority: 'low' });
  if (!response.ok) throw new Error(`${response.status} ${address}`);
  return response.arrayBuffer();
}
