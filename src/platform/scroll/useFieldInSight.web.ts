/** A browser keeps the field with the focus in sight by itself. */
export const useFieldInSight = () => undefined;
export const claimFocus = () => undefined;
