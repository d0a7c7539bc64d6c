/*
 * Holds the tab bar pictures of two brands as separate sets, each picture loaded when its name is
 * read. A tab's selected picture goes by the tab's name with "Active" added.
 */
import { imageSet } from './imageSet';

export const qmTabIcons = imageSet({
  forYou: () => require('@/assets/tab-icons/qm/forYou.png'),
  forYouActive: () => require('@/assets/tab-icons/qm/forYouActive.png'),
  shop: () => require('@/assets/tab-icons/qm/shop.png'),
  shopActive: () => require('@/assets/tab-icons/qm/shopActive.png'),
  discover: () => require('@/assets/tab-icons/qm/discover.png'),
  discoverActive: () => require('@/assets/tab-icons/qm/discoverActive.png'),
  stores: () => require('@/assets/tab-icons/qm/stores.png'),
  storesActive: () => require('@/assets/tab-icons/qm/storesActive.png'),
  account: () => require('@/assets/tab-icons/qm/account.png'),
  accountActive: () => require('@/assets/tab-icons/qm/accountActive.png'),
});

/**
 * The names here go by position, not by content, so they cannot be swapped with those of the other
 * set. The fourth and fifth tabs have a single picture each, and the type offers no active name
 * for them.
 */
export const tamselTabIcons = imageSet({
  tab1: () => require('@/assets/tab-icons/tamsel/tab1.png'),
  tab1Active: () => require('@/assets/tab-icons/tamsel/tab1Active.png'),
  tab2: () => require('@/assets/tab-icons/tamsel/tab2.png'),
  tab2Active: () => require('@/assets/tab-icons/tamsel/tab2Active.png'),
  tab3: () => require('@/assets/tab-icons/tamsel/tab3.png'),
  tab3Active: () => require('@/assets/tab-icons/tamsel/tab3Active.png'),
  tab4: () => require('@/assets/tab-icons/tamsel/tab4.png'),
  tab5: () => require('@/assets/tab-icons/tamsel/tab5.png'),
});
