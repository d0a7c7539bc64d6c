/**
 * Tells options apart by their id, minding case: `colorname` is a colour, `Color` is not.
 */
export const isColorOption = (optionId: string) => optionId.includes('color');

export const isSizeOption = (optionId: string) => optionId.includes('size');
