export const doNothing = (): void => undefined;

/** A component, or a part of one, that shows nothing. */
export const noRender = (): null => null;
