/*
 * Has the browser avoid a short last line, unless the caller's style overrides it.
 */
import { StyleSheet, Text, type TextProps } from 'react-native';

const pretty: object = { textWrap: 'pretty' };

export const FlowingText = (props: TextProps) => <Text {...props} style={[styles.text, props.style]} />;

const styles = StyleSheet.create({ text: pretty });
