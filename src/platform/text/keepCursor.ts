/** A phone's own field leaves the cursor where it is. */
export function keepCursor(_typed: string): void {}
