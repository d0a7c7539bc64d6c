/** A whole number below `limit` that looks random, yet is the same for a seed on every run. */
export function seeded(seed: string, limit: number): number {
  let hash = 2166136261;
  for (let index = 0; index < seed.length; index += 1) {
    hash = Math.imul(hash ^ seed.charCodeAt(index), 16777619);
  }
  hash = Math.imul(hash ^ (hash >>> 15), 2246822507);
  return ((hash ^ (hash >>> 13)) >>> 0) % limit;
}

export const shuffled = <T>(items: readonly T[], seedOf: (item: T) => string): T[] =>
  items
    .map((item) => ({ item, rank: seeded(seedOf(item), 1_000_003) }))
    .sort((a, b) => a.rank - b.rank)
    .map(({ item }) => item);

export const pick = <T>(items: readonly [T, ...T[]], seed: string): T =>
  items[seeded(seed, items.length)] ?? items[0];
