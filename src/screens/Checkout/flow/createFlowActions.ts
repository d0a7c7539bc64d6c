/*
 * Builds the actions that write checkout steps to the basket and move the flow on. An action
 * typically reopens or closes a step through `update`, awaits its writes in order, and raises the
 * reached step only after the required ones succeed. Required writes reject to the caller, while
 * side tasks such as saving to the account are merely reported or recorded.
 */
import {
  saveAndContinueDeliveryAnalyticsEvent,
  saveAndContinueShippingAnalyticsEvent,
} from '@/analytics/events/checkout';
import { checkIsVGCAndDonationOnlyCart } from '@/commerce/cart/lines';
import { DeliveryOption } from '@/commerce/records/store';
import { getToken } from '@/commerce/storage/credentials';
import { isGuestWithToken } from '@/commerce/tokens/tokenState';
import { COUNTRY_CODE } from '@/foundation/constants/regions';
import { ExplainedError } from '@/foundation/errors/ExplainedError';
import { logError } from '@/foundation/errors/logError';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { keys, string } from '@/foundation/i18n/i18n';
import type { TranslationKey } from '@/foundation/i18n/types';
import { recordFailure } from '@/platform/failures/recordFailure';
import {
  type CheckoutAddressValues,
  CheckoutSteps,
  type SaveAddress,
  type SaveDelivery,
} from '@/screens/Checkout/types';
import { saveCustomerAddress } from '@/state/account/addresses';
import { fetchSavedPayments } from '@/state/account/savedPayments';
import {
  addShippingMethod,
  confirmShippingAddress,
  prepareIntangibles,
  setCustomerInfo,
  updateShippingAddress,
} from '@/state/cart/shipping';
import type { useAppStore } from '@/state/hooks';
import { getCustomerId, getEmail } from '@/state/selectors/account';
import { getCartId, getCartItems } from '@/state/selectors/cart';
import type { FlowState } from './flowState';

/** What the steps can ask of the flow. Each reads the store when it is called, so none goes stale. */
export function createFlowActions(
  { dispatch, getState }: ReturnType<typeof useAppStore>,
  update: (change: (flow: FlowState) => Partial<FlowState>) => void,
) {
  /** What depends on the first step has to be chosen again, whether the save succeeds or not. */
  const beginFirstStep = () =>
    update(({ reachedStep }) => ({
      reachedStep: Math.min(reachedStep, CheckoutSteps.second),
      editedStep: CheckoutSteps.first,
      expressPayment: undefined,
    }));

  // Runs last in both first-step saves, so a rejected write before it leaves that step open for
  // editing.
  const endFirstStep = () => update(() => ({ reachedStep: CheckoutSteps.second, editedStep: undefined }));

  const saveShippingAddress = ({ id: _id, title: _title, email, ...address }: CheckoutAddressValues) =>
    updateShippingAddress(dispatch, {
      shipmentId: DeliveryOption.Home,
      useAsBilling: true,
      address: { ...address, emailAddress: email, countryCode: COUNTRY_CODE },
    });

  // Does not reject when the confirmation fails: the failure is recorded and the flow goes back to
  // the first step. Both outcomes clear the presetting flag, which would otherwise stay on.
  async function resendShippingAddress() {
    try {
      await confirmShippingAddress(dispatch);
      update(() => ({ shippingAddressPresetting: false }));
    } catch (error) {
      recordFailure(error);
      update(() => ({ shippingAddressPresetting: false, reachedStep: CheckoutSteps.first }));
    }
  }

  const handleSaveAddress: SaveAddress = async (address, saveToAccount = false, showErrorSheet = true) => {
    // Makes a rejection handler that logs the cause, sets whether the error sheet shows, and
    // throws a translated error in its place. The throw is what stops the rest of the save.
    const orTell =
      (failure: TranslationKey, showsErrorSheet = true) =>
      (cause: unknown) => {
        logError(cause);
        update(() => ({ showsErrorSheet }));
        throw new ExplainedError(string(failure), { cause });
      };

    beginFirstStep();
    // `showErrorSheet` governs this write only. A failure of the customer info below uses the
    // default and shows the sheet even if the caller passed false.
    const { id, items } = await saveShippingAddress(address).catch(
      orTell(keys.errors.saveAddress, showErrorSheet),
    );
    const { city, stateCode, postalCode, email } = address;
    // Sent as soon as the address is written, so it goes out even if the next write fails.
    saveAndContinueShippingAnalyticsEvent(id, city, stateCode, postalCode, items, getCustomerId(getState()));
    // `||` lets an empty e-mail fall back to the account's as well as a missing one.
    await setCustomerInfo(dispatch, { email: email || getEmail(getState()) }).catch(
      orTell(keys.errors.addressVerify),
    );
    // The order does not depend on the address book, so this failure is reported and the step
    // still ends.
    if (saveToAccount)
      await saveCustomerAddress(dispatch, address).catch((cause) =>
        reportFailure(new ExplainedError(string(keys.errors.saveToAccount), { cause })),
      );
    endFirstStep();
  };

  async function handleSetCustomerInfo(email: string) {
    beginFirstStep();
    const isIntangible = checkIsVGCAndDonationOnlyCart(getCartItems(getState()));
    // Both functions take the same arguments, so only the choice between them depends on the bag.
    // A failure goes to the caller before the step can end.
    await (isIntangible ? prepareIntangibles : setCustomerInfo)(dispatch, { email });
    endFirstStep();
  }

  const handleSaveDelivery: SaveDelivery = async ({ me, bopis }, receiveMessages) => {
    const cartId = getCartId(getState());
    const token = await getToken();
    const isGuest = isGuestWithToken(token);

    // A selection with pick-up alone has no home method to write. When there is one, the edit
    // closes whether the write succeeds or not, but a failure still rejects and skips everything
    // below.
    if (me)
      await addShippingMethod(dispatch, cartId, DeliveryOption.Home, me.id, {
        smsOptIn: receiveMessages,
      }).finally(() => closeEdit(CheckoutSteps.second));
    saveAndContinueDeliveryAnalyticsEvent(
      cartId,
      getCartItems(getState()),
      me?.id,
      me?.name,
      bopis?.id,
      bopis?.name,
      // A guest's token names a customer too.
      isGuest ? undefined : token?.token.customer_id,
    );
    // Awaited, so the saved payments have been asked for before the third step opens. A failure is
    // only recorded, because it should not hold up the order.
    if (!isGuest) await fetchSavedPayments(dispatch).catch(recordFailure);
    update(() => ({
      reachedStep: CheckoutSteps.third,
      expressPayment: undefined,
      savedMethod: me,
      receivesMessages: receiveMessages,
    }));
  };

  // Goes back to the first step, since what was reached as a guest has to be passed again with the
  // account.
  function handleSuccessSignIn() {
    update(() => ({
      reachedStep: CheckoutSteps.first,
      editedStep: undefined,
      expressPayment: undefined,
      signedInHere: true,
    }));
  }

  // Closes only the step it is given. If the first step is being edited, closing the second
  // changes nothing, so a late `finally` cannot shut another step's form.
  const closeEdit = (step: CheckoutSteps) =>
    update(({ editedStep }) => (editedStep === step ? { editedStep: undefined } : {}));

  // One function serves both express payments, because the state has a single slot for them.
  const dismissExpress = () => update(() => ({ expressPayment: undefined }));

  return {
    resendShippingAddress,
    handleSaveAddress,
    handleSetCustomerInfo,
    handleSaveDelivery,
    handleSuccessSignIn,
    openEdit: (step: CheckoutSteps) => update(() => ({ editedStep: step })),
    closeEdit,
    dismissExpressPayPal: dismissExpress,
    dismissExpressKlarna: dismissExpress,
    closeErrorSheet: () => update(() => ({ showsErrorSheet: false })),
  };
}
