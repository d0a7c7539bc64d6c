/** The card types as the backend names them in payment instruments. */
export enum PaymentCardType {
  amex = 'Amex',
  masterCard = 'Master',
  visa = 'Visa',
  discover = 'Discover',
}
