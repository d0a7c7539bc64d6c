import { memo } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { PaymentMethods } from '@/commerce/payments/types';
import { TextInputError } from '@/components/FormTextInput/TextInputError';
import { ApplePayErrorSheet } from '@/features/payment/applePay/ApplePayErrorSheet';
import { useApplePay } from '@/features/payment/applePay/useApplePay';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { Notification } from '@/foundation/toast/Notification';
import { useWhenInView } from '@/platform/navigation/useWhenInView';
import { catchUpWithBasket } from '@/state/cart/changeBasket';
import { removeGiftCards } from '@/state/cart/giftCards';
import { editText, explainGap, saveMessages } from '@/state/cart/giftTexts';
import { noteBagIsSeen } from '@/state/cart/noteBagIsSeen';
import { useAppSelector, useAppStore } from '@/state/hooks';
import {
  getCanCheckOut,
  getCartError,
  getEditedText,
  getGiftCards,
  getIsBagUnchecked,
} from '@/state/selectors/cart';
import { EstimatedTotal } from './EstimatedTotal';
import { NestingButtons } from './NestingButtons';
import { PaymentChoice } from './PaymentChoice';
import { useCheckoutChoices } from './useCheckoutChoices';
import { type PaymentSheet, usePaymentSheet } from './usePaymentSheet';

interface CheckoutButtonsProps {
  /** In the order in which the sheet lists them. */
  buttons: PaymentMethods[];
  onLayoutContainer?: (event: LayoutChangeEvent) => void;
}

/**
 * Beside a gift card the bag can offer neither PayPal nor Apple Pay. So whoever begins to pay here takes off one that is left of
 * another checkout. Until then that may be under way: on the website, on another device, or in another tab, which puts it back.
 */
function useWaysBesideGiftCards({ isVisible }: PaymentSheet) {
  const { dispatch, getState } = useAppStore();
  const hasNone = () => getGiftCards(getState()).length === 0;
  const tell = () => Notification.showToast(string(keys.giftCardCheckout.enterAgain));

  useWhenInView(
    useAppSelector((state) => isVisible && getGiftCards(state).length > 0),
    () => removeGiftCards(dispatch, tell, hasNone).catch(logError),
  );
}

/** The bar over the bottom of the bag. */
export const CheckoutButtons = memo(function CheckoutButtons({
  buttons,
  onLayoutContainer,
}: CheckoutButtonsProps) {
  const store = useAppStore();
  const { dispatch, getState } = store;
  const canBuy = useAppSelector(getCanCheckOut);
  const error = useAppSelector(getCartError);
  const isHeldBack = useAppSelector(getIsBagUnchecked) || Boolean(error);
  const sheet = usePaymentSheet();
  const choices = useCheckoutChoices(sheet);
  useWaysBesideGiftCards(sheet);
  // Held here, not in the sheet: a failure is told after the sheet has closed.
  const applePay = useApplePay({
    toggleModal: sheet.dismissModal,
    runAlone: (flow) => choices.leaveBag(PaymentMethods.ApplePay, flow),
  });

  // On a phone, the press leaves the cursor in a text that is being typed.
  function openSheet() {
    // A text that is being typed is saved as it is left.
    if (!getEditedText(getState())) void saveMessages(store);
    editText(dispatch, undefined);
    noteBagIsSeen(dispatch);
    if (getCartError(getState())) return;
    const gap = explainGap(getState());
    if (gap) sheet.showError(gap);
    else sheet.openModal();
    // The sheet shows what the bag costs by now, and every way to pay waits for that.
    void catchUpWithBasket(dispatch);
  }

  if (!canBuy) return null;

  return (
    <View style={styles.bar} onLayout={onLayoutContainer}>
      <EstimatedTotal />
      {!!error && <TextInputError errorsMessage={error} errorContainerStyle={styles.error} />}
      <NestingButtons sheet={sheet} disabled={isHeldBack} onPress={openSheet}>
        {buttons
          .filter((paymentType) => paymentType !== PaymentMethods.Empty)
          .map((paymentType) => (
            <PaymentChoice
              key={paymentType}
              paymentType={paymentType}
              choices={choices}
              applePay={applePay}
              sheet={sheet}
              isHeldBack={isHeldBack}
            />
          ))}
      </NestingButtons>
      <ApplePayErrorSheet applePay={applePay} />
    </View>
  );
});

const styles = StyleSheet.create({
  error: { marginTop: 0, marginBottom: 10 },
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingTop: 14,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: palette.dividerPrimary,
    backgroundColor: palette.systemBackgroundPrimary,
  },
});
