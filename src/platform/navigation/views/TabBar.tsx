/*
 * Draws the row of tabs and passes each press on by index. The bar's own look comes from the top
 * screen of the selected tab, while a tab's icon, text and badge come from the first screen of its
 * stack. A pushed screen can therefore hide or recolour the bar without changing what the tabs
 * say.
 */
import { memo, useContext } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TAB_ROW_HEIGHT } from '@/platform/navigation/constants';
import { pressTab } from '@/platform/navigation/model/gestures';
import { useTree } from '@/platform/navigation/model/store';
import { topOf } from '@/platform/navigation/model/tree';
import type { BottomTabOptions } from '@/platform/navigation/types';
import { LimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { AppearanceContext } from './appearance';

const DEFAULT_ICON_SIZE = 32;

/** The box that the icon is fitted into: its given size less its insets, never higher than the row. */
function iconBox({
  iconWidth = DEFAULT_ICON_SIZE,
  iconHeight = TAB_ROW_HEIGHT,
  iconInsets,
}: BottomTabOptions) {
  // With the default width of 32 and insets of 4 at the left and right, the box is 24 wide. Insets
  // only shrink the box and do not shift it, so 8 at one side gives the same result.
  const { top = 0, right = 0, bottom = 0, left = 0 } = iconInsets ?? {};
  return { width: iconWidth - left - right, height: Math.min(iconHeight - top - bottom, TAB_ROW_HEIGHT) };
}

interface TabProps {
  options: BottomTabOptions;
  selected: boolean;
  showTitle: boolean;
  index: number;
}

const Tab = memo(function Tab({ options, selected, showTitle, index }: TabProps) {
  const { fontFamily, textColor, badgeTextColor } = useContext(AppearanceContext);
  const {
    text,
    accessibilityLabel = text,
    icon,
    selectedIcon = icon,
    badge,
    badgeColor = textColor,
  } = options;
  // An undefined tint leaves the image in its own colours, which is the case for each tab that is
  // not selected.
  const tintColor = selected && !options.disableSelectedIconTint ? options.selectedIconColor : undefined;
  const source = selected ? selectedIcon : icon;

  // The badge is read out after the label: "Inbox" with the badge "3" becomes "Inbox, 3". An empty
  // badge changes neither the label nor the drawing.
  return (
    <Pressable
      role="tab"
      aria-selected={selected}
      aria-label={badge ? `${accessibilityLabel}, ${badge}` : accessibilityLabel}
      onPress={() => pressTab(index)}
      style={styles.tab}
    >
      {source ? (
        <Image
          source={source}
          resizeMode="contain"
          tintColor={tintColor}
          fadeDuration={0}
          style={iconBox(options)}
        />
      ) : null}
      {showTitle ? (
        <LimitedText
          maxFontSizeMultiplier={maxGrowth.badge}
          style={[styles.small, { fontFamily, color: textColor }]}
        >
          {text}
        </LimitedText>
      ) : null}
      {badge ? (
        <View style={[styles.badge, { backgroundColor: badgeColor }]}>
          <LimitedText
            maxFontSizeMultiplier={maxGrowth.badge}
            style={[styles.small, { fontFamily, color: badgeTextColor }]}
          >
            {badge}
          </LimitedText>
        </View>
      ) : null}
    </Pressable>
  );
});

export function TabBar() {
  const appearance = useContext(AppearanceContext);
  const { bottom } = useSafeAreaInsets();
  const tabs = useTree((tree) => tree.tabs);
  const selectedTab = useTree((tree) => tree.selectedTab);
  // If the selected tab has no top screen or that screen sets no bottomTabs, the empty object
  // leaves the bar visible in the appearance's colours.
  const bar = topOf(tabs[selectedTab])?.options.bottomTabs ?? {};
  if (bar.visible === false) return null;

  // The bottom inset goes into both the height and the padding, so the tabs keep their row height:
  // an inset of 34 makes the bar 34 taller and leaves that strip empty below them.
  const look = {
    height: TAB_ROW_HEIGHT + bottom,
    paddingBottom: bottom,
    backgroundColor: bar.backgroundColor ?? appearance.backgroundColor,
    borderTopColor: appearance.separatorColor,
  };
  return (
    <View role="tablist" style={[styles.bar, look, bar.drawBehind && styles.floating]}>
      {tabs.map(({ key, children }, index) => (
        <Tab
          key={key}
          options={children[0]?.options.bottomTab ?? {}}
          selected={index === selectedTab}
          showTitle={bar.titleDisplayMode !== 'alwaysHide'}
          index={index}
        />
      ))}
    </View>
  );
}

/**
 * The floating style takes the bar out of the layout, so that the content can reach beneath it.
 * The badge starts at 56% of the tab's width, just right of the centre.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth },
  floating: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  small: { fontSize: 10, lineHeight: 16 },
  badge: {
    position: 'absolute',
    top: 4,
    left: '56%',
    minWidth: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    alignItems: 'center',
  },
});
