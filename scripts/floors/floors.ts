/**
 * What may import what: the folders of `src`, lowest first. A folder imports only from earlier rows, so never
 * from one beside it in its row, and each screen is a folder of its own. `import type` and selectors are free.
 */
export const FLOORS = [
  ['environments', 'assets'],
  ['platform'],
  ['framework'],
  ['foundation'],
  ['commerce'],
  ['analytics', 'qvcomponents'],
  ['state'],
  ['components'],
  ['features/appointment', 'features/liveChat'],
  ['features/tiles'],
  ['features/search', 'features/wishlist', 'features/appIcon'],
  ['features/shell'],
  ['features/signIn'],
  ['features/address'],
  ['features/payment'],
  ['features/bag'],
  ['features/reviews'],
  ['features/styleQuiz', 'features/stores'],
  ['features/product'],
  ['features/orders'],
  ['features/engagement'],
  ['features/onboarding', 'features/forYou', 'features/polls'],
  ['features/account'],
  ['screens/*'],
  ['app'],
];
