/**
 * The autofill token that HTML defines for an address's second line.
 */
export const SECOND_ADDRESS_LINE = 'address-line2';
