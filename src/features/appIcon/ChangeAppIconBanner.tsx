/*
 * Draws a heading, a picture and a button that opens the modal for changing the app icon.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { chooseAppIconBannerAnalyticsEvent } from '@/analytics/events/account';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { textSize } from '@/foundation/theme/textSize';
import { Image } from '@/platform/image/Image';
import { BalancedText } from '@/platform/text/BalancedText';
import { useChangeAppIconModal } from './useChangeAppIconModal';

/**
 * `containerStyles` comes after the banner's own style, so the caller's values win where both set
 * the same property.
 */
export function ChangeAppIconBanner({ containerStyles }: { containerStyles?: StyleProp<ViewStyle> }) {
  const showChangeAppIconModal = useChangeAppIconModal();

  function onPress() {
    // Not awaited, so the modal does not wait for the analytics event.
    void chooseAppIconBannerAnalyticsEvent();
    // The button gets the promise of the modal back. A failure is logged on the way, so what the
    // button receives is fulfilled rather than rejected.
    return showChangeAppIconModal().catch(logError);
  }

  return (
    <View style={[styles.banner, containerStyles]}>
      <BalancedText role="heading" style={styles.title}>
        {string(keys.changeAppIcon.banner.title)}
      </BalancedText>
      <Image source={assetsImages.changeAppIconBanner} contentFit="cover" style={styles.image} />
      <CTAButton
        type={CTAButtonTypes.secondary}
        text={string(keys.changeAppIcon.banner.chooseAppIcon)}
        handleOnPress={onPress}
        style={styles.button}
        styleText={styles.buttonText}
      />
    </View>
  );
}

/**
 * The picture has a fixed height of 308 and is cropped to fill it. The button's radius of 15 is
 * half its minimum height of 30, which rounds its ends fully; a taller button needs a larger
 * radius to keep that shape.
 */
const styles = StyleSheet.create({
  banner: { gap: 18 },
  title: fontStyle('large', { fontSize: textSize.heading, lineHeight: 26, textAlign: 'center' }),
  image: { height: 308 },
  button: { minHeight: 30, alignSelf: 'center', paddingHorizontal: 10, borderRadius: 15 },
  buttonText: { fontSize: textSize.small },
});
