/*
 * Shows an icon with an alert text, which can go away by itself. `ErrorMessage` decides whether
 * the line is mounted, and `ErrorLine` remembers whether its time is over. Since that memory lives
 * in the inner component, hiding the message and showing it again starts afresh.
 */
import { useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { MESSAGE_SHOWING_TIME } from '@/foundation/constants/timing';
import { useAutoClose } from '@/foundation/hooks/useAutoClose';
import { keys, string } from '@/foundation/i18n/i18n';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';

interface ErrorLineProps {
  /** The line goes away by itself after a few seconds. */
  useAutoCloseMode?: boolean;
  /**
   * Null and undefined give way to the common error text, but an empty string is kept and draws
   * the icon alone.
   */
  message?: string;
  icon?: ImageSourcePropType;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  messageStyle?: StyleProp<TextStyle>;
}

function ErrorLine({
  useAutoCloseMode,
  message,
  icon,
  containerStyle,
  iconStyle,
  messageStyle,
}: ErrorLineProps) {
  // Nothing sets this back to false, so a new `message` doesn't bring an expired line back. The
  // owner has to turn `isVisible` off and on again, or change the key.
  const [hasExpired, setHasExpired] = useState(false);

  useAutoClose(Boolean(useAutoCloseMode), () => setHasExpired(true), MESSAGE_SHOWING_TIME);

  if (hasExpired) return null;
  return (
    <View style={[styles.row, containerStyle]}>
      <Image source={icon ?? assetsImages.warning} resizeMode="contain" style={[styles.icon, iconStyle]} />
      <AlertText style={[styles.message, messageStyle]}>{message ?? string(keys.errors.common)}</AlertText>
    </View>
  );
}

/**
 * The owner isn't told when the line expires: its `isVisible` can still be true while nothing is
 * drawn.
 */
export function ErrorMessage({ isVisible, ...line }: ErrorLineProps & { isVisible?: boolean }) {
  return isVisible ? <ErrorLine {...line} /> : null;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 13, height: 12 },
  message: fontStyle('small', { flexShrink: 1, color: palette.textError }),
});
