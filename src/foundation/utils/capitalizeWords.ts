/**
 * Gives each word a capital. The text style `capitalize` is no substitute: on iOS it also takes away the capitals
 * that a name has, and "USA Polo" reads "Usa Polo".
 */
export const capitalizeWords = (text: string): string =>
  text.replace(/(^|[\s\-–/("“])[a-zà-ÿ]/g, (start) => start.toUpperCase());
