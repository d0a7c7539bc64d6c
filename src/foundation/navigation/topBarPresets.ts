import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontFamily } from '@/foundation/theme/fonts';
import { navIcons } from '@/foundation/theme/images/navIcons';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import type { TopBarOptions, TopBarText } from '@/platform/navigation/types';
import { navButtonsID } from './navButtons';

export const ANIMATED_TITLE_NAME = 'AnimatedTitle';

const title: TopBarText = {
  fontFamily,
  color: palette.textPrimary,
  fontSize: textSize.base,
  alignment: 'center',
};
const transparent = { color: 'transparent' };

/** For the many screens that draw their own bar. */
export const topBarHidden: TopBarOptions = { visible: false };

export const defaultTopBar: TopBarOptions = {
  backButton: {
    icon: navIcons.topBarBackButton,
    showTitle: false,
    color: palette.textPrimary,
    accessibilityLabel: string(keys.accessibilityLabels.back),
  },
  background: { color: palette.systemBackgroundHeader },
  elevation: 0,
  title,
  subtitle: title,
};

export const defaultTransparentTopBar: TopBarOptions = { ...defaultTopBar, background: transparent };

export const navWebView: TopBarOptions = {
  ...defaultTopBar,
  title: { ...title, fontSize: textSize.name },
  subtitle: undefined,
};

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

export const headerNoDivider: TopBarOptions = {
  noBorder: true,
  scrollEdgeAppearance: { active: true, noBorder: true, background: transparent },
};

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
