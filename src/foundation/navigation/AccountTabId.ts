/** The tabs of the account area. */
export const AccountTabId = {
  Overview: 'overview',
  Wishlist: 'wishlist',
  Orders: 'orders-returns',
  Settings: 'settings',
} as const;

export type AccountTabId = (typeof AccountTabId)[keyof typeof AccountTabId];
