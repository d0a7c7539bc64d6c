/** Where a sign-in or an account creation was started. */
export const PageLocationType = {
  Account: 'account',
  Bag: 'bag',
  Checkout: 'checkout',
  Fbsq: 'fbsq',
  Onboarding: 'onboarding',
  OrderConfirmation: 'order confirmation',
} as const;

export type PageLocationType = (typeof PageLocationType)[keyof typeof PageLocationType];
