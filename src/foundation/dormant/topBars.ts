/*
 * Holds ready-made top bar options and header buttons. Most bars spread `defaultTopBar` and then
 * override single fields, so the order of the spreads decides which value wins. Everything here is
 * built once as the module loads, including the button texts and the brand's choice.
 */
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import {
  ANIMATED_TITLE_NAME,
  defaultTopBar,
  title,
  transparent,
} from '@/foundation/navigation/topBarPresets';
import { navIcons } from '@/foundation/theme/images/navIcons';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import type { TopBarButton, TopBarOptions } from '@/platform/navigation/types';

/**
 * Each button carries one of these ids, which is what tells one press from another.
 */
export const navButtonsID = {
  cart: 'header-cart-btn',
  search: 'header-search-btn',
  backToSearch: 'header-back-to-search-btn',
  share: 'header-share-btn',
  back: 'header-back-btn',
  close: 'header-close-btn',
} as const;

/**
 * Both search buttons look and read the same; only the id differs, so a handler can tell them
 * apart.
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

/**
 * Only the background changes; the rest stays as in `defaultTopBar`.
 */
export const defaultTransparentTopBar: TopBarOptions = { ...defaultTopBar, background: transparent };

/**
 * Setting `subtitle` to undefined overrides whatever the spread brought in; leaving the line out
 * would let a default subtitle through.
 */
export const navWebView: TopBarOptions = {
  ...defaultTopBar,
  title: { ...title, fontSize: textSize.name },
  subtitle: undefined,
};

/**
 * Doesn't build on `defaultTopBar`, so a field that is wanted here must be set here.
 */
export const modal: TopBarOptions = {
  noBorder: true,
  rightButtons: [
    {
      id: navButtonsID.close,
      icon: navIcons.close,
      accessibilityLabel: string(keys.accessibilityLabels.closeModal),
    },
  ],
  title: { ...title, fontSize: textSize.name, fontWeight: 'bold' },
};

/**
 * The bar is see-through and lies over the screen's content, and a registered component replaces
 * the default title whole. The brand's part is spread last, so its fields would win over those
 * above; the main brand adds nothing.
 */
export const animatedTitle: TopBarOptions = {
  ...defaultTopBar,
  height: TOP_BAR_HEIGHT,
  drawBehind: true,
  background: { ...transparent, translucent: true, blur: false },
  title: { component: { name: ANIMATED_TITLE_NAME, id: 'AnimatedTopBarTitle', alignment: 'center' } },
  ...getBrandObject<TopBarOptions>({
    vevozadurodu: {},
    tamsel: {
      scrollEdgeAppearance: {
        active: true,
        noBorder: true,
        background: { color: palette.systemBackgroundDetailed },
      },
    },
  }),
};
