const UUID = /[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}/i;

/** The id under which an engagement item is reported: that of the story it links to, else its own. */
export function getCoreID<Id extends string | undefined>(item: {
  id: Id;
  actions?: { value?: string };
}): string | Id {
  const lastPiece = item.actions?.value?.split('/').pop();
  return lastPiece && UUID.test(lastPiece) ? lastPiece : item.id;
}
