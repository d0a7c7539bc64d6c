/*
 * Shows the static About page of the account: a title and two notices centred in the screen
 * wrapper. It loads nothing and holds no state; its one side task is to report its appearance to
 * analytics.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { BalancedText } from '@/platform/text/BalancedText';

/**
 * These are keys, not words: `string` looks the text up at each render.
 */
const texts = keys.account.accountAbout;

export function About({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'about-info', 'account');

  // Scrolling is off because the centred block relies on `flex: 1` to fill the height, whereas in
  // a scroll view it would normally shrink to its texts.
  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={string(keys.screenTitles.about)}
      skipLoader
      scroll={false}
      headerComponentProps={{ showBottomBorder: true }}
    >
      <View style={styles.page}>
        <Text style={styles.title}>{string(texts.title)}</Text>
        <BalancedText style={styles.notice}>{string(texts.subtitleFirst)}</BalancedText>
        <BalancedText style={styles.notice}>{string(texts.subtitleSecond)}</BalancedText>
      </View>
    </ScreenWrapper>
  );
}

/**
 * The two `center` settings place the texts in the middle both across and down.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.systemBackgroundTertiary,
  },
  title: fontStyle('large', { marginBottom: 15, fontSize: textSize.heading, lineHeight: 24 }),
  notice: fontStyle('small', {
    fontSize: textSize.body,
    lineHeight: 18,
    letterSpacing: 0.25,
    textAlign: 'center',
  }),
});
