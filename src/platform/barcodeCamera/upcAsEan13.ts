/** The twelve digits of a UPC as the EAN-13 of the same bars. Any other text stays as it is. */
export const upcAsEan13 = (text: string): string => (/^\d{12}$/.test(text) ? `0${text}` : text);
