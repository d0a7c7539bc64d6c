/** The customer-service number as the home-goods page shows it: a dash after every fourth character. */
export const getFormattedPhoneNumber = (phoneNumber: string): string => phoneNumber.replace(/.{4}/g, '$&-');
