import { memo } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { reportTouch } from '@/analytics/monitoring/reporters';
import { palette } from '@/foundation/theme/palette';
import { checkedState } from '@/platform/utils/checkedState';
import { pressedState } from '@/platform/utils/pressedState';
import { CTAButtonContent, type CTAButtonContentProps } from './CTAButtonContent';
import { brandStyles, setTypeStyle } from './ctaButtonStyles';
import { Loader, type LoaderProps } from './Loader';
import { CTAButtonTypes } from './types';
import { type CTAPressOptions, useCTAPress } from './useCTAPress';

export interface CTAButtonProps extends CTAButtonContentProps, CTAPressOptions, LoaderProps {
  /** Shows the spinner while the handler runs. */
  enableLoading?: boolean;
  /** Dims the button while it is `disabled`. */
  activeDisabledStyles?: boolean;
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  /** What the button is about, where several are called the same. */
  accessibilityHint?: string;
  /** Makes it a control that is on or off. */
  isChecked?: boolean;
  /** Makes it one of several buttons, of which the chosen one stays down. */
  isDown?: boolean;
  /** The name under which the performance monitor records a press. */
  dtActionName?: string;
  dtActionIgnore?: boolean;
  testID?: string;
}

const isDark = (type = CTAButtonTypes.primary) =>
  type === CTAButtonTypes.primary || type === CTAButtonTypes.empty;

export const CTAButton = memo(function CTAButton(props: CTAButtonProps) {
  const { type, disabled = false, loading = false, activeOpacity = 0.7, dtActionName } = props;
  const { isBusy, press } = useCTAPress(props);
  const showsSpinner = loading || (isBusy && props.enableLoading);

  const handlePress = () => {
    if (dtActionName && !props.dtActionIgnore) reportTouch(dtActionName);
    press();
  };

  return (
    <Pressable
      {...checkedState(props.isChecked)}
      {...(props.isDown !== undefined && pressedState(props.isDown))}
      aria-label={props.accessibilityLabel ?? props.text}
      accessibilityHint={props.accessibilityHint}
      aria-busy={isBusy || loading}
      testID={props.testID}
      disabled={disabled || loading || isBusy}
      onPress={handlePress}
      style={({ pressed }) => [
        brandStyles.wrap,
        setTypeStyle(type),
        disabled && props.activeDisabledStyles && brandStyles.wrapDisabled,
        brandStyles.ctaButton,
        props.style,
        pressed && { opacity: activeOpacity },
      ]}
    >
      {showsSpinner ? (
        <Loader
          typeSpinner={props.typeSpinner}
          customIconSpinner={props.customIconSpinner}
          activityIndicatorColor={
            props.activityIndicatorColor ?? (isDark(type) ? undefined : palette.textPrimary)
          }
        />
      ) : (
        <CTAButtonContent {...props} />
      )}
    </Pressable>
  );
});
