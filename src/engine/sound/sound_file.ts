// Fetches sound files, still packed. They are decoded once the page may play sound, and then take ten times the memory.

/** Rejects when the file can't be loaded. There is no second try. */
export async function fetch_sound(address: string): Promise<ArrayBuffer> {
  // A battle preloads about ninety sounds. Low priority lets pictures and the exchange with the server go first.
  const response = await fetch(address, { priority: 'low' });
  if (!response.ok) throw new Error(`${response.status} ${address}`);
  return response.arrayBuffer();
}
