export const doNothing = (): void => undefined;

export const noRender = (): null => null;
