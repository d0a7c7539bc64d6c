/*
 * Joins the amount, the card form, the chosen tab and the add to the bag into one state for the
 * page. A press on the button checks the amount first and then submits the form, which hands its
 * fields to handleSubmit; that adds the product and opens the bag. Refused amounts and failed adds
 * both end in refuse, which brings the shopper back to the amounts.
 */
import { useState } from 'react';
import type { PDPComponentProps } from '@/features/product/ProductPage/types';
import { toCart } from '@/foundation/destinations/checkout';
import { explainFailure } from '@/foundation/errors/explainFailure';
import { keys, string } from '@/foundation/i18n/i18n';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { recordFailure } from '@/platform/failures/recordFailure';
import { keyboard } from '@/platform/keyboard/keyboard';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getProductContentSelector } from '@/state/selectors/product';
import { type AmountContext, addAmountProductToCart } from './addAmountProductToCart';
import { type AmountKind, type GiftCartEnum, getAmounts, getTopImage } from './amountRules';
import { useAmountChoice } from './useAmountChoice';
import { type GiftCardFields, useGiftCardForm } from './useGiftCardForm';

type Page = AmountContext & Pick<PDPComponentProps, 'isVirtualGiftCard' | 'preselectedPDPAmount'>;

/** What the shopper chooses on the page of a gift card or a donation, and its way to the bag. */
export function useAmountPage(page: Page, scrollToAmount: () => void) {
  const store = useAppStore();
  const navigator = useNavigator();
  const hasLeft = useHasLeft();
  const giftCards = useAppSelector((state) => getProductContentSelector(state).giftCards);
  // Only the first render reads this prop; afterwards the tabs decide.
  const [tab, setTab] = useState<GiftCartEnum>(page.isVirtualGiftCard ? 'virtual' : 'traditional');
  const [pageError, setPageError] = useState<string>();
  const [isAddingToCart, setIsAddingToCart] = useState(false);

  // The donation flag of the product outranks the tab, which is still kept but then has no effect.
  const kind: AmountKind = page.originalProduct.c_isDonationProduct ? 'donation' : tab;
  // The amount outlives a change of tab, while the list follows the new kind. If 50 was picked and
  // the other card does not offer it, 50 moves to the field as a typed amount.
  const choice = useAmountChoice(getAmounts(kind, giftCards), page.preselectedPDPAmount, () =>
    setPageError(undefined),
  );
  // A donation shows neither the message nor the recipient, so no field rules apply and the form
  // has nothing to hold back.
  const gift = useGiftCardForm(kind === 'virtual', handleSubmit);

  // Without a message the page error is cleared, since the amount field then carries its own.
  function refuse(message?: string) {
    setPageError(message);
    // The amounts alone fill the room above it.
    keyboard.dismiss();
    scrollToAmount();
  }

  async function handleSubmit(fields: GiftCardFields) {
    setPageError(undefined);
    setIsAddingToCart(true);
    keyboard.dismiss();
    try {
      await addAmountProductToCart(store, page, { ...fields, kind, amount: choice.amount });
      // The add may outlast the visit. If the shopper has left meanwhile, the bag is not opened
      // over another screen.
      if (!hasLeft()) void navigator.open(...toCart());
    } catch (error) {
      recordFailure(error);
      // A chosen amount has a formatted label; a typed one is shown as it was entered.
      const price = choice.chosen?.label ?? choice.typed;
      const ofCard = kind === 'donation' ? undefined : string(keys.errors.amountNotAvailable, { price });
      refuse(explainFailure(error, ofCard));
    } finally {
      // Runs after success and failure alike, so the button does not stay busy.
      setIsAddingToCart(false);
    }
  }

  async function handleAddToBagPress() {
    // The empty case must come first, because handleAddDonation accepts an empty amount. A typed
    // '12' passes this test, fails the next and is explained at the field.
    if (!choice.amount)
      refuse(string(kind === 'donation' ? keys.errors.amountDonationError : keys.errors.amountGCError));
    else if (!choice.handleAddDonation()) refuse();
    else await gift.form.submitForm();
  }

  return {
    kind,
    image: getTopImage(kind, page.originalProduct, giftCards),
    choice,
    gift,
    pageError,
    isAddingToCart,
    handleSelectTab(next: GiftCartEnum) {
      setTab(next);
      setPageError(undefined);
    },
    handleAddToBagPress,
  };
}
