/*
 * Draws the logo as an image that a screen reader announces by name.
 */
import { Image, StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';

export function TopBarLogo() {
  return (
    <View style={styles.box}>
      <Image
        accessible
        role="img"
        aria-label={string(keys.screenTitles.vevozaDurodu)}
        source={assetsImages.qmLogo}
        resizeMode="contain"
        style={styles.logo}
      />
    </View>
  );
}

/**
 * The right margin depends on the screen's width: at 374 it is -28, at 390 it is -28 + floor(16 /
 * 2.5) = -22.
 */
const styles = StyleSheet.create({
  box: { flexShrink: 1, margin: 18, marginRight: -28 + Math.floor((SCREEN_WIDTH - 374) / 2.5) },
  logo: { width: 200, height: 12 },
});
