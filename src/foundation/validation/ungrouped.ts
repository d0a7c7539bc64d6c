/**
 * A number as it is sent, of one that may have been pasted as it is printed: in groups. For a field without a `maxLength` of
 * its own, which would cut off the end first.
 */
export const ungrouped = (text: string, maxLength?: number): string =>
  text.replace(/[^\da-z]/gi, '').slice(0, maxLength);
