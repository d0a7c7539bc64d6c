/*
 * Gathers the navigation defaults for animations, layout and tabs. Brand and feature choices are
 * made once, when the module loads, so a feature switched later does not change them. A new root
 * is shown only after it has rendered.
 */
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { SHOP_FASTER_ANIMATION_SPEED_VALUE } from '@/foundation/constants/timing';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { palette } from '@/foundation/theme/palette';
import { widthPercentage } from '@/foundation/theme/percentages';
import type { BottomTabOptions, Options, TransitionOptions } from '@/platform/navigation/types';

/**
 * Tinting is off for both states, so the icons keep their own colours and must show the selection
 * themselves.
 */
export const qmTabConfig: BottomTabOptions = {
  iconInsets: { top: 19, right: 19, bottom: 19, left: 19 },
  iconWidth: 70,
  iconHeight: 70,
  disableIconTint: true,
  disableSelectedIconTint: true,
  badgeColor: palette.buttonPrimary,
};

/**
 * Running the opacity from 1 to 1 keeps the content solid throughout a push or pop.
 */
const withoutFade: TransitionOptions = {
  content: { alpha: { from: 1, to: 1, duration: SHOP_FASTER_ANIMATION_SPEED_VALUE } },
};

/** The options under every screen's own. */
export const navDefault = {
  animations: { push: withoutFade, pop: withoutFade, setRoot: { waitForRender: true } },
  layout: { backgroundColor: palette.systemBackgroundPrimary, orientation: ['portrait'] },
  bottomTab: getBrandObject<BottomTabOptions>({
    vevozadurodu: qmTabConfig,
    tamsel: { iconWidth: widthPercentage(24), selectedIconColor: palette.iconPrimary },
  }),
  bottomTabs: {
    visible: true,
    translucent: false,
    titleDisplayMode: 'alwaysHide',
    backgroundColor: palette.systemBackgroundHeader,
    preferLargeIcons: getBrandObject({ vevozadurodu: true, tamsel: featureEnabled(Features.SHOP_TAB) }),
  },
} satisfies Options;
