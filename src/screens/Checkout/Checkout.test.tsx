/*
 * Drives the checkout through the rendered app, with a sandbox shop answering its requests. The
 * helpers start a test at different depths: fillBag only prepares the bag and hands back
 * openCheckout, so that something can be changed or broken in between, while startCheckout and
 * reachPayment go on from there. A test then breaks a request, changes the shop behind the app's
 * back or moves the clock, and compares what the screen shows with what the basket in the shop
 * holds. Where a breakage is set up matters, since an earlier request could use it up.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { CTA_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import type { CheckoutRouteData } from '@/foundation/destinations/checkout';
import { Notification } from '@/foundation/toast/Notification';
import { sleep } from '@/foundation/utils/sleep';
import type { AppStore } from '@/framework/app/types';
import * as modals from '@/framework/modals/showModal';
import { Navigation } from '@/platform/navigation/Navigation';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { deleteSavedAddress } from '@/state/account/addresses';
import { logout } from '@/state/account/logout';
import { cartActions } from '@/state/cart/cartActions';
import { changeBasket } from '@/state/cart/changeBasket';
import { fetchCart } from '@/state/cart/fetchCart';
import { addShippingMethod } from '@/state/cart/shipping';
import { updateCartItem, updateCartItemShipment } from '@/state/cart/updateCartItem';
import { setReferenceGuestBasketUpdated } from '@/state/global/setters';
import { addPayment } from '@/testing/addPayment';
import { DAY, expireTokenIn, MINUTE, requestsTo } from '@/testing/commerce';
import { signInMember } from '@/testing/createTestStore';
import { leaveAndReturn, setAppState } from '@/testing/device';
import { bagSettles } from '@/testing/openBag';
import {
  type Bag,
  deliveryOption,
  fillBag,
  GUEST_EMAIL,
  paymentStep,
  placeOrder,
  press,
  reachPayment,
  startCheckout,
} from '@/testing/openCheckout';
import { applyGiftCard, fillCard } from '@/testing/paymentStep';
import { addressRefusal, answerProviderPage } from '@/testing/providerPages';
import { sandbox } from '@/testing/sandbox';
import { adobeHits, sentTo } from '@/testing/vendors';

const COMMON_ERROR = 'Something went wrong, please try again later';
const SAVE_ERROR = 'Could not save address. Please check your entries and try again.';
const SERVER_FAULT = { status: 500, body: {} };
/**
 * A successful answer with an empty list, unlike SERVER_FAULT: it sends the shopper back to the
 * bag, where a fault is explained on the page.
 */
const NO_METHODS = { status: 200, body: { applicable_shipping_methods: [] } };

const pickedUp = { variantId: samples.sale.variantId, storeId: sampleStores.stocked };

/**
 * Reads the shop's own basket at the time of the call, not the app's copy, so it shows what was
 * really saved.
 */
const basket = () => sandbox().shop.readBasket();
/**
 * Gives null when there is no such button, which lets the same helper serve checks for absence.
 */
const button = (name: string) => screen.queryByRole('button', { name });
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

describe('a basket that comes with an address', () => {
  it('has it sent again and goes on to delivery, reporting each step once', async () => {
    await reachPayment();

    // The basket had its address before the checkout opened, yet it is sent once more, now also as
    // the billing address.
    expect(requestsTo(/shipping_address.*use_as_billing=true/)).toHaveLength(1);
    expect(basket()).toMatchObject({ shippingMethodId: 'Standard', billingAddress: { city: 'New York' } });
    expect(adobeHits('Checkout Initiation')).toHaveLength(1);
    expect(adobeHits('Save & Continue Delivery')).toMatchObject([
      { data: { shipDeliveryId: 'Standard', userLoginState: 'guest' } },
    ]);
    expect(sentTo('appsFlyer', 'logEvent').map(([name]) => name)).toEqual(['af_initiated_checkout']);
  });

  it('gets the form, without a message, when the backend refuses it this time', async () => {
    // The breakage has to come after fillBag, which already gives the basket its address, and
    // before the checkout sends that address again.
    const { openCheckout } = await fillBag({ addressed: true });
    sandbox().breakRequest('shipping_address', addressRefusal);
    await openCheckout();

    expect(await screen.findByLabelText('Email')).toHaveDisplayValue(GUEST_EMAIL);
    // The shopper has not pressed anything yet, so the form appears without blaming their entries.
    expect(screen.queryByText(SAVE_ERROR)).not.toBeOnTheScreen();
  });
});

it('has a screen reader say which step is open, also when a finished one is changed', async () => {
  // Clears calls that an earlier test may have left on the spy, as they would end up in the list
  // compared below.
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  await reachPayment();
  await press('Edit shipping address');
  // The link works as a toggle: the first press opens the address step, the second closes it and
  // brings the payment step back, which is announced again.
  await press('Edit shipping address');

  const [address, delivery, payment] = ['1. Shipping Address', '2. Delivery Options', '3. Payment'];
  // Keeps only words that begin with a digit and a full stop, as the step titles do, so other
  // announcements do not disturb the order.
  const steps = say.mock.calls.map(([words]) => words).filter((words) => /^\d\./.test(words));
  expect(steps).toEqual([delivery, payment, address, payment]);
});

describe('a link past the bag', () => {
  it('waits for the bag, whose address need not be typed again', async () => {
    const { dispatch, openCheckout } = await fillBag({ addressed: true });
    // Makes the app's store record a failed load of the bag while the shop still holds the basket
    // with its address.
    act(() => void dispatch({ type: cartActions.get.fail, error: new Error('No answer') }));
    await openCheckout();

    expect(await deliveryOption('Standard')).toBeOnTheScreen();
  });

  it('checks out what the website has put into a bag that was empty', async () => {
    const { openCheckout } = await fillBag({ lines: [] });
    // Puts the product straight into the shop, so the app still takes the bag for empty when the
    // checkout opens and has to read it anew.
    sandbox().shop.putInBasket(basket()?.customerId ?? '', samples.polo.variantId);
    await openCheckout();

    expect(await screen.findByLabelText('Street Address')).toBeOnTheScreen();
  });

  it('leads to it when a product has sold out since it was read', async () => {
    const { navigator, openCheckout } = await fillBag({ lines: [samples.polo, samples.singleVariant] });
    // The product sells out only after fillBag has read it, so the app's copy is out of date when
    // the checkout opens.
    sandbox().shop.sellOut(samples.polo.variantId);
    await openCheckout();

    await waitFor(() => expect(navigator.location.pathname).toBe('/cart'));
    // The sold-out line is gone from the shop's basket, and the other product stays with its
    // quantity of 1.
    await waitFor(() => expect(basket()?.quantities).toEqual({ [samples.singleVariant.variantId]: 1 }));
  });
});

describe('an address that cannot be saved', () => {
  // Reaches the payment step, then changes the street while one request is refused. The pattern
  // decides how far the save gets: refusing the address itself leaves the old one in the basket,
  // while refusing the later customer request leaves the new one there. The breakage follows
  // reachPayment because that saves an address too.
  async function moveHouse(brokenRequest: RegExp) {
    await reachPayment();
    sandbox().breakRequest(brokenRequest, addressRefusal);
    await press('Edit shipping address');
    type('Street Address', '9 Elm St');
    await press('Save & Continue');
    await screen.findByText('An error has occurred.');
    await press('Close modal');
  }

  it('closes the payment step and asks for the delivery again', async () => {
    await moveHouse(/shipping_address/);

    expect(await screen.findByText(SAVE_ERROR)).toBeOnTheScreen();
    expect(await deliveryOption('Standard')).toBeOnTheScreen();
    expect(button('Place Order')).not.toBeOnTheScreen();

    // Closing the form brings up the address that the basket still holds, the old one. Opening it
    // again starts without the message.
    await press('Edit shipping address');
    expect(screen.getByText(/245 W 17th St/)).toBeOnTheScreen();
    await press('Edit shipping address');
    expect(screen.queryByText(SAVE_ERROR)).not.toBeOnTheScreen();
  });

  it('from the address book is told of beside it, until another is chosen', async () => {
    await startCheckout({ member: true });
    fireEvent.press(await screen.findByRole('radio', { name: /Portland/ }));
    // Set up after the address is chosen and before it is saved, so the refusal meets this save.
    sandbox().breakRequest('shipping_address', addressRefusal);
    await press('Save & Continue');
    expect(await screen.findByText(SAVE_ERROR)).toBeOnTheScreen();

    // The message belongs to the address that was refused, so choosing another one takes it away.
    fireEvent.press(screen.getByRole('radio', { name: /Boston/ }));
    expect(screen.queryByText(SAVE_ERROR)).not.toBeOnTheScreen();
  });

  it('from the address book is told of at once when it lacks a state', async () => {
    // Changes the member's record in the shop before the checkout opens, so that the address book
    // is loaded with an entry whose state is empty.
    const { addresses = [] } = sandbox().shop.members.get(shopSamples.member.id) ?? {};
    const portland = addresses.find(({ address }) => address.city === 'Portland');
    if (portland) portland.address = { ...portland.address, state_code: '' };
    await startCheckout({ member: true });
    fireEvent.press(await screen.findByRole('radio', { name: /Portland/ }));
    await press('Save & Continue');

    expect(await screen.findByText(SAVE_ERROR)).toBeOnTheScreen();
    // The basket got no address at all, so the entry was turned down before anything was stored.
    expect(basket()?.shippingAddress).toBeUndefined();
  });

  it('is the one on show all the same once the basket holds it', async () => {
    // Only the request ending in "/customer" is refused. By then the shop has taken the new
    // street, which is why the summary below shows 9 Elm St although the save as a whole failed.
    await moveHouse(/\/customer$/);

    expect(await screen.findByText("We're sorry, your address could not be verified.")).toBeOnTheScreen();
    expect(screen.getByLabelText('Street Address')).toHaveDisplayValue('9 Elm St');
    expect(button('Place Order')).not.toBeOnTheScreen();

    await press('Edit shipping address');
    expect(screen.getByText(/9 Elm St/)).toBeOnTheScreen();
  });
});

it('saves the address on a bag that the app has lost sight of', async () => {
  const { dispatch } = await startCheckout({ member: true });
  await screen.findByRole('radio', { checked: true });
  // The bag is lost only after the address book is on show, so the save itself has to cope without
  // the app's copy of it.
  act(() => void dispatch({ type: cartActions.get.fail, error: new Error('No answer') }));
  await press('Save & Continue');

  expect(await deliveryOption('Standard')).toBeOnTheScreen();
});

it('takes no address book that cannot be read for an empty one', async () => {
  // Fails without limit until mended, so that a repeated request cannot succeed by itself and hide
  // the message.
  const outage = sandbox().breakRequest(/GET .*\/addresses/, SERVER_FAULT, { times: Infinity });
  await startCheckout({ member: true });
  expect(await screen.findByText(COMMON_ERROR)).toBeOnTheScreen();
  // An empty address book would lead to the form for a first address. After a failed load, the
  // member gets the message and a button for adding one instead.
  expect(screen.queryByLabelText('Street Address')).not.toBeOnTheScreen();
  expect(button('Add New Address')).toBeOnTheScreen();

  outage.mend();
  // Coming back to the app is enough to have the address book read again; nothing is pressed.
  act(leaveAndReturn);
  expect(await screen.findByRole('radio', { name: /Portland/ })).toBeOnTheScreen();
});

it('offers the address in use again to a member who edits it, not the default one', async () => {
  await startCheckout({ member: true });
  // Portland is not the default address, so finding it checked later shows that the choice follows
  // the basket.
  fireEvent.press(await screen.findByRole('radio', { name: /Portland/ }));
  await press('Save & Continue');
  await deliveryOption('Standard');
  await press('Edit shipping address');
  expect(screen.getByRole('radio', { name: /^Shipping address/i, checked: true })).toHaveAccessibleName(
    /Portland/,
  );
});

it('sends nothing to the default address when the chosen one has left the address book', async () => {
  const { dispatch } = await startCheckout({ member: true });
  fireEvent.press(await screen.findByRole('radio', { name: /Portland/ }));
  const { addresses } = sandbox().shop.members.get(shopSamples.member.id) ?? {};
  const chosen = addresses?.find(({ address }) => address.city === 'Portland');
  // Deletes the entry while its radio button is still the chosen one, so the save refers to an
  // address that no longer exists.
  await act(() => deleteSavedAddress(dispatch, chosen?.id ?? ''));
  await press('Save & Continue');

  expect(screen.getByText(/no longer in your address book/)).toBeOnTheScreen();
  // No other address is selected in its place: falling back to the default would ship to somewhere
  // the shopper did not pick.
  expect(screen.queryByRole('radio', { checked: true })).not.toBeOnTheScreen();
  expect(basket()?.shippingAddress).toBeUndefined();
});

it('shows an address again that was typed and left unsaved', async () => {
  const { navigator, openCheckout } = await startCheckout();
  await screen.findByLabelText('Street Address');
  type('Street Address', '9 Elm St');
  // Leaves the screen without saving, so the text found after reopening must have been kept
  // outside the form.
  await act(() => navigator.pop());
  await openCheckout();
  expect(await screen.findByLabelText('Street Address')).toHaveDisplayValue('9 Elm St');
});

describe('delivery options that cannot be loaded', () => {
  it('leave no way past a bag with shipped lines by its pick-up alone', async () => {
    // One line is shipped and one is picked up. The store information can be shown without
    // delivery options, but the shipped line still needs a method, so there must be no button to
    // go on.
    const { openCheckout } = await fillBag({ lines: [samples.polo, pickedUp], addressed: true });
    sandbox().breakRequest('shipping_methods', SERVER_FAULT);
    await openCheckout();

    expect(await screen.findByText(COMMON_ERROR)).toBeOnTheScreen();
    expect(screen.getByText('Store Information')).toBeOnTheScreen();
    expect(button('Save & Continue')).not.toBeOnTheScreen();
  });

  it('are explained until a later load succeeds', async () => {
    const { openCheckout } = await fillBag({ addressed: true });
    // Breaks only the request that carries this parameter.
    const breakage = sandbox().breakRequest('shippingMethodPricesInclude', SERVER_FAULT);
    await openCheckout();
    await screen.findByText(COMMON_ERROR);

    breakage.mend();
    // Saving the address again is what starts another load of the options; the old message must go
    // once that succeeds.
    await press('Edit shipping address');
    await press('Save & Continue');
    await deliveryOption('Standard');
    expect(screen.queryByText(COMMON_ERROR)).not.toBeOnTheScreen();
  });

  it('are there at another try once the pick-up, too, can be given its shipment', async () => {
    // Creating the shipment for the pick-up fails until mended, so the delivery step cannot be
    // completed before "Try again" is pressed.
    const breakage = sandbox().breakRequest(/POST .*\/shipments/, SERVER_FAULT, { times: Infinity });
    await startCheckout({ lines: [pickedUp] });
    await screen.findByLabelText('Email');
    type('Email', GUEST_EMAIL);
    await press('Save & Continue');
    await screen.findByText(COMMON_ERROR);

    breakage.mend();
    await act(() => press('Try again'));
    await press('Save & Continue');
    expect(await paymentStep()).toBeOnTheScreen();
    expect(basket()?.pickUpStoreId).toBe(pickedUp.storeId);
  });

  it('hold back no pick-up, which needs none of them', async () => {
    await startCheckout({ lines: [pickedUp] });
    await screen.findByLabelText('Email');
    type('Email', GUEST_EMAIL);
    // Set up just before the address step is saved, which is what loads the options.
    const breakage = sandbox().breakRequest('shippingMethodPricesInclude', SERVER_FAULT);
    await press('Save & Continue');
    // Waits until the failing request has really been made. Otherwise the test could pass the
    // delivery step before the failure and prove nothing.
    await act(() => breakage.reached);
    await press('Save & Continue');
    await paymentStep();
    expect(screen.queryByText(COMMON_ERROR)).not.toBeOnTheScreen();
  });

  it('are not what a pick-up lacks whose shipment is on its way, as after a sign-in', async () => {
    const { store } = await startCheckout({ lines: [pickedUp] });
    await screen.findByLabelText('Email');
    type('Email', GUEST_EMAIL);
    await press('Save & Continue');
    await screen.findByText('Store Information');

    const { polo } = samples;
    // Gives the member's own basket a pick-up line, so the bag that follows the sign-in again
    // needs a shipment.
    sandbox().shop.putInBasket(shopSamples.member.id, polo.variantId, 1, { storeId: pickedUp.storeId });
    // Holds the request open instead of failing it, which keeps the bag in the state between
    // having a pick-up line and having its shipment. A message at that moment would be a false
    // alarm.
    const shipment = sandbox().breakRequest(/POST .*\/shipments/, 'stall');
    await act(() => signInMember(store));
    await act(() => shipment.reached);
    expect(screen.queryByText(COMMON_ERROR)).not.toBeOnTheScreen();
    // Lets the held request go on, after which the store is shown as usual.
    shipment.mend();
    expect(await screen.findByText('Store Information')).toBeOnTheScreen();
  });

  it('send the shopper to the bag when the backend offers none', async () => {
    const { openCheckout, navigator } = await fillBag({ addressed: true });
    sandbox().breakRequest('shipping_methods', NO_METHODS);
    await openCheckout();

    await waitFor(() => expect(navigator.location.pathname).toBe('/cart'));
  });
});

it('asks for the delivery again when it is no longer offered on the day on which a member returns', async () => {
  await startCheckout({ member: true });
  await press('Save & Continue');
  fireEvent.press(await deliveryOption('Next Day'));
  await press('Save & Continue');
  await paymentStep();

  // The clock moves on while the app is in the background, so the return finds itself a day later
  // and loads the options again. The new answer has to be in place before the app becomes active.
  act(() => setAppState('background'));
  const tomorrow = Date.now() + DAY;
  jest.spyOn(Date, 'now').mockImplementation(() => tomorrow);
  const standard = { id: 'Standard', name: 'Standard', price: 0 };
  sandbox().breakRequest('shipping_methods', {
    status: 200,
    body: { applicable_shipping_methods: [standard] },
  });
  act(() => setAppState('active'));

  // The chosen method is named in the message, and the payment step closes, since an order could
  // no longer be placed with that method.
  expect(await screen.findByText(/“Next Day” is no longer available/)).toBeOnTheScreen();
  expect(await deliveryOption('Standard')).toBeOnTheScreen();
  expect(button('Place Order')).not.toBeOnTheScreen();
  // Puts the real clock back for the tests that follow.
  jest.restoreAllMocks();
});

it('asks for an address when a bag that was all picked up no longer is', async () => {
  const { dispatch } = await startCheckout({ lines: [pickedUp] });
  await screen.findByLabelText('Email');
  type('Email', GUEST_EMAIL);
  await press('Save & Continue');
  await screen.findByText('Store Information');
  await press('Save & Continue');
  await paymentStep();

  const [line] = basket()?.lines ?? [];
  // Takes the store off the only line, which turns it into a shipped one. A pick-up had needed
  // only an e-mail, so the street is now asked for.
  await act(() => updateCartItem(dispatch, line?.id ?? '', { c_fromStoreId: null }));
  expect(await screen.findByLabelText('Street Address')).toBeOnTheScreen();
  expect(button('Place Order')).not.toBeOnTheScreen();
});

it('keeps the cards that were typed, and the delivery, while the address is changed', async () => {
  await reachPayment();
  await fillCard();
  await applyGiftCard(shopSamples.giftCards.small);
  await screen.findByText('Gift Card 0025');
  await press('Edit shipping address');
  type('Street Address', '9 Elm St');
  await press('Save & Continue');
  await screen.findByText(/9 Elm St/);
  // The delivery need not be chosen again: the new address still allows the method, which stays
  // checked and is only confirmed.
  expect(await deliveryOption('Standard')).toBeChecked();
  await press('Save & Continue');
  await paymentStep();

  // The card form has kept its text while the payment step was closed, and the gift card still
  // counts with its $25.00.
  expect(screen.getByLabelText('Name on Card')).toHaveDisplayValue('Maya Lindqvist');
  expect(screen.getByText('REDEEM GIFT CARD ($25.00)')).toBeOnTheScreen();
});

it('is what a link and every way from the bag lead back to, with what was typed', async () => {
  const { openCheckout } = await reachPayment();
  await fillCard();
  // Switches to another tab before opening, so the checkout stays behind and has to be found again
  // rather than started afresh.
  const leaveAndOpen = async (data?: CheckoutRouteData) => {
    await act(() => Navigation.selectTab(1));
    await openCheckout(data);
  };
  const name = () => screen.getByLabelText('Name on Card');

  await leaveAndOpen();
  expect(name()).toHaveDisplayValue('Maya Lindqvist');
  await leaveAndOpen({ comesFromBag: true });
  expect(name()).toHaveDisplayValue('Maya Lindqvist');
  // An express checkout keeps its form behind the "Edit payment" link, so that has to be pressed
  // before the name can be read.
  await leaveAndOpen({ comesFromBag: true, isFromExpressKlarna: true });
  await press('Edit payment');
  expect(name()).toHaveDisplayValue('Maya Lindqvist');
});

it('thanks no guest by the name of the store at which they pick up what gift cards pay for', async () => {
  await startCheckout({ lines: [pickedUp] });
  await screen.findByLabelText('Email');
  type('Email', GUEST_EMAIL);
  await press('Save & Continue');
  await screen.findByText('Store Information');
  await press('Save & Continue');
  await paymentStep();
  // This card covers the whole order, so no payment form ever supplies a name for the guest.
  await applyGiftCard(shopSamples.giftCards.large);
  await screen.findByText('Gift Card 5000');
  await placeOrder();

  // Without a name of their own the guest is thanked as "Customer". The pattern allows for a line
  // break before the name.
  expect(await screen.findByRole('heading', { name: /Thank You,\s+Customer$/ })).toBeOnTheScreen();
});

it('names the pick-up store that the bag has by now, not the one that was saved', async () => {
  const { dispatch } = await startCheckout({ lines: [samples.polo, pickedUp], addressed: true });
  fireEvent.press(await deliveryOption('Standard'));
  await press('Save & Continue');
  await paymentStep();
  expect(screen.getByText(/710 Madison Avenue/)).toBeOnTheScreen();

  // Picks the line that has a store; the other one is shipped and has none.
  const line = basket()?.lines.find(({ storeId }) => storeId);
  await act(() => updateCartItemShipment(dispatch, line?.id ?? '', sampleStores.alsoStocked));
  expect(await screen.findByText(/84 Greene Street/)).toBeOnTheScreen();
  expect(screen.queryByText(/710 Madison Avenue/)).not.toBeOnTheScreen();

  // The shop keeps the shipment of a store from which nothing is picked up any more.
  await act(() => updateCartItemShipment(dispatch, line?.id ?? ''));
  // No line is picked up any more, so the address must go, although the check below finds the
  // store still on the basket. The page therefore has to go by the lines.
  expect(screen.queryByText(/84 Greene Street/)).not.toBeOnTheScreen();
  expect(basket()?.pickUpStoreId).toBe(sampleStores.alsoStocked);
});

it('says which chosen method the lines rule out, once another tab has one of them picked up', async () => {
  const { dispatch } = await startCheckout({ lines: [samples.polo, samples.designed], addressed: true });
  fireEvent.press(await deliveryOption('Same Day'));
  await press('Save & Continue');
  await paymentStep();

  const line = basket()?.lines[0];
  // Has the first line picked up, which leaves only the other one to be shipped, and the chosen
  // method is not available for that.
  await act(() => updateCartItemShipment(dispatch, line?.id ?? '', sampleStores.stocked));
  expect(await screen.findByText(/“Same Day” is no longer available/)).toBeOnTheScreen();
  expect(screen.queryByRole('radio', { name: /Same Day/ })).not.toBeOnTheScreen();
});

it('says which chosen method the new address rules out', async () => {
  await startCheckout({ addressed: true });
  fireEvent.press(await deliveryOption('Same Day'));
  await press('Edit shipping address');
  type('ZIP Code', '59715');
  // The address form was opened while the delivery step was still open, so two buttons have this
  // name. The first in the tree belongs to the address.
  const [saveAddress] = screen.getAllByRole('button', { name: 'Save & Continue' });
  if (saveAddress) fireEvent.press(saveAddress);

  expect(await screen.findByText(/“Same Day” is no longer available/)).toBeOnTheScreen();
  expect(screen.queryByRole('radio', { name: /Same Day/ })).not.toBeOnTheScreen();
  // The lost method leaves nothing chosen, so there is no button to go on until a new choice,
  // which also removes the message.
  expect(button('Save & Continue')).not.toBeOnTheScreen();

  fireEvent.press(await deliveryOption('Standard'));
  expect(screen.queryByText(/no longer available/)).not.toBeOnTheScreen();
});

it('a method answers VoiceOver, which would press what lies over it', async () => {
  await startCheckout({ addressed: true });
  // VoiceOver activates an element through this event instead of an ordinary press, so the option
  // has to answer it by itself.
  fireEvent(await deliveryOption('Same Day'), 'accessibilityTap');
  expect(await deliveryOption('Same Day')).toBeChecked();
});

it('saves a change of mind about text messages alone', async () => {
  await startCheckout({ addressed: true });
  fireEvent.press(await deliveryOption('Same Day'));
  const pressMessages = async () =>
    fireEvent.press(await screen.findByRole('checkbox', { name: 'Receive text message' }));
  await pressMessages();
  await press('Save & Continue');
  await paymentStep();
  expect(basket()?.smsUpdates).toBe(true);

  await press('Edit delivery options');
  // "Save" is offered only once something differs from what was saved. Changing the checkbox is
  // enough, without touching the method.
  expect(button('Save')).not.toBeOnTheScreen();
  await pressMessages();
  await press('Save');
  await waitFor(() => expect(basket()?.smsUpdates).toBe(false));
});

it('asks a bag of e-gift cards only for an e-mail', async () => {
  await startCheckout({ lines: [{ ...samples.virtualGiftCard, custom: { c_gcPrice: 50 } }] });
  // Pressed with the field still empty, to show that the e-mail is required even where nothing is
  // shipped.
  await press('Save & Continue');
  expect(await screen.findByText('This field is required')).toBeOnTheScreen();

  type('Email', GUEST_EMAIL);
  await press('Save & Continue');
  await paymentStep();
  await screen.findByText(GUEST_EMAIL);

  expect(screen.queryByText('2. Delivery Options')).not.toBeOnTheScreen();
  // The shopper was asked for no address, yet the basket gets one with a country.
  expect(basket()).toMatchObject({ email: GUEST_EMAIL, shippingAddress: { country_code: 'US' } });
});

it('leaves a bag of e-gift cards the address that was given for what it held before', async () => {
  await startCheckout({
    lines: [{ ...samples.virtualGiftCard, custom: { c_gcPrice: 50 } }],
    addressed: true,
  });
  await press('Edit email');
  // Waits for updates that the change sets off before the next press reads the field.
  await act(async () => type('Email', 'other@example.com'));
  await press('Save & Continue');
  await screen.findByText('other@example.com');
  await paymentStep();
  // The city is still there: saving an e-mail must not replace a full address with the bare
  // country that a bag without one receives.
  expect(basket()?.shippingAddress).toMatchObject({ city: 'New York' });
});

// The two cases save through different requests, one for the shipping method and one for the
// customer, but must recover alike.
it.each<[string, Bag, () => unknown]>([
  ['a delivery', { addressed: true }, async () => fireEvent.press(await deliveryOption('Standard'))],
  [
    'an e-mail',
    { lines: [{ ...samples.virtualGiftCard, custom: { c_gcPrice: 50 } }] },
    async () => fireEvent.changeText(await screen.findByLabelText('Email'), GUEST_EMAIL),
  ],
])('says that %s could not be saved, and saves it at the next press', async (_, bag, choose) => {
  await startCheckout(bag);
  await choose();
  // Matches both requests, so one line serves both cases. The fault is not mended below, yet the
  // next press succeeds: without a number of times it does not last.
  sandbox().breakRequest(/^PUT .*\/(shipping_method|customer)/, SERVER_FAULT);
  await press('Save & Continue');
  expect(await screen.findByText(COMMON_ERROR)).toBeOnTheScreen();

  await press('Save & Continue');
  await paymentStep();
});

it('loads the ways to pay that the bag could not', async () => {
  const { dispatch, openCheckout } = await fillBag({ addressed: true });
  // Records a failed load of the payment methods before the checkout opens, so the payment step
  // has to fetch them itself.
  act(() => void dispatch({ type: cartActions.payments.fail, error: new Error('No answer') }));
  await openCheckout();
  fireEvent.press(await deliveryOption('Standard'));
  await press('Save & Continue');

  expect(await screen.findByRole('button', { name: 'Redeem gift card' })).toBeOnTheScreen();
});

describe('an express checkout', () => {
  // Gives the basket an address and a method in advance, as an express checkout starts with both
  // already chosen.
  async function prepareBasket() {
    const app = await fillBag({ addressed: true });
    await act(() => addShippingMethod(app.dispatch, undefined, 'me', '2DAY'));
    return app;
  }

  it('opens at the payment step without writing to the basket', async () => {
    const { openCheckout } = await prepareBasket();
    await openCheckout({ isFromExpressKlarna: true });

    await paymentStep();
    expect(screen.getByText('2 Business Days')).toBeOnTheScreen();
    expect(button('Edit payment')).toBeOnTheScreen();
    // The two writes come from prepareBasket, one for the address and one for the method, so
    // opening the checkout added none. The end of the pattern keeps out "shipping_methods", which
    // only reads the options.
    expect(requestsTo(/shipping_(address|method)(\?|$)/)).toHaveLength(2);
  });

  it("has a member's saved card ready behind its Edit link, also one without an expiry date", async () => {
    const [card] = sandbox().shop.members.get(shopSamples.member.id)?.cards ?? [];
    // Changes the stored card itself, before the member's data is loaded. Without both values the
    // page must show no "EXP" text.
    Object.assign(card ?? {}, { expiryMonth: undefined, expiryYear: undefined });
    const { openCheckout, dispatch } = await fillBag({ member: true, addressed: true });
    await act(() => addShippingMethod(dispatch, undefined, 'me', '2DAY'));
    await openCheckout({ isFromExpressKlarna: true });
    await press('Edit payment');

    expect(await screen.findByText('Visa ending in 1111')).toBeOnTheScreen();
    expect(screen.queryByText(/^EXP/)).not.toBeOnTheScreen();
  });

  it('stops at the delivery while the PayPal payment is not approved', async () => {
    const { openCheckout, dispatch } = await prepareBasket();
    // Adds the payment but never answers PayPal's page, so it stays unapproved and the checkout
    // must not offer to place the order.
    await act(() => addPayment(dispatch, undefined, { paymentMethodId: 'PayPal' }, { isFromCart: true }));
    await openCheckout({ isFromExpressPayPal: true });

    expect(await deliveryOption('2 Business Days')).toBeOnTheScreen();
    expect(button('Place Order')).not.toBeOnTheScreen();
  });

  it('says that PayPal will ask again, also after the shopper has not approved there', async () => {
    const { openCheckout, dispatch } = await prepareBasket();
    const payment = { paymentMethodId: 'PayPal' } as const;
    await act(async () => {
      // The order matters: the payment is added, approved on its page and updated, and only then
      // does the delivery method change. The page has to announce that PayPal will ask again.
      const [added] = (await addPayment(dispatch, undefined, payment, { isFromCart: true })).payments;
      await answerProviderPage(added?.payPalMerchantURL ?? '');
      await changeBasket(dispatch, (latest) => latest.updatePayment(undefined, added?.id ?? '', payment));
      await addShippingMethod(dispatch, undefined, 'me', 'Standard');
    });
    // Stands for a shopper who closes the page without approving: the modal ends without a result.
    const showPage = jest.spyOn(modals, 'showModal').mockResolvedValue(undefined);
    await openCheckout({ isFromExpressPayPal: true });
    expect(await screen.findByText(/PayPal will ask/)).toBeOnTheScreen();

    await placeOrder();
    await waitFor(() => expect(showPage).toHaveBeenCalled());
    // The button becomes usable again after the failed attempt, and the notice stays because the
    // approval is still to come.
    await waitFor(() => expect(button('Place Order')).toBeEnabled());
    expect(screen.getByText(/PayPal will ask/)).toBeOnTheScreen();
    jest.restoreAllMocks();
  });
});

describe('leaving', () => {
  it('by the back button takes the payments off the basket', async () => {
    const { dispatch, navigator } = await reachPayment();
    // Adds the payment directly to the basket, so there is something for the back button to
    // remove.
    await act(() => addPayment(dispatch, undefined, { paymentMethodId: 'PayPal' }));
    await press('Back');

    await waitFor(() => expect(basket()?.payments).toHaveLength(0));
    expect(navigator.location.pathname).not.toBe('/cart/checkout');
  });

  it('says that a gift card has to be entered again', async () => {
    const toast = jest.spyOn(Notification, 'showToast').mockImplementation();
    await reachPayment();
    await applyGiftCard(shopSamples.giftCards.small);
    await screen.findByText('Gift Card 0025');
    await press('Back');

    await waitFor(() => expect(basket()?.payments).toHaveLength(0));
    // The card is removed along with the other payments, so the shopper is told that it has to be
    // entered again.
    expect(toast).toHaveBeenCalledWith(expect.stringMatching(/gift card.*enter it again/));
    toast.mockRestore();
  });

  it('right after pressing "Place Order" places none', async () => {
    const { openCheckout, dispatch } = await fillBag({ addressed: true });
    await act(() => addShippingMethod(dispatch, undefined, 'me', '2DAY'));
    await openCheckout({ isFromExpressKlarna: true });
    await press('Place Order');
    await press('Back');

    // Waits for twice the debounce time, so a press that was only delayed would have sent its
    // payment by now.
    await act(() => sleep(2 * CTA_DEBOUNCE_TIMEOUT));
    expect(requestsTo('/payment_instruments')).toEqual([]);
  });

  it('follows a member signing out', async () => {
    const { dispatch } = await startCheckout({ member: true });
    await screen.findByRole('radio', { checked: true });
    // Makes sure that the checkout was visible at first; otherwise the check after signing out
    // could pass without anything having closed.
    expect(Navigation.isVisible('/cart/checkout')).toBe(true);
    await act(() => logout(dispatch));

    await waitFor(() => expect(Navigation.isVisible('/cart/checkout')).toBe(false));
  });

  it("for the bag follows a guest's token running out in the background", async () => {
    const { navigator } = await startCheckout();
    await screen.findByLabelText('Email');
    act(() => setAppState('background'));
    // A negative time puts the expiry one minute in the past, so the token has already run out
    // when the app becomes active.
    await expireTokenIn(-MINUTE);
    act(() => setAppState('active'));

    await waitFor(() => expect(navigator.location.pathname).toBe('/cart'));
    expect(await screen.findByText(/checkout has timed out/)).toBeOnTheScreen();
  });

  it.each([
    [
      "a guest's token running out",
      async () => {
        act(() => setAppState('background'));
        await expireTokenIn(-MINUTE);
        act(() => setAppState('active'));
      },
    ],
    [
      'a replaced basket',
      async ({ dispatch }: Pick<AppStore, 'dispatch'>) =>
        act(() => setReferenceGuestBasketUpdated(dispatch, true)),
    ],
    [
      'an address that nothing reaches any more',
      async () => {
        // The options are loaded again on a return a day later, as above, and this time the
        // backend offers none.
        sandbox().breakRequest('shipping_methods', NO_METHODS);
        act(() => setAppState('background'));
        const tomorrow = Date.now() + DAY;
        // The moved clock is needed only while the app becomes active, so it is restored at once
        // and does not affect the waiting that follows.
        const clock = jest.spyOn(Date, 'now').mockImplementation(() => tomorrow);
        act(() => setAppState('active'));
        clock.mockRestore();
      },
    ],
  ])('for the bag after %s waits for a shopper who is on another tab', async (_, happen) => {
    const { navigator, store } = await startCheckout({ addressed: true });
    await deliveryOption('Standard');
    // Remembers the checkout's tab before another one is opened, so that the test can come back to
    // it.
    const { selectedIndex } = Navigation.getTabs();
    await act(() => navigator.open('/account'));
    await happen(store);
    // Gives a wrong jump to the bag time to happen; checking at once would prove little.
    await act(() => sleep(500));
    expect(navigator.location.pathname).toBe('/account');

    // The way to the bag was only put off: it is taken as soon as the shopper returns to the tab.
    await act(() => Navigation.selectTab(selectedIndex));
    await waitFor(() => expect(navigator.location.pathname).toBe('/cart'));
  });

  it('for the bag is over once the shopper finds that by themselves, and checks out anew', async () => {
    const { dispatch, navigator, openCheckout } = await reachPayment();
    await fillCard();
    await act(() => navigator.open('/account'));
    act(() => setReferenceGuestBasketUpdated(dispatch, true));
    // The shopper reaches the bag before the pending redirect could take them there. That has to
    // settle it, or the new checkout would be closed by the old event.
    await act(() => navigator.open('/cart'));
    await bagSettles();
    await openCheckout({ comesFromBag: true });

    await deliveryOption('Standard');
    expect(navigator.location.pathname).toBe('/cart/checkout');
    // Hidden elements are included, as a screen further down the stack could still hold the old
    // card form.
    expect(screen.queryByLabelText('Name on Card', { includeHiddenElements: true })).not.toBeOnTheScreen();
  });

  it('for the bag follows a line that the app cannot sell, as a sign-in can bring', async () => {
    const { dispatch, navigator } = await startCheckout();
    // Adds the line in the shop only; the app learns of it through the fetch that follows, while
    // the checkout is open.
    sandbox().shop.putInBasket(basket()?.customerId ?? '', samples.whiteGlove.variantId);
    await act(() => fetchCart(dispatch));

    await waitFor(() => expect(navigator.location.pathname).toBe('/cart'));
    expect(await screen.findByText(/not shoppable via the app/)).toBeOnTheScreen();
  });

  it('for the bag follows a replaced basket', async () => {
    const { dispatch, navigator } = await reachPayment();
    act(() => setReferenceGuestBasketUpdated(dispatch, true));

    await waitFor(() => expect(navigator.location.pathname).toBe('/cart'));
    // Looks among hidden elements too, so that an old checkout left mounted beneath the bag would
    // be found.
    expect(screen.queryByText('Place Order', { includeHiddenElements: true })).not.toBeOnTheScreen();
  });
});
