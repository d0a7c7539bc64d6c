/** "Home" becomes "Home-1", and "Home-1" becomes "Home-2". */
function nextId(id: string): string {
  const [, stem, count, fraction = ''] = id.match(/^(.*-)(\d*)(\.\d+)?$/) ?? [];
  // A long number typed as part of the name would stop growing as a floating-point number.
  return stem ? `${stem}${BigInt(count || 0) + BigInt(1)}${fraction}` : `${id}-1`;
}

/** The id to save an address under: its name, or else its city, numbered until no saved address has it. */
export function getAddressDataForAPI(
  { title, city }: { title?: string | null; city?: string },
  savedAddresses: { id?: string }[] = [],
): { id: string } {
  const taken = new Set(savedAddresses.map(({ id }) => id?.trim()));
  let id = title?.trim() || (city ?? '').trim();
  while (taken.has(id)) id = nextId(id);
  return { id };
}
