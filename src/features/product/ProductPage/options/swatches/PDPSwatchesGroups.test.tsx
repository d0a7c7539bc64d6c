/*
 * Drives the swatch groups through the real selection hook and checks both the screen and the
 * state that the hook holds. `Page` writes its selection into an object shared with the test,
 * which reads it after each press. Small helpers find controls by their accessible names, and
 * `pick` takes the iOS wheel sheet from opening to removal.
 */
import { act, fireEvent, screen, waitForElementToBeRemoved, within } from '@testing-library/react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import {
  type ProductSelection,
  useProductSelection,
} from '@/features/product/ProductPage/selection/useProductSelection';
import { Picker } from '@/platform/picker/Picker';
import { samples } from '@/sandbox/catalogue/samples';
import { aProduct, usd } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { adobeHits } from '@/testing/vendors';
import { PDPSwatchesGroups } from './PDPSwatchesGroups';

interface PageProps {
  product: NormalizedProduct;
  page: { selection?: ProductSelection };
  closeSwatchModal: () => void;
}

/** Keeps the page's selection where the test can read it. */
function Page({ product, page, closeSwatchModal }: PageProps) {
  const selection = useProductSelection({ originalProduct: product });
  // Replaced at each render, so read `page.selection` anew after an action; a copy kept from
  // before would be stale.
  page.selection = selection;
  return <PDPSwatchesGroups {...selection} closeSwatchModal={closeSwatchModal} />;
}

function showOptions(product: NormalizedProduct) {
  const page: PageProps['page'] = {};
  const closeSwatchModal = jest.fn();
  const shown = renderWithApp(<Page product={product} page={page} closeSwatchModal={closeSwatchModal} />);
  return { ...shown, closeSwatchModal, page };
}

const showSample = async ({ id }: { id: string }) => showOptions(await commerceDataSource.fetchProduct(id));
const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
/**
 * The rows have buttons of the same names, so a query must first be narrowed to the group with the
 * row's label.
 */
const row = (size: string) => within(screen.getByLabelText(size));
const step = (size: string, way: 'Increase' | 'Decrease') =>
  fireEvent.press(row(size).getByRole('button', { name: `${way} product quantity` }));

// The size chart test switches to fake timers. Restoring them here, even after a failure, lets
// later tests wait for the sheet in real time.
afterEach(() => jest.useRealTimers());

describe('colours and sizes', () => {
  it('names the variant once every option is chosen, a sold-out one too', async () => {
    const { page } = await showSample(samples.polo);

    choose('Color - Navy');
    // A colour alone settles no variant, but it already brings up the prompt for the size.
    expect(page.selection).toMatchObject({
      selectedVariant: undefined,
      optionSelectionError: { primarysize: 'Select Size' },
    });

    choose('XXL, unavailable');
    expect(page.selection?.selectedVariant).toMatchObject({
      id: samples.polo.soldOutVariantId,
      available: false,
    });
    expect(page.selection?.optionSelectionError).toEqual({});
    expect(screen.getByRole('radio', { name: /XXL/ })).toBeChecked();
    expect(JSON.stringify(adobeHits('Color swatch click'))).toContain('eVar71=Navy');
    expect(JSON.stringify(adobeHits('Size swatch click'))).toContain('eVar70=XXL');
  });

  it('puts sale colours last, under their own prices, and finds each by its id before its display name', () => {
    // The price is part of the id because two of the variants are "red" and on sale: they become
    // "redsale12" and "redsale10".
    const variant = (value: string, priceType: ProductVariant['priceType'], price = 25) => ({
      id: value + priceType + price,
      priceType,
      price: usd(price),
      // A product may name its size first.
      optionValues: [
        { name: 'primarysize', value: 'M' },
        { name: 'colorname', value },
      ],
    });
    // "Blue" is the id of one value and the display name of another, so the lookup must try ids
    // first. "red" has to find "RED" despite its case, and "sand" can be found only through the
    // display name of "017".
    const values = [
      { value: 'RED', name: 'Blue', available: true },
      { value: 'Blue', name: 'Harbor', available: true },
      { value: '017', name: 'Sand', available: true },
    ];
    showOptions(
      aProduct({
        price: usd(25),
        options: [{ id: 'colorname', name: 'Color', values }],
        variants: [
          variant('red', 'basic'),
          variant('red', 'sale', 12),
          variant('red', 'sale', 10),
          variant('sand', 'basic'),
          variant('Blue', 'basic'),
        ],
      }),
    );

    const tiles = ['017', 'Blue', 'RED'].map((value) =>
      screen.getByRole('radio', { name: `Color - ${value}` }),
    );
    // An unexpected tile would give -1 and a missing one a shorter list, so this checks the set of
    // tiles as well as their order. "RED" is first in the data but last on screen.
    expect(screen.getAllByRole('radio').map((tile) => tiles.indexOf(tile))).toEqual([0, 1, 2]);
    // The range covers the two sale variants only; the basic "red" variant at 25 stays out of it.
    expect(screen.getByText('$10.00 - $12.00')).toBeVisible();
  });

  it('opens the size chart once for a burst of presses, then closes the sheet', async () => {
    const { navigator, closeSwatchModal } = await showSample(samples.polo);
    jest.useFakeTimers();

    // Presses fall at 0, 200 and 400 ms, and the loop ends at 600, only 200 after the last one.
    // Nothing may have opened by then; 300 ms more is enough.
    for (let press = 0; press < 3; press++) {
      fireEvent.press(screen.getByRole('button', { name: 'Size chart' }));
      act(() => jest.advanceTimersByTime(200));
    }
    expect(navigator.push).not.toHaveBeenCalled();
    act(() => jest.advanceTimersByTime(300));

    const uri = expect.stringMatching('/size-chart-men/size-chart-men.html$');
    // Comparing the full list of calls also proves that there was just one.
    expect(navigator.push.mock.calls).toEqual([
      ['/external', expect.objectContaining({ uri, title: 'Size Guide' })],
    ]);
    expect(adobeHits('Size chart')).toHaveLength(1);
    expect(closeSwatchModal).toHaveBeenCalledTimes(1);
  });
});

describe('towels', () => {
  it('counts quantities into the selection, and asks for one again at zero', async () => {
    const { page } = await showSample(samples.towel);
    choose('Color - Navy');

    step('Bath Towel', 'Increase');
    // For towels `primarysize` holds the counted quantity as a string, not the name of a size.
    expect(page.selection?.selectedOptions).toEqual({ colorname: 'Navy', primarysize: '1' });
    expect(page.selection?.optionSelectionError).toEqual({});
    // Gives the step down to zero a personalised status to clear.
    act(() => page.selection?.setPersonalizedProductsStatuses({ [samples.towel.variantId]: true }));

    // The first press goes from 1 to 0; the second meets a disabled button and must change
    // nothing.
    step('Bath Towel', 'Decrease');
    step('Bath Towel', 'Decrease');
    expect(page.selection?.optionSelectionError).toEqual({ primarysize: 'Select Quantity' });
    expect(page.selection?.personalizedProducts).toEqual({});
  });

  it('stops at the most that a line may hold, and counts for its colour only', async () => {
    const { page } = await showSample(samples.towel);
    choose('Color - Navy');
    // The 31st press finds plus disabled, so the count stays at 30.
    for (let press = 0; press < 31; press++) step('Hand Towel', 'Increase');
    expect(page.selection?.selectedOptions?.primarysize).toBe('30');

    choose('Color - Sage');
    expect(page.selection?.selectedOptions?.primarysize).toBeUndefined();
    // The eye sees the quantity label, while the accessible name is the number.
    expect(row('Hand Towel').getByText('qty')).toHaveAccessibleName('0');
    expect(row('Bath Sheet').getByRole('button', { name: 'Waitlist' })).toBeVisible();
    // The quantity for Navy was kept while Sage was on show.
    choose('Color - Navy');
    expect(row('Hand Towel').getByText('30')).toBeVisible();
  });
});

describe('sheeting', () => {
  // Without `size` the wheel stays where it opened. `close` applies the draft unless the caller
  // passes another way out.
  async function pick(
    piece: string,
    size?: string,
    close = () => fireEvent.press(screen.getByText('Apply')),
  ) {
    // Before a size is chosen the row has two openers, one over each half, so the first is taken.
    const [opener] = row(piece).getAllByRole('button', { name: 'Product size picker' });
    if (opener) fireEvent.press(opener);
    if (size) fireEvent(screen.UNSAFE_getByType(Picker), 'valueChange', size);
    close();
    // Waits for the sheet to go, so that the next pick can't find the old Apply button.
    await waitForElementToBeRemoved(() => screen.queryByText('Apply'));
  }
  const pressBackdrop = () => fireEvent(screen.getByTestId('sheet-backdrop'), 'responderRelease');

  it('keeps one variant for each piece, and asks for a quantity', async () => {
    const { page } = await showSample(samples.sheeting);

    // Nothing is spun, so Apply takes the first offer, Twin.
    await pick('Fitted');
    expect(row('Fitted').getByText('Twin - $95.00')).toBeVisible();
    const [picker] = row('Fitted').getAllByRole('button', { name: 'Product size picker' });
    expect(picker).toHaveAccessibilityValue({ text: 'Twin' });
    expect(picker).toHaveProp('accessibilityHint', 'Fitted');
    expect(page.selection?.optionSelectionError).toEqual({ primarysize: 'Select Quantity' });

    step('Fitted', 'Increase');
    // King is spun but dismissed by the backdrop. The next pick reopens on Twin and applies it
    // unchanged, which must keep the quantity of 1.
    await pick('Fitted', 'King', pressBackdrop);
    await pick('Fitted');
    expect(page.selection?.multiSelectedVariants).toMatchObject([{ quantity: 1, price: usd(95) }]);
    expect(page.selection?.optionSelectionError).toEqual({});

    // A real change of size replaces the variant, still one for the piece, and its quantity starts
    // again from nothing.
    await pick('Fitted', 'King');
    expect(page.selection?.multiSelectedVariants).toMatchObject([{ price: usd(165) }]);
    expect(row('Fitted').getByText('qty')).toBeVisible();
  });

  it('marks a sold-out size, and forgets every size with another colour', async () => {
    const { page } = await showSample(samples.sheeting);
    // The sold-out size can be picked, but its row then offers the waitlist in place of the
    // stepper.
    await pick('Flat', 'Twin');
    expect(row('Flat').getByRole('button', { name: 'Waitlist' })).toBeVisible();

    choose('Color - Oatmeal');
    expect(page.selection?.multiSelectedVariants).toEqual([]);
    expect(screen.queryByText(/Twin/)).toBeNull();
  });
});
