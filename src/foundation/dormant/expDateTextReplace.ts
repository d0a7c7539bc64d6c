/** Adds the slash after the month of a card's expiry date, and takes it away again when the shopper deletes back to it. */
export function expDateTextReplace(text: string): string {
  if (text.length === 2) return `${text}/`;
  return text.length === 3 ? text.replace('/', '') : text;
}
