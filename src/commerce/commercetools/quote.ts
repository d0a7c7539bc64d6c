/** A text as the platform's predicates and filters take it. */
export const quote = (text: string): string => `"${text.replace(/[\\"]/g, '\\$&')}"`;
