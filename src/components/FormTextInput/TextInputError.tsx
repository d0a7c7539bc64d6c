/*
 * Draws an error as an icon beside an alert text. It doesn't decide whether there is an error:
 * without a message the icon is still drawn, so the caller mounts it only when needed.
 */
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
import { AlertText } from '@/foundation/theme/AlertText';
import { fontText } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';

export interface ErrorLineOptions {
  errorsMessage?: string;
  errorIcon?: ImageSourcePropType;
  errorIconStyle?: StyleProp<ImageStyle>;
  errorMessageStyle?: StyleProp<TextStyle>;
}

export interface TextInputErrorProps extends ErrorLineOptions {
  /**
   * Set on the text and not on the row, so that a field's `aria-describedby` leads to the message
   * itself.
   */
  id?: string;
  /**
   * Applied after the row's own style, so it can undo the top margin of 6, as `ErrorLine` does.
   */
  errorContainerStyle?: StyleProp<ViewStyle>;
}

/** The error line of a field or a form. Screen readers say it when it appears or changes. */
export function TextInputError({
  id,
  errorsMessage,
  errorIcon = assetsImages.warning,
  ...props
}: TextInputErrorProps) {
  return (
    <View style={[styles.row, props.errorContainerStyle]}>
      <Image source={errorIcon} resizeMode="contain" style={[styles.icon, props.errorIconStyle]} />
      <AlertText id={id} style={[styles.message, props.errorMessageStyle]}>
        {errorsMessage}
      </AlertText>
    </View>
  );
}

/**
 * The icon's 12 points with 1.5 above are centred in the first text line of 15. Aligned to the
 * start, it stays there when the message wraps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 6, marginTop: 6 },
  icon: { width: 13, height: 12, marginTop: 1.5 },
  message: {
    flexShrink: 1,
    fontFamily: fontText,
    fontSize: textSize.label,
    lineHeight: 15,
    color: palette.textError,
  },
});
