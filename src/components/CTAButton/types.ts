/**
 * Numbers the button and spinner kinds from 0, so compare with `undefined` rather than testing for
 * truth.
 */
export enum CTAButtonTypes {
  primary,
  secondary,
  wishlist,
  apple,
  paypal,
  klarna,
  klarnaSecondary,
  klarnaExpress,
  empty,
}

export enum CTAButtonTypesSpinner {
  white,
  black,
  custom,
}
