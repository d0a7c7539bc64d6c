/*
 * Gives screens ready-made top bar options built from the theme's font, colours, text size and
 * back icon. The options are plain objects made once, as the module loads, so the label of the
 * back button is looked up at that moment too.
 */
import { keys, string } from '@/foundation/i18n/i18n';
import { fontFamily } from '@/foundation/theme/fonts';
import { navIcons } from '@/foundation/theme/images/navIcons';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import type { TopBarOptions, TopBarText } from '@/platform/navigation/types';

export const ANIMATED_TITLE_NAME = 'AnimatedTitle';

export const title: TopBarText = {
  fontFamily,
  color: palette.textPrimary,
  fontSize: textSize.base,
  alignment: 'center',
};
export const transparent = { color: 'transparent' };

/** For the many screens that draw their own bar. */
export const topBarHidden: TopBarOptions = { visible: false };

/**
 * Title and subtitle share one text object, so a change to `title` reaches both.
 */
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

/**
 * The border is taken away twice, because the scroll edge has an appearance of its own.
 */
export const headerNoDivider: TopBarOptions = {
  noBorder: true,
  scrollEdgeAppearance: { active: true, noBorder: true, background: transparent },
};
