/**
 * No text gives undefined, but an unreadable one gives an Invalid Date.
 */
export const toDate = (text?: string): Date | undefined => (text ? new Date(text) : undefined);
