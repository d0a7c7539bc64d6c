/*
 * Shows a row of tabs with the content of the selected one below. The selected index lives here: a
 * press stores it, then reports it, and the next render swaps in `activeTab` and the new content.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

interface Tab {
  tab: ReactNode;
  /** Shown in place of `tab` while selected. */
  activeTab: ReactNode;
  /**
   * Called during render for the selected tab alone, so the content of the others is not mounted.
   */
  renderContent: () => ReactNode;
}

interface TabbedContainerProps {
  tabs: readonly Tab[];
  /**
   * Read on the first render; changing it later does not switch tabs. An index without a tab
   * selects nothing and shows no content.
   */
  initialIndex?: number;
  onTabSwitch?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  tabContainerStyle?: StyleProp<ViewStyle>;
  tabTouchableStyle?: StyleProp<ViewStyle>;
}

export function TabbedContainer({ tabs, initialIndex = 0, ...props }: TabbedContainerProps) {
  const [selectedIndex, setSelectedIndex] = useState(initialIndex);

  // Runs for the tab already selected too, so the owner may receive the same index twice in a row.
  const select = (index: number) => {
    setSelectedIndex(index);
    props.onTabSwitch?.(index);
  };

  return (
    <View style={props.style}>
      <View role="tablist" style={[styles.row, props.tabContainerStyle]}>
        {tabs.map(({ tab, activeTab }, index) => {
          const key = `tab-${index}`;
          return (
            <TouchableOpacity
              key={key}
              accessibilityRole="tab"
              aria-selected={index === selectedIndex}
              onPress={() => select(index)}
              style={[styles.tab, props.tabTouchableStyle]}
            >
              {index === selectedIndex ? activeTab : tab}
            </TouchableOpacity>
          );
        })}
      </View>
      {tabs[selectedIndex]?.renderContent()}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  tab: { flex: 1 },
});
