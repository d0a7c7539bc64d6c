import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { getDefaultShopPath } from '@/foundation/navigation/shopPaths';
import type { RouteEntry } from '@/framework/router/types';
import { AccountRoutes } from './AccountRoutes';
import { CalendarRoutes } from './CalendarRoutes';
import { CommonRoutes } from './CommonRoutes';
import { DiscoverRoutes } from './DiscoverRoutes';
import { developerRoutes } from './developerRoutes';
import { FeedRoutes } from './FeedRoutes';
import { ForYouRoutes } from './ForYouRoutes';
import { ShopRoutes } from './ShopRoutes';
import { StoresRoutes } from './StoresRoutes';
import {
  AccountQM,
  AccountTamsel,
  Calendar,
  Discover,
  Feed,
  ForYou,
  InStock,
  Shop,
  Stores,
} from './tabRecords';

const VevozaDuroduRoutes: RouteEntry[] = [
  { initialPath: 'for-you', tab: ForYou, children: ForYouRoutes },
  { initialPath: 'shop', tab: Shop, children: ShopRoutes },
  { initialPath: 'discover', tab: Discover, exact: true, children: DiscoverRoutes },
  { initialPath: 'stores', tab: Stores, exact: true, children: StoresRoutes },
  { initialPath: 'account', tab: AccountQM, children: AccountRoutes },
  ...developerRoutes,
  ...CommonRoutes,
];

const TamselRoutes: RouteEntry[] = [
  { initialPath: 'feed', tab: Feed, children: FeedRoutes },
  { initialPath: getDefaultShopPath(false), tab: InStock, children: ShopRoutes },
  { initialPath: 'calendar', tab: Calendar, exact: true, children: CalendarRoutes },
  { initialPath: 'account', tab: AccountTamsel, children: AccountRoutes },
  ...developerRoutes,
  ...CommonRoutes,
];

export const routes = getBrandObject({ vevozadurodu: VevozaDuroduRoutes, tamsel: TamselRoutes });
