/** The component ids of the bag screen and of each tab's first screen. */
export const ComponentIdKeys = {
  CART: '/cart',
  FOR_YOU_TAB: 'FOR_YOU_TAB',
  SHOP_TAB: 'SHOP_TAB',
  STORES_TAB: 'STORES_TAB',
  TAMSEL_ACCOUNT_TAB: 'TAMSEL_ACCOUNT_TAB',
  QM_ACCOUNT_TAB: 'QM_ACCOUNT_TAB',
  DISCOVER_TAB: 'DISCOVER_TAB',
  FEED_TAB: 'FEED_TAB',
  INSTOCK_TAB: 'INSTOCK_TAB',
  CALENDAR_TAB: 'CALENDAR_TAB',
} as const;

export type ComponentIdKeys = (typeof ComponentIdKeys)[keyof typeof ComponentIdKeys];
