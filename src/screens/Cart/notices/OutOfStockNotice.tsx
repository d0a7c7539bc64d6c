import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { getUnAvailableItems } from '@/commerce/cart/lines';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { heightPercentage } from '@/foundation/theme/percentages';
import { Notification } from '@/foundation/toast/Notification';
import { useIsVisible } from '@/platform/navigation/hooks';
import { showRemovedItem } from '@/state/cart/notices';
import { removeUnAvailableItems } from '@/state/cart/removeUnAvailableItems';
import { useAppDispatch, useAppSelector, useAppStore } from '@/state/hooks';
import { getCartItems, getRemovedItems } from '@/state/selectors/cart';

function useUnavailableLineRemoval(componentId: string) {
  const isVisible = useIsVisible(componentId);
  const { dispatch, getState } = useAppStore();
  // As a text: a failed removal leads to a read that brings the same lines back, and trying again would never end.
  const soldOut = useAppSelector((state) =>
    getUnAvailableItems(getCartItems(state))
      .map(({ itemId }) => itemId)
      .join(),
  );

  useEffect(() => {
    // Under the checkout, a removal would change the order that the shopper is paying for.
    if (isVisible && soldOut) void removeUnAvailableItems(dispatch, getCartItems(getState()));
  }, [dispatch, getState, isVisible, soldOut]);
}

/** Takes sold-out lines out of the bag, and says so for a few seconds: for one product at each change of the bag. */
export function OutOfStockNotice({ componentId }: { componentId: string }) {
  useUnavailableLineRemoval(componentId);
  const dispatch = useAppDispatch();
  const lines = useAppSelector(getCartItems);
  const { showMessage, items } = useAppSelector(getRemovedItems);
  const [isShown, setIsShown] = useTimedFlag();

  const announceNext = useEffectEvent(() => {
    showRemovedItem(dispatch, items.slice(1));
    setIsShown(true);
  });

  useEffect(() => {
    if (lines && showMessage) announceNext();
  }, [lines, showMessage]);

  return isShown ? (
    <Notification containerStyle={styles.banner} textStyle={styles.text}>
      {string(keys.cart.outOfStockItems)}
    </Notification>
  ) : null;
}

const styles = StyleSheet.create({
  banner: {
    minHeight: heightPercentage('15%'),
    paddingTop: 20,
    backgroundColor: palette.systemBackgroundHover,
  },
  text: fontStyle('base', { lineHeight: 20, textAlign: 'center' }),
});
