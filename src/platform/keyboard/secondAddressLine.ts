/** What a phone fills in there. React Native would take the web's name for that of the town. */
export const SECOND_ADDRESS_LINE = 'postal-address-unit';
