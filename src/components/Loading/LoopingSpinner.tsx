import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { spinners } from '@/foundation/theme/animations/spinners';

export interface LoopingSpinnerProps {
  style?: StyleProp<ViewStyle>;
  spinnerStyle?: StyleProp<ViewStyle>;
  /** Another one turns for it: it only tells screen readers. */
  isUnseen?: boolean;
}

/** The brand's loading animation, played for as long as it is shown. */
export const LoopingSpinner = ({ style, spinnerStyle, isUnseen }: LoopingSpinnerProps) => (
  <View
    accessible
    role="progressbar"
    aria-label={string(keys.accessibilityLabels.loading)}
    style={[styles.frame, style]}
  >
    {isUnseen ? null : <spinners.spinner style={spinnerStyle} />}
  </View>
);

const styles = StyleSheet.create({ frame: { alignItems: 'center', justifyContent: 'center' } });
