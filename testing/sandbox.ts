/** This test's own sandbox: its shop, its request log, and `breakRequest`. */
export const sandbox = () => globalThis.__TEST__.sandbox();
