/*
 * Draws the bar of tab buttons and, below it, the component of the active tab. It holds no state:
 * the caller gives the tabs and the active id, and a press only reports the id back through
 * onChangeTab. The remaining props are handed on unchanged to the active tab's component.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { AccountTabId } from '@/foundation/navigation/AccountTabId';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { pressedState } from '@/platform/utils/pressedState';
import type { AccountTab, AccountTabProps } from '@/screens/Account/tabs/types';

interface AccountTabsProps extends AccountTabProps {
  accountTabs: AccountTab[];
  /**
   * While undefined, no button is marked as active and no tab body is drawn.
   */
  activeTabId: AccountTabId | undefined;
}

export function AccountTabs({ accountTabs, activeTabId, ...tabProps }: AccountTabsProps) {
  // Only the active tab is mounted. Changing tabs unmounts the previous one, so state that must
  // outlive a change cannot be kept inside a tab component.
  const ActiveTab = accountTabs.find(({ id }) => id === activeTabId)?.component;

  // The active tab stays pressable and reports its id again, which the landing page uses to scroll
  // to the top.
  function renderTab({ id, title }: AccountTab) {
    const isActive = id === activeTabId;
    return (
      <Pressable
        key={id}
        {...pressedState(isActive)}
        role="button"
        onPress={() => tabProps.onChangeTab(id)}
        style={[styles.tab, isActive && styles.activeTab]}
      >
        <Text style={styles.title}>{title}</Text>
      </Pressable>
    );
  }

  return (
    <View style={styles.block}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.bar}
        contentContainerStyle={styles.tabs}
      >
        {accountTabs.map(renderTab)}
      </ScrollView>
      {ActiveTab && <ActiveTab {...tabProps} />}
    </View>
  );
}

/**
 * Each tab carries a 2 point transparent border, so activating one only changes a colour and moves
 * nothing. The bar may not grow, or it would take height from the tab body. Its content may, which
 * spreads the tabs evenly when they fit.
 */
const styles = StyleSheet.create({
  block: { flexGrow: 1, backgroundColor: palette.systemBackgroundPrimary },
  bar: {
    flexGrow: 0,
    flexShrink: 0,
    borderBottomWidth: 1,
    borderBottomColor: palette.separatorPrimary,
  },
  tabs: { minHeight: 49, flexGrow: 1, justifyContent: 'space-evenly', gap: 12, paddingHorizontal: 12 },
  tab: { justifyContent: 'center', paddingTop: 2, borderBottomWidth: 2, borderBottomColor: 'transparent' },
  activeTab: { borderBottomColor: palette.buttonPrimary },
  title: fontStyle('small', { fontSize: textSize.body, lineHeight: 18, letterSpacing: 0.25 }),
});
