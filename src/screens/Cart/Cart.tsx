/*
 * Draws the bag screen: the notices, the item list and the payment bar, with a spinner over them
 * while payments load and a sheet for a failure. The flags from useBagLoading decide which of
 * these parts are mounted or visible. The measured height of the payment bar goes through state
 * into the footer margin of the list, so the two siblings stay in step without knowing each other.
 */
import { useCallback, useDeferredValue, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { ContactUsErrorSheet } from '@/components/ContactUsErrorSheet/ContactUsErrorSheet';
import { LoopingSpinner } from '@/components/Loading/LoopingSpinner';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { palette } from '@/foundation/theme/palette';
import type { ScreenProps } from '@/framework/router/types';
import { useAppSelector } from '@/state/hooks';
import { getIsGuest } from '@/state/selectors/account';
import { getHasNotOrderableLines } from '@/state/selectors/cart';
import { getPaymentButtons } from './getPaymentButtons';
import { CartItemList } from './list/CartItemList';
import { BagNotices } from './notices/BagNotices';
import { CheckoutNotification } from './notices/CheckoutNotification';
import { CheckoutButtons } from './payment/CheckoutButtons';
import { useBagAnalytics } from './useBagAnalytics';
import { useBagLoading } from './useBagLoading';

/**
 * Kept outside the component so that each render hands ScreenWrapper the same object.
 */
const HEADER = { isCartScreen: true, showBottomBorder: true, hideRightActions: true };
const MARGIN_WITHOUT_BAR = 25;

export function Cart({ componentId }: ScreenProps) {
  const bag = useBagLoading(componentId);
  const hasNotOrderableLines = useAppSelector(getHasNotOrderableLines);
  // The selector builds a new array whenever it recalculates. With shallowEqual the places are
  // compared one by one, so equal buttons cause no new render.
  const buttons = useAppSelector(getPaymentButtons, shallowEqual);
  const showsSignIn = useAppSelector(getIsGuest);
  // Stays 0 until the bar reports its first layout, so the list starts without room for it.
  const [barHeight, setBarHeight] = useState(0);
  const measureBar = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setBarHeight(nativeEvent.layout.height),
    [],
  );
  useBagAnalytics(componentId);
  // The spinner covers the bag at first, so the requests leave before what is under it is drawn.
  const drawsBag = useDeferredValue(true, false) || !bag.arePaymentsLoading;

  // With a bar 80 high the footer margin is 80, or 80 + 25 = 105 when the bag has lines that
  // cannot be ordered. The notices wait for the payments, while the list and the bar need only the
  // deferred render.
  return (
    <View testID="bag" aria-busy={bag.isBusy || bag.arePaymentsLoading} style={styles.screen}>
      <ScreenWrapper componentId={componentId} skipLoader scroll={false} headerComponentProps={HEADER}>
        {!bag.arePaymentsLoading && <BagNotices />}
        {drawsBag && (
          <CartItemList
            showsSignIn={showsSignIn}
            isFailureTold={bag.isFailureTold}
            footerMargin={barHeight + (hasNotOrderableLines ? MARGIN_WITHOUT_BAR : 0)}
          />
        )}
        {drawsBag && <CheckoutButtons buttons={buttons} onLayoutContainer={measureBar} />}
        <CheckoutNotification />
      </ScreenWrapper>
      {bag.arePaymentsLoading && <LoopingSpinner style={styles.spinner} />}
      <ContactUsErrorSheet isVisible={bag.hasFailed} onClose={bag.dismissFailure} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  spinner: { position: 'absolute', inset: 0, backgroundColor: palette.systemBackgroundPrimary },
});
