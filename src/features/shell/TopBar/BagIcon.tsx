/*
 * Provides two bag buttons for navigation bars from one shared body, which draws the icon and
 * badge and opens the bag. The variants differ in their measurements and in what runs just before
 * the bag opens: nothing for one, an analytics event for the other.
 */
import { Image, type ImageStyle, Pressable, StyleSheet, type ViewStyle } from 'react-native';
import { cartCreationAnalyticsEvent } from '@/analytics/events/bag';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { isAndroid } from '@/foundation/utils/os';
import { useOpenBag } from '@/state/cart/useOpenBag';
import { useAppSelector } from '@/state/hooks';
import { getCartItemsCount } from '@/state/selectors/cart';
import { CountBadge } from './CountBadge';

/**
 * Makes up for a box of only 17 by 15: touches count over 10 + 17 + 17 = 44 by 15 + 15 + 15 = 45
 * points.
 */
const FINGER = { top: 15, bottom: 15, left: 10, right: 17 };

interface Look {
  box: ViewStyle;
  icon: ImageStyle;
  badge: ViewStyle;
}

function BarBagButton({ look, onPress }: { look: Look; onPress?: () => void }) {
  const openBag = useOpenBag();
  const count = useAppSelector(getCartItemsCount);

  // The caller's part runs first, but the opening does not wait for any work it has started.
  const press = () => {
    onPress?.();
    openBag();
  };

  return (
    <Pressable
      role="button"
      aria-label={string(keys.accessibilityLabels.cart)}
      accessibilityValue={{ text: String(count) }}
      hitSlop={FINGER}
      onPress={press}
      style={look.box}
    >
      <Image source={assetsImages.bagHeaderIcon} resizeMode="contain" style={look.icon} />
      <CountBadge count={count} style={look.badge} />
    </Pressable>
  );
}

/** The bag button of a navigation top bar, with the number of items in the bag. */
export function BagIcon() {
  return <BarBagButton look={standard} />;
}

/** The bag button of the category screens, where a press is reported. */
export function CategoryBagIcon() {
  return <BarBagButton look={category} onPress={() => void cartCreationAnalyticsEvent()} />;
}

/**
 * The Android box is wider, yet the badge keeps its place over the icon. Its left edge is at 30 -
 * 5 - 16 = 9 there and at 17 + 8 - 16 = 9 elsewhere, 16 being the badge's own width.
 */
const standard = StyleSheet.create({
  box: { width: isAndroid ? 30 : 17, height: 15 },
  icon: { width: 18, height: 17 },
  badge: { right: isAndroid ? 5 : -8 },
});

/**
 * The same sum holds here: 40 - 15 - 16 = 9 on Android. A change of the box's width needs the same
 * change in `right`.
 */
const category = StyleSheet.create({
  box: { width: isAndroid ? 40 : 17, height: 15, marginHorizontal: 5 },
  icon: { width: 17, height: 15 },
  badge: { right: isAndroid ? 15 : -8 },
});
