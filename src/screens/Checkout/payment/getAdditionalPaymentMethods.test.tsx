/**
 * @brand tamsel
 */
import { screen } from '@testing-library/react-native';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { applyGiftCard, renderPaymentStep } from '@/testing/paymentStep';
import { getAdditionalPaymentMethods } from './getAdditionalPaymentMethods';

test('the second brand offers Apple Pay first on iOS, and no "Or" is left beside a gift card', async () => {
  const { store } = await renderPaymentStep();
  expect(getAdditionalPaymentMethods(store.getState())).toEqual(['DW_APPLE_PAY', 'PayPal', 'AdyenComponent']);
  expect(screen.getByText('Or')).toBeOnTheScreen();

  await applyGiftCard(shopSamples.giftCards.small);
  // `queryByText` looks only once, so the row of the gift card has to be awaited first. With a
  // gift card applied, `getAdditionalPaymentMethods` returns an empty list and "Or" has nothing
  // left to stand between.
  await screen.findByText('Gift Card 0025');
  expect(screen.queryByText('Or')).not.toBeOnTheScreen();
});
