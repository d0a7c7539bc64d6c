import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';

interface SpinnerProps extends Pick<ActivityIndicatorProps, 'size' | 'style'> {
  color?: string;
  /** What a screen reader calls it. */
  label?: string;
}

/** The system's spinner. On phones it is silent by itself, and passes over an `aria-label`. */
export const Spinner = ({
  color = palette.textPrimary,
  label = string(keys.accessibilityLabels.loading),
  ...look
}: SpinnerProps) => <ActivityIndicator {...look} accessible accessibilityLabel={label} color={color} />;
