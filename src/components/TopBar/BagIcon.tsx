import { Image, Pressable, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { cartCreationAnalyticsEvent } from '@/analytics/events/bag';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { getCart } from '@/state/selectors/cart';
import { CountBadge } from './CountBadge';

/** The bag button of a navigation top bar, with the number of items in the bag. */
export function BagIcon({ onPress }: { onPress?: () => void }) {
  const navigator = useNavigator();
  const count = useSelector(getCart)?.itemCount ?? 0;

  const openBag = () => {
    onPress?.();
    void navigator.open('/cart');
  };

  return (
    <Pressable
      role="button"
      aria-label={string(keys.accessibilityLabels.cart)}
      hitSlop={HIT_SLOP}
      onPress={openBag}
    >
      <Image source={assetsImages.bagHeaderIcon} resizeMode="contain" style={styles.icon} />
      <CountBadge count={count} />
    </Pressable>
  );
}

/** The same button on the category screens, where a press is reported. */
export function CategoryBagIcon() {
  return <BagIcon onPress={() => void cartCreationAnalyticsEvent()} />;
}

const styles = StyleSheet.create({
  icon: { width: 18, height: 17 },
});
