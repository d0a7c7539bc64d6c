import { StyleSheet, View, type ViewProps } from 'react-native';

/** Left to the browser, which turns it beside the script. `Animated` would draw the page anew for each frame. */
const turning: object = {
  animationDuration: '1s',
  animationIterationCount: 'infinite',
  animationKeyframes: { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } },
  animationTimingFunction: 'linear',
};

export const Turning = (props: ViewProps) => <View {...props} style={[props.style, styles.turning]} />;

const styles = StyleSheet.create({ turning });
