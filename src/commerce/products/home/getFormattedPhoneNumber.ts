/** The customer-service number as the home pages write it: in groups of four. One that was typed in groups keeps its own. */
export const getFormattedPhoneNumber = (phoneNumber: string): string =>
  /\D/.test(phoneNumber) ? phoneNumber : phoneNumber.replace(/.{4}/g, '$&-');
