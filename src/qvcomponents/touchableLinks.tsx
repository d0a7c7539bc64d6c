import type { ComponentType } from 'react';
import { type AccessibilityProps, TouchableHighlight, type TouchableHighlightProps } from 'react-native';

/** `href` never reaches the touchable: whoever passes `onPress` does the navigating. */
export function asLink<Props extends AccessibilityProps>(Touchable: ComponentType<Props>) {
  return function TouchableLink(props: Props & { href?: string }) {
    return <Touchable accessibilityRole="link" {...props} href={undefined} />;
  };
}

export const TouchableHighlightLink = asLink<TouchableHighlightProps>(TouchableHighlight);
