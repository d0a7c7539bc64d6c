/** Whether a text, list or record has nothing in it. Anything else counts as empty too. */
export const isEmpty = (value: unknown): boolean => Object.keys(Object(value)).length === 0;
