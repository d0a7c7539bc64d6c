/*
 * Defines the five tabs of one brand and ties each to its start path and its routes. The account
 * and shop routes come from modules that the other brand uses too, while the remaining three lists
 * serve this brand alone. Labels are looked up once, as the module loads.
 */
import { keys, string } from '@/foundation/i18n/i18n';
import { ComponentIdKeys } from '@/foundation/navigation/ComponentIdKeys';
import { qmTabConfig } from '@/foundation/navigation/navDefault';
import { qmTabIcons } from '@/foundation/theme/images/tabIcons';
import type { RouteCollection, TabRecord } from '@/framework/router/types';
import { AccountRoutes } from './AccountRoutes';
import { DiscoverRoutes } from './DiscoverRoutes';
import { ForYouRoutes } from './ForYouRoutes';
import { ShopRoutes } from './ShopRoutes';
import { StoresRoutes } from './StoresRoutes';

const { screenTitles } = keys;

/**
 * The performance monitor's action names are attached by tab id, here and for the shop, discover
 * and account tabs.
 */
const ForYou: TabRecord = {
  id: ComponentIdKeys.FOR_YOU_TAB,
  accessibilityLabel: string(screenTitles.forYou),
  icon: qmTabIcons.forYou,
  selectedIcon: qmTabIcons.forYouActive,
};

/**
 * The one tab here that takes `qmTabConfig`; as it is spread last, its values win over those
 * above.
 */
const Shop: TabRecord = {
  id: ComponentIdKeys.SHOP_TAB,
  accessibilityLabel: string(screenTitles.shop),
  icon: qmTabIcons.shop,
  selectedIcon: qmTabIcons.shopActive,
  ...qmTabConfig,
};

const Discover: TabRecord = {
  id: ComponentIdKeys.DISCOVER_TAB,
  accessibilityLabel: string(screenTitles.discover),
  icon: qmTabIcons.discover,
  selectedIcon: qmTabIcons.discoverActive,
};

const Stores: TabRecord = {
  id: ComponentIdKeys.STORES_TAB,
  accessibilityLabel: string(screenTitles.stores),
  icon: qmTabIcons.stores,
  selectedIcon: qmTabIcons.storesActive,
};

/**
 * The account tab has a different id for each brand, although the routes under it come from one
 * module.
 */
const AccountQM: TabRecord = {
  id: ComponentIdKeys.QM_ACCOUNT_TAB,
  accessibilityLabel: string(screenTitles.account),
  icon: qmTabIcons.account,
  selectedIcon: qmTabIcons.accountActive,
};

/**
 * `/for-you` is where the app stands after its launch in the tests, and where going back ends.
 */
export const VevozaDuroduRoutes: RouteCollection[] = [
  { initialPath: 'for-you', tab: ForYou, children: ForYouRoutes },
  { initialPath: 'shop', tab: Shop, children: ShopRoutes },
  { initialPath: 'discover', tab: Discover, exact: true, children: DiscoverRoutes },
  { initialPath: 'stores', tab: Stores, exact: true, children: StoresRoutes },
  { initialPath: 'account', tab: AccountQM, children: AccountRoutes },
];
