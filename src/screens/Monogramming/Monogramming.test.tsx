/*
 * Exercises the initials rules on their own and then the whole form as a shopper would use it. The
 * form tests go through open, which renders the first two variants of a sample product and hands
 * back the onApply mock, so the final assertions are on what the form sends. The small helpers
 * find the initials field and the size checkboxes by their accessible names.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import type { MonogrammingRouteData } from '@/foundation/destinations/product';
import { samples } from '@/sandbox/catalogue/samples';
import { pressWhenShown } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { getInitialsConfig } from './embroidery';
import { MonogrammingComponent } from './MonogrammingComponent';

/**
 * An earlier monogram with a value for each option; its style, SCR2, takes two letters.
 */
const APPLIED = { OMS_TC1: 'C3822', OMS_PL1: 'HEM', OMS_CT1: 'SCR2', c_productIntitials: 'ML' };
/**
 * Ids of the two variants that open selects, in the product's own order.
 */
const [XS, S] = ['100009101', '100009102'];

/** Opens the form for two sizes at once. */
async function open(data?: Partial<MonogrammingRouteData>) {
  const productData = await commerceDataSource.fetchProduct(samples.monogram.id);
  const onApply = jest.fn();
  renderWithApp(
    <MonogrammingComponent
      productData={productData}
      selectedVariants={productData.variants.slice(0, 2)}
      personalizedProducts={{}}
      isMultiSelectedVariantsProduct
      isSheetingTemplate={false}
      onApplyPersonalizeOptions={onApply}
      {...data}
    />,
  );
  // The mock is returned because its arguments are the form's whole result: the choices first,
  // then a flag per item.
  return onApply;
}

const initials = () => screen.getByLabelText('Enter Text');
/**
 * The async act lets the form's promise-based validation settle before the next assertion.
 */
const type = (text: string) => act(async () => fireEvent.changeText(initials(), text));
const tick = (size: string) =>
  fireEvent.press(screen.getByRole('checkbox', { name: `Add monogram to product - ${size}` }));

// MONO_DID2_X shows that the code is the part between the underscores. LEG4 and NEW2 are in no
// format's list, so they fall back to ten characters of free text.
test.each([
  ['CIRCLE0', 3, 'ACB:'],
  ['CLA1', 1, 'A:'],
  ['MONO_DID2_X', 2, 'AC:'],
  ['ORL3', 3, 'ABC:'],
  ['MONO_LEG4', 10, 'Enter up to 10'],
  ['NEW2', 10, 'Enter up to 10'],
])('the style %s takes %i letters', (id, maxInitialsLength, rule) => {
  expect(getInitialsConfig({ id })).toEqual({
    maxInitialsLength,
    initialsRule: expect.stringMatching(`^${rule}`),
  });
});

test('a monogram needs an item and initials', async () => {
  const onApply = await open();
  await pressWhenShown('Apply');
  expect(screen.getByText('Please select a product to personalize')).toBeOnTheScreen();

  // Ticking an item takes the error down at once, without another press on Apply.
  tick('XS');
  tick('S');
  expect(screen.queryByText('Please select a product to personalize')).toBeNull();
  // Two ticked items at $10.00 each. The missing initials now hold the form back.
  await pressWhenShown('Apply $20.00');
  expect(screen.getByText('Enter the Initials value')).toBeOnTheScreen();

  // A second press unticks XS, which leaves one item and a $10.00 button.
  tick('XS');
  // The space and the digit are dropped while typing, but capitals arrive at blur.
  await type('m 1l');
  expect(initials()).toHaveDisplayValue('ml');
  await act(async () => fireEvent(initials(), 'blur'));
  expect(initials()).toHaveDisplayValue('ML');
  await pressWhenShown('Apply $10.00');
  // No option was touched, so the first value of each one is sent. XS is still listed, as false.
  expect(onApply.mock.calls).toEqual([
    [
      { OMS_TC1: 'C7969', OMS_PL1: 'CUFF', OMS_CT1: 'CLA2', c_productIntitials: 'ML' },
      { [XS]: false, [S]: true },
    ],
  ]);
});

test('an earlier monogram is taken off, and a thread that is no longer offered is not sent', async () => {
  // S carries a monogram already, so it starts ticked, and GONE matches no thread on offer.
  const onApply = await open({
    personalizedProducts: { [S]: true },
    selectedPersonalizeOptions: { ...APPLIED, OMS_TC1: 'GONE' },
  });
  tick('S');
  await pressWhenShown('Apply');
  // The unknown thread goes out blank, while the placement and style that are still offered keep
  // their ids.
  expect(onApply).toHaveBeenCalledWith({ ...APPLIED, OMS_TC1: '' }, { [XS]: false, [S]: false });
});

test('another style starts the initials again under its own rule', async () => {
  await open({ selectedPersonalizeOptions: APPLIED });
  expect(initials()).toHaveDisplayValue('ML');
  await act(async () => fireEvent.press(screen.getByRole('radio', { name: 'Embroidery Style - Initial' })));

  expect(initials()).toHaveDisplayValue('');
  expect(screen.getByText('A: First Initial')).toBeOnTheScreen();
  // The field is empty and required, yet the reset also forgets that it was touched, so no error
  // shows.
  expect(screen.queryByText('Enter the Initials value')).toBeNull();
  // Punctuation and the space go, and the one-letter limit keeps just the first initial.
  await type('A. B.');
  expect(initials()).toHaveDisplayValue('A');
});
