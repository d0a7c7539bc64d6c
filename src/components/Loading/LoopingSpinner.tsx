import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLoop } from '@/foundation/hooks/useLoop';
import { keys, string } from '@/foundation/i18n/i18n';
import { spinners } from '@/foundation/theme/animations/spinners';

const LOOP_MS = 2000;

export interface LoopingSpinnerProps {
  style?: StyleProp<ViewStyle>;
  spinnerStyle?: StyleProp<ViewStyle>;
}

/** The brand's loading animation, played for as long as it is shown. */
export function LoopingSpinner({ style, spinnerStyle }: LoopingSpinnerProps) {
  const progress = useLoop(LOOP_MS);

  return (
    <View
      accessible
      role="progressbar"
      aria-label={string(keys.accessibilityLabels.loading)}
      style={[styles.frame, style]}
    >
      <spinners.spinner progress={progress} style={spinnerStyle} />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignItems: 'center', justifyContent: 'center' } });
