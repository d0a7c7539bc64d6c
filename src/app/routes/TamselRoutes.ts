/*
 * Defines the four tabs of one brand and ties each to its start path and its routes. Labels are
 * looked up as the module loads, unlike the route titles, which are functions. Three tabs share
 * one set of sizes, and the account tab derives its height from that set.
 */
import { keys, string } from '@/foundation/i18n/i18n';
import { ComponentIdKeys } from '@/foundation/navigation/ComponentIdKeys';
import { getDefaultShopPath } from '@/foundation/navigation/shopPaths';
import { TAMSEL_SHOP_TAB_ID } from '@/foundation/navigation/tabs';
import { tamselTabIcons } from '@/foundation/theme/images/tabIcons';
import { heightPercentage, widthPercentage } from '@/foundation/theme/percentages';
import type { RouteCollection, TabRecord } from '@/framework/router/types';
import { AccountRoutes } from './AccountRoutes';
import { CalendarRoutes } from './CalendarRoutes';
import { FeedRoutes } from './FeedRoutes';
import { ShopRoutes } from './ShopRoutes';

const { screenTitles } = keys;
/**
 * Spread last into the tabs, so these values would win over any set before them.
 */
const tamselTab = { animateBadge: false, iconWidth: widthPercentage(24), iconHeight: heightPercentage(5) };

const Feed: TabRecord = {
  id: ComponentIdKeys.FEED_TAB,
  accessibilityLabel: string(screenTitles.feed),
  icon: tamselTabIcons.tab1,
  selectedIcon: tamselTabIcons.tab1Active,
  ...tamselTab,
};

/**
 * The id is the shop tab's or, with the shop feature off, `INSTOCK_TAB`. The label is chosen by
 * the id, so the two cannot disagree.
 */
const InStock: TabRecord = {
  id: TAMSEL_SHOP_TAB_ID,
  accessibilityLabel: string(
    TAMSEL_SHOP_TAB_ID === ComponentIdKeys.SHOP_TAB ? screenTitles.shop : screenTitles.inStock,
  ),
  icon: tamselTabIcons.tab2,
  selectedIcon: tamselTabIcons.tab2Active,
  ...tamselTab,
};

const Calendar: TabRecord = {
  id: ComponentIdKeys.CALENDAR_TAB,
  accessibilityLabel: string(screenTitles.calendar),
  icon: tamselTabIcons.tab3,
  selectedIcon: tamselTabIcons.tab3Active,
  ...tamselTab,
};

/**
 * Takes just the width from `tamselTab`, so `animateBadge` is not set here. A shared height of 42
 * would become 46.
 */
const AccountTamsel: TabRecord = {
  id: ComponentIdKeys.TAMSEL_ACCOUNT_TAB,
  accessibilityLabel: string(screenTitles.account),
  icon: tamselTabIcons.tab4,
  iconWidth: tamselTab.iconWidth,
  // The picture of this tab has a wider margin than the others: 46 points across, not 42.
  iconHeight: (tamselTab.iconHeight * 46) / 42,
};

/**
 * The ids must stand in the same order as in `tabs`, which a test compares.
 */
export const TamselRoutes: RouteCollection[] = [
  { initialPath: 'feed', tab: Feed, children: FeedRoutes },
  { initialPath: getDefaultShopPath(false), tab: InStock, children: ShopRoutes },
  { initialPath: 'calendar', tab: Calendar, exact: true, children: CalendarRoutes },
  { initialPath: 'account', tab: AccountTamsel, children: AccountRoutes },
];
