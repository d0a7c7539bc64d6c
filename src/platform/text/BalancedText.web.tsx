/*
 * Leaves balancing the lines to the browser, through a style that the caller's can override.
 */
import { StyleSheet, Text, type TextProps } from 'react-native';

const balance: object = { textWrap: 'balance' };

export const BalancedText = (props: TextProps) => <Text {...props} style={[styles.text, props.style]} />;

const styles = StyleSheet.create({ text: balance });
