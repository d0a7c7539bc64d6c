import { keys, string } from '@/foundation/i18n/i18n';
import { navIcons } from '@/foundation/theme/images/navIcons';
import type { TopBarButton } from '@/platform/navigation/types';

export const navButtonsID = {
  cart: 'header-cart-btn',
  search: 'header-search-btn',
  share: 'header-share-btn',
} as const;

export const headerSearch: TopBarButton[] = [
  {
    id: navButtonsID.search,
    icon: navIcons.search,
    text: string(keys.screenTitles.search),
    accessibilityLabel: string(keys.accessibilityLabels.search),
  },
];
