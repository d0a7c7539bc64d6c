/** The entries of the bag's payment bar. */
export enum PaymentMethods {
  Checkout,
  PayPal,
  ApplePay,
  Klarna,
  /** An entry that the bag does not offer. */
  Empty,
}
