/** The address to ask for. In a release both systems refuse plain HTTP. */
export const secured = (address: string): string => address.replace(/^http:/i, 'https:');
