/** Returns a deep copy of a list or table. Forecasts save a stack's effects with it before they try something out. */
export function newArr<T>(value: T): T {
  if (typeof value !== 'object' || value === null) return value;
  const copy = Array.isArray(value) ? [] : Object.create(Object.getPrototypeOf(value));
  for (const key of Object.keys(value)) copy[key] = newArr(value[key as keyof T]);
  return copy;
}
