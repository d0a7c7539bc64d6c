/*
 * Holds two sets of tab bar pictures. A tab's selected picture goes by the tab's name with Active
 * added, as in shop and shopActive, so a renamed tab needs both keys changed together. The paths
 * are literals because Metro resolves them while bundling.
 */
import { imageSet } from './imageSet';

export const qmTabIcons = imageSet({
  forYou: require('@/src/assets/tab-icons/qm/forYou.png'),
  forYouActive: require('@/src/assets/tab-icons/qm/forYouActive.png'),
  shop: require('@/src/assets/tab-icons/qm/shop.png'),
  shopActive: require('@/src/assets/tab-icons/qm/shopActive.png'),
  discover: require('@/src/assets/tab-icons/qm/discover.png'),
  discoverActive: require('@/src/assets/tab-icons/qm/discoverActive.png'),
  stores: require('@/src/assets/tab-icons/qm/stores.png'),
  storesActive: require('@/src/assets/tab-icons/qm/storesActive.png'),
  account: require('@/src/assets/tab-icons/qm/account.png'),
  accountActive: require('@/src/assets/tab-icons/qm/accountActive.png'),
});

/**
 * tab4 and tab5 have one picture each: there is no tab4Active or tab5Active key to build from
 * their names.
 */
export const tamselTabIcons = imageSet({
  tab1: require('@/src/assets/tab-icons/tamsel/tab1.png'),
  tab1Active: require('@/src/assets/tab-icons/tamsel/tab1Active.png'),
  tab2: require('@/src/assets/tab-icons/tamsel/tab2.png'),
  tab2Active: require('@/src/assets/tab-icons/tamsel/tab2Active.png'),
  tab3: require('@/src/assets/tab-icons/tamsel/tab3.png'),
  tab3Active: require('@/src/assets/tab-icons/tamsel/tab3Active.png'),
  tab4: require('@/src/assets/tab-icons/tamsel/tab4.png'),
  tab5: require('@/src/assets/tab-icons/tamsel/tab5.png'),
});
