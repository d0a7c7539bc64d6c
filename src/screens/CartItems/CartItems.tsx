import { Pressable, StyleSheet, View } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { removeGiftWrapItems } from '@/commerce/cart/lines';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CartItem } from '@/features/bag/CartItem/CartItem';
import { getVirtualGiftCardImage } from '@/features/bag/CartItem/lineRules';
import { usePickUpNotes } from '@/features/bag/CartItem/usePickUpNotes';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { toProduct } from '@/foundation/destinations/product';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { setKeyExtractor } from '@/foundation/utils/lists';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { ScreenProps } from '@/framework/router/types';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { FlatList } from '@/platform/scroll/FlatList';
import { useAppSelector } from '@/state/hooks';
import { getCartItems } from '@/state/selectors/cart';

const keyExtractor = setKeyExtractor('itemId');
const Separator = () => <View style={styles.separator} />;

/** A plain list of the bag's lines. */
export function CartItems({ componentId }: ScreenProps) {
  const navigator = useNavigator();
  const closeScreen = useCloseScreen();
  const lines = removeGiftWrapItems(useAppSelector(getCartItems));
  const notesOf = usePickUpNotes(lines);
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'cart-items', 'cart');

  return (
    <ScreenWrapper componentId={componentId} hideCustomTopBar scroll={false}>
      <FlatList
        data={lines}
        keyExtractor={keyExtractor}
        ItemSeparatorComponent={Separator}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          // For keyboards and screen readers, the row's picture leads to the product.
          <Pressable
            accessible={false}
            tabIndex={-1}
            onPress={() => navigator.open(...toProduct(item.productId, { category: item.c_CategoryCode }))}
          >
            <CartItem item={item} VGCImageUrl={getVirtualGiftCardImage(lines)} {...notesOf(item)} />
          </Pressable>
        )}
      />
      <CTAButton text={string(keys.checkout.done)} handleOnPress={closeScreen} style={styles.done} />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: 20 },
  separator: { height: 1, marginVertical: 30, backgroundColor: palette.separatorPrimary },
  done: { margin: 20 },
});
