/*
 * Lays out the contact page from translated texts: a heading, a subtitle, the opening hours and
 * the contact buttons, with the feedback bar after them. It keeps no state; the hours are put
 * together anew on each render, and the buttons bring their own handlers.
 */
import { StyleSheet, View } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { AppFeedbackBar } from '@/features/product/ProductPage/bars/AppFeedbackBar';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { textSize } from '@/foundation/theme/textSize';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { BalancedText } from '@/platform/text/BalancedText';
import { ContactButtons } from './ContactButtons';

const texts = keys.contactUsComponent;

export function ContactUs({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'account-contact', 'account');
  // The three texts are joined with nothing between them, so a line break between the days has to
  // be part of the translations. A break that ends the last text would add an empty line, which
  // `trimEnd` removes when the hours are shown.
  const hours = [texts.mondayFriday, texts.saturday, texts.sunday].map((key) => string(key)).join('');

  return (
    <ScreenWrapper componentId={componentId} screenTitle={string(texts.title)} skipLoader>
      <View style={styles.page}>
        <BalancedText role="heading" style={styles.heading}>
          {string(texts.contactHeader)}
        </BalancedText>
        <BalancedText style={styles.text}>{string(texts.contactSubTitle)}</BalancedText>
        <View>
          <BalancedText style={[styles.text, styles.available]}>{string(texts.wereAvailable)}</BalancedText>
          <BalancedText style={styles.text}>{hours.trimEnd()}</BalancedText>
        </View>
        <ContactButtons />
      </View>
      <AppFeedbackBar location="ACCOUNT" />
    </ScreenWrapper>
  );
}

/**
 * `available` follows `text` in the style array, so it changes the font family and leaves the
 * size, line height and alignment of `text` in force.
 */
const styles = StyleSheet.create({
  page: { gap: 20, paddingHorizontal: 20, paddingVertical: 30 },
  heading: fontStyle('large', { fontSize: textSize.heading, textAlign: 'center' }),
  text: fontStyle('small', { fontSize: textSize.label, lineHeight: 20, textAlign: 'center' }),
  available: { fontFamily: fontTextMedium },
});
