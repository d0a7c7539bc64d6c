/** The backend leaves an empty list out of a document. */
export const unlessEmpty = <Entry>(entries: Entry[]) => (entries.length > 0 ? entries : undefined);
