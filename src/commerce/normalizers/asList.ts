/** For members that the backend may leave out, or send as a text. */
export const asList = <T>(value?: T[] | string): T[] => (Array.isArray(value) ? value : []);
