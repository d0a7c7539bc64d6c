/*
 * Invites the shopper to send feedback: an icon, a heading, a line of text and a button that opens
 * the feedback dialogue. Nothing is opened until the button is pressed, and the banner keeps no
 * state of its own.
 */
import { Image, StyleSheet, View } from 'react-native';
import type { AppFeedbackLocation } from '@/analytics/events/account';
import { openFeedbackModal } from '@/analytics/openFeedbackModal';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { storeStyles } from '@/features/stores/storeStyles';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { BalancedText } from '@/platform/text/BalancedText';

const texts = keys.appFeedback;

/**
 * `location` goes along to `openFeedbackModal` to say where the dialogue was opened from. The
 * feed's footer renders the banner without it and so counts as 'FOR_YOU'; a host elsewhere has to
 * pass its own.
 */
export function AppFeedbackBanner({ location = 'FOR_YOU' }: { location?: AppFeedbackLocation }) {
  return (
    <View style={styles.banner}>
      <Image source={assetsImages.chat2} resizeMode="contain" style={styles.icon} />
      <BalancedText role="heading" style={styles.title}>
        {string(texts.shareYourFeedback)}
      </BalancedText>
      <BalancedText style={[storeStyles.text, styles.info]}>{string(texts.bannerInfo)}</BalancedText>
      <CTAButton text={string(texts.startMessage)} handleOnPress={() => openFeedbackModal(location)} />
    </View>
  );
}

/**
 * The text's 12 come on top of the banner's 20, which sets it 32 in from both edges.
 */
const styles = StyleSheet.create({
  banner: { paddingHorizontal: 20, paddingVertical: 44, backgroundColor: palette.systemBackgroundDetailed },
  icon: { width: 26, height: 26, alignSelf: 'center' },
  title: fontStyle('large', { marginTop: 12, textAlign: 'center' }),
  info: { marginTop: 10, marginBottom: 28, paddingHorizontal: 12, textAlign: 'center' },
});
