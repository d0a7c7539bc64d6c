import type { ComponentType } from 'react';
import {
  type AccessibilityProps,
  TouchableHighlight,
  type TouchableHighlightProps,
  TouchableOpacity,
  type TouchableOpacityProps,
  TouchableWithoutFeedback,
  type TouchableWithoutFeedbackProps,
} from 'react-native';

/** `href` never reaches the touchable: whoever passes `onPress` does the navigating. */
function asLink<Props extends AccessibilityProps>(Touchable: ComponentType<Props>) {
  return function TouchableLink(props: Props & { href?: string }) {
    return <Touchable accessibilityRole="link" {...props} href={undefined} />;
  };
}

export const TouchableOpacityLink = asLink<TouchableOpacityProps>(TouchableOpacity);
export const TouchableHighlightLink = asLink<TouchableHighlightProps>(TouchableHighlight);
export const TouchableWithoutFeedbackLink = asLink<TouchableWithoutFeedbackProps>(TouchableWithoutFeedback);
