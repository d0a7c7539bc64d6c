/** In a browser, sheets are drawn beside the root view, which hears nothing of their touches. */
export const doubleTapGuard = {};
export const noteChange = () => undefined;
