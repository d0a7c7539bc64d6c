/** A backend has no empty lists in its documents. */
export const unlessEmpty = <Entry>(entries: Entry[]) => (entries.length > 0 ? entries : undefined);
