import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** The first few wrappers of an inbox let its background show. */
const LAST_CLEAR_INDEX = 2;

export function InboxWrapper({ animateIndex = 0, children }: PropsWithChildren<{ animateIndex?: number }>) {
  return <View style={animateIndex > LAST_CLEAR_INDEX && styles.white}>{children}</View>;
}

export const WhiteInboxWrapper = ({ children }: PropsWithChildren) => (
  <View style={styles.white}>{children}</View>
);

/** A group of blocks without a box of its own. */
export const Story = ({ children }: PropsWithChildren) => children;

const styles = StyleSheet.create({ white: { backgroundColor: '#fff' } });
