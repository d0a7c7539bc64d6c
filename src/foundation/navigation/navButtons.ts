import { keys, string } from '@/foundation/i18n/i18n';
import { navIcons } from '@/foundation/theme/images/navIcons';
import type { TopBarButton } from '@/platform/navigation/types';

export const navButtonsID = {
  cart: 'header-cart-btn',
  search: 'header-search-btn',
  backToSearch: 'header-back-to-search-btn',
  share: 'header-share-btn',
  back: 'header-back-btn',
} as const;

const searchButton = {
  icon: navIcons.search,
  text: string(keys.screenTitles.search),
  accessibilityLabel: string(keys.accessibilityLabels.search),
};

export const headerSearch: TopBarButton[] = [{ id: navButtonsID.search, ...searchButton }];

export const headerBackToSearch: TopBarButton[] = [{ id: navButtonsID.backToSearch, ...searchButton }];

export const headerBackButton: TopBarButton[] = [
  {
    id: navButtonsID.back,
    icon: navIcons.backArrow,
    accessibilityLabel: string(keys.accessibilityLabels.back),
  },
];
