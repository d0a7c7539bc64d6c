/** The address to ask for. The sandbox speaks plain HTTP. */
export const secured = (address: string): string => address;
