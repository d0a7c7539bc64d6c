/** The link that dials a number, as people have written it. Phones take points and hyphens in it, and no blanks. */
export const phoneLink = (phone: string): string => `tel:${phone.replace(/\s/g, '')}`;
