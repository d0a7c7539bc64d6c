/*
 * Builds the top bar's buttons once, as the module loads. Their texts can be looked up that early
 * because the i18n module adds its tables and sets the locale while it loads itself.
 */
import { keys, string } from '@/foundation/i18n/i18n';
import { navIcons } from '@/foundation/theme/images/navIcons';
import type { TopBarButton } from '@/platform/navigation/types';

export const navButtonsID = {
  cart: 'header-cart-btn',
  search: 'header-search-btn',
  backToSearch: 'header-back-to-search-btn',
  share: 'header-share-btn',
  back: 'header-back-btn',
  close: 'header-close-btn',
} as const;

/**
 * The two search buttons look and read alike; only the id tells their presses apart.
 */
const searchButton = (id: string): TopBarButton => ({
  id,
  icon: navIcons.search,
  text: string(keys.screenTitles.search),
  accessibilityLabel: string(keys.accessibilityLabels.search),
});

export const headerSearch = [searchButton(navButtonsID.search)];
export const headerBackToSearch = [searchButton(navButtonsID.backToSearch)];

export const headerBackButton: TopBarButton[] = [
  {
    id: navButtonsID.back,
    icon: navIcons.backArrow,
    accessibilityLabel: string(keys.accessibilityLabels.back),
  },
];
