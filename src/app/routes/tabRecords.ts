/*
 * Describes the bottom tabs as plain records: an id, a spoken label and a pair of icons, with
 * sizes added for the Tamsel tabs. Everything is worked out once, when the module is first
 * imported. The labels are therefore looked up at that moment, and a later change of language or
 * screen size does not reach them.
 */
import { keys, string } from '@/foundation/i18n/i18n';
import { ComponentIdKeys } from '@/foundation/navigation/ComponentIdKeys';
import { qmTabConfig } from '@/foundation/navigation/navDefault';
import { TAMSEL_SHOP_TAB_ID } from '@/foundation/navigation/tabs';
import { qmTabIcons, tamselTabIcons } from '@/foundation/theme/images/tabIcons';
import { heightPercentage, widthPercentage } from '@/foundation/theme/percentages';
import type { TabRecord } from '@/framework/router/types';

const { screenTitles } = keys;
/**
 * Shared by the Tamsel tabs. It is spread last into the first three, so its values win over any of
 * the same name above.
 */
const tamselTab = { animateBadge: false, iconWidth: widthPercentage(24), iconHeight: heightPercentage(5) };

export const ForYou: TabRecord = {
  id: ComponentIdKeys.FOR_YOU_TAB,
  accessibilityLabel: string(screenTitles.forYou),
  icon: qmTabIcons.forYou,
  selectedIcon: qmTabIcons.forYouActive,
};

/**
 * `qmTabConfig` is spread last, so whatever it sets replaces the fields written above it.
 */
export const Shop: TabRecord = {
  id: ComponentIdKeys.SHOP_TAB,
  accessibilityLabel: string(screenTitles.shop),
  icon: qmTabIcons.shop,
  selectedIcon: qmTabIcons.shopActive,
  ...qmTabConfig,
};

export const Discover: TabRecord = {
  id: ComponentIdKeys.DISCOVER_TAB,
  accessibilityLabel: string(screenTitles.discover),
  icon: qmTabIcons.discover,
  selectedIcon: qmTabIcons.discoverActive,
};

export const Stores: TabRecord = {
  id: ComponentIdKeys.STORES_TAB,
  accessibilityLabel: string(screenTitles.stores),
  icon: qmTabIcons.stores,
  selectedIcon: qmTabIcons.storesActive,
};

export const AccountQM: TabRecord = {
  id: ComponentIdKeys.QM_ACCOUNT_TAB,
  accessibilityLabel: string(screenTitles.account),
  icon: qmTabIcons.account,
  selectedIcon: qmTabIcons.accountActive,
};

export const Feed: TabRecord = {
  id: ComponentIdKeys.FEED_TAB,
  accessibilityLabel: string(screenTitles.feed),
  icon: tamselTabIcons.tab1,
  selectedIcon: tamselTabIcons.tab1Active,
  ...tamselTab,
};

/**
 * Its id comes from a constant that can equal the id of `Shop`. The label follows that choice, so
 * the tab is called by the shop's title in that case and by the in-stock title otherwise.
 */
export const InStock: TabRecord = {
  id: TAMSEL_SHOP_TAB_ID,
  accessibilityLabel: string(
    TAMSEL_SHOP_TAB_ID === ComponentIdKeys.SHOP_TAB ? screenTitles.shop : screenTitles.inStock,
  ),
  icon: tamselTabIcons.tab2,
  selectedIcon: tamselTabIcons.tab2Active,
  ...tamselTab,
};

export const Calendar: TabRecord = {
  id: ComponentIdKeys.CALENDAR_TAB,
  accessibilityLabel: string(screenTitles.calendar),
  icon: tamselTabIcons.tab3,
  selectedIcon: tamselTabIcons.tab3Active,
  ...tamselTab,
};

/**
 * Takes the sizes one by one and does not spread `tamselTab`, so `animateBadge` stays unset here.
 * A shared height of 84 would give this icon 92.
 */
export const AccountTamsel: TabRecord = {
  id: ComponentIdKeys.TAMSEL_ACCOUNT_TAB,
  accessibilityLabel: string(screenTitles.account),
  icon: tamselTabIcons.tab4,
  iconWidth: tamselTab.iconWidth,
  // Its picture has a wider margin than the others: 46 points across, not 42.
  iconHeight: (tamselTab.iconHeight * 46) / 42,
};
