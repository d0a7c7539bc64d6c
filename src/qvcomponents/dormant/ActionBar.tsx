/*
 * Clones each child element with a flex style, which splits the width left after the gaps: two
 * children in 315 with the default gap of 15 get 150 each. The child's own style comes second and
 * can override this, and the child has to apply its style prop for the layout to work.
 */
import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface ActionBarProps {
  children?: ReactNode;
  separatorWidth?: number;
  style?: StyleProp<ViewStyle>;
}

/** A row whose children share its width equally. */
export function ActionBar({ children, separatorWidth, style }: ActionBarProps) {
  return (
    <View style={[styles.bar, { columnGap: separatorWidth || 15 }, style]}>
      {Children.map(children, (child) =>
        isValidElement<{ style?: StyleProp<ViewStyle> }>(child)
          ? cloneElement(child, { style: [styles.cell, child.props.style] })
          : child,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  cell: { flex: 1 },
});
