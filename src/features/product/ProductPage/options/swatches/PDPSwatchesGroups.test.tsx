import { act, fireEvent, screen, waitForElementToBeRemoved, within } from '@testing-library/react-native';
import { useState } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import { getInitialSelection } from '@/commerce/products/initializeProductOptionsAndVariantData';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import type { MultiSelectedVariant, OptionErrors, SelectedOptions } from '@/commerce/records/selection';
import { Picker } from '@/platform/picker/Picker';
import { samples } from '@/sandbox/catalogue/samples';
import { aProduct, usd } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { adobeHits } from '@/testing/vendors';
import { PDPSwatchesGroups } from './PDPSwatchesGroups';
import type { PDPSwatchesGroupsProps } from './types';

interface Choice {
  selection: SelectedOptions;
  variant?: ProductVariant;
  variants: MultiSelectedVariant[];
  errors: OptionErrors;
}

type PageProps = Partial<PDPSwatchesGroupsProps> & { product: NormalizedProduct; page: { choice: Choice } };

/** Only keeps what the selectors report, where the test can read it. */
function Page({ page, ...props }: PageProps) {
  const [choice, setChoice] = useState(page.choice);
  const change = (changes: Partial<Choice>) => {
    page.choice = { ...page.choice, ...changes };
    setChoice(page.choice);
  };
  return (
    <PDPSwatchesGroups
      {...props}
      isTowelsTemplate={props.product.c_isTowelProduct}
      isSheetingTemplate={props.product.c_sheetingPDP}
      selectedOptions={choice.selection}
      multiSelectedVariants={choice.variants}
      optionSelectionError={choice.errors}
      setSelectedOptions={(selection) => change({ selection })}
      setSelectedVariant={(variant) => change({ variant })}
      setMultiSelectedVariants={(variants) => change({ variants })}
      setOptionSelectionError={(errors) => change({ errors })}
    />
  );
}

function showOptions(product: NormalizedProduct) {
  const page: PageProps['page'] = {
    choice: { selection: getInitialSelection(product), variants: [], errors: {} },
  };
  const calls = {
    setPersonalizedProductStatus: jest.fn(),
    getVariantFullData: jest.fn(async () => undefined),
    closeSwatchModal: jest.fn(),
  };
  return { ...renderWithApp(<Page product={product} page={page} {...calls} />), ...calls, page };
}

const showSample = async ({ id }: { id: string }) => showOptions(await commerceDataSource.fetchProduct(id));
const choose = (name: string) => fireEvent.press(screen.getByRole('radio', { name }));
const row = (size: string) => within(screen.getByLabelText(size));
const step = (size: string, way: 'Increase' | 'Decrease') =>
  fireEvent.press(row(size).getByRole('button', { name: `${way} product quantity` }));

afterEach(() => jest.useRealTimers());

describe('colours and sizes', () => {
  it('names the variant once every option is chosen, a sold-out one too', async () => {
    const { page } = await showSample(samples.polo);

    choose('Color - Navy');
    expect(page.choice).toMatchObject({ variant: undefined, errors: { primarysize: 'Select Size' } });

    choose('XXL, unavailable');
    expect(page.choice.variant).toMatchObject({ id: samples.polo.soldOutVariantId, available: false });
    expect(page.choice.errors).toEqual({});
    expect(screen.getByRole('radio', { name: /XXL/ })).toBeChecked();
    expect(JSON.stringify(adobeHits('Color swatch click'))).toContain('eVar71=Navy');
    expect(JSON.stringify(adobeHits('Size swatch click'))).toContain('eVar70=XXL');
  });

  it('puts sale colours last, and finds each by its id before its display name', () => {
    const variant = (value: string, priceType: ProductVariant['priceType']) => ({
      id: value + priceType,
      priceType,
      optionValues: [{ name: 'colorname', value }],
    });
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
          variant('red', 'sale'),
          variant('sand', 'basic'),
          variant('Blue', 'basic'),
        ],
      }),
    );

    const tiles = ['017', 'Blue', 'RED'].map((value) =>
      screen.getByRole('radio', { name: `Color - ${value}` }),
    );
    expect(screen.getAllByRole('radio').map((tile) => tiles.indexOf(tile))).toEqual([0, 1, 2]);
    expect(screen.getByText('$25.00')).toBeVisible();
  });

  it('opens the size chart once for a burst of presses, then closes the sheet', async () => {
    const { navigator, closeSwatchModal } = await showSample(samples.polo);
    jest.useFakeTimers();

    for (let press = 0; press < 3; press++) {
      fireEvent.press(screen.getByRole('button', { name: 'Size chart' }));
      act(() => jest.advanceTimersByTime(200));
    }
    expect(navigator.push).not.toHaveBeenCalled();
    act(() => jest.advanceTimersByTime(300));

    const uri = expect.stringMatching('/size-chart-men/size-chart-men.html$');
    expect(navigator.push.mock.calls).toEqual([
      ['/external', expect.objectContaining({ uri, title: 'Size Guide' })],
    ]);
    expect(adobeHits('Size chart')).toHaveLength(1);
    expect(closeSwatchModal).toHaveBeenCalledTimes(1);
  });
});

describe('towels', () => {
  it('counts quantities into the selection, and asks for one again at zero', async () => {
    const { page, getVariantFullData, setPersonalizedProductStatus } = await showSample(samples.towel);
    choose('Color - Navy');

    step('Bath Towel', 'Increase');
    expect(page.choice.selection).toEqual({ colorname: 'Navy', primarysize: '1' });
    expect(page.choice.errors).toEqual({});

    step('Bath Towel', 'Decrease');
    step('Bath Towel', 'Decrease');
    expect(page.choice.errors).toEqual({ primarysize: 'Select Quantity' });
    expect(getVariantFullData.mock.calls).toEqual([[samples.towel.variantId]]);
    expect(setPersonalizedProductStatus.mock.calls).toEqual([[{ [samples.towel.variantId]: false }]]);
  });

  it('stops at the most that a line may hold, and starts over with another colour', async () => {
    const { page } = await showSample(samples.towel);
    choose('Color - Navy');
    for (let press = 0; press < 31; press++) step('Hand Towel', 'Increase');
    expect(page.choice.selection.primarysize).toBe('30');

    choose('Color - Sage');
    expect(page.choice.selection.primarysize).toBeUndefined();
    expect(row('Hand Towel').getByText('qty')).toBeVisible();
    expect(row('Bath Sheet').getByRole('button', { name: 'Waitlist' })).toBeVisible();
  });
});

describe('sheeting', () => {
  async function pick(
    piece: string,
    size?: string,
    close = () => fireEvent.press(screen.getByText('Apply')),
  ) {
    const [opener] = row(piece).getAllByRole('button', { name: 'Product size picker' });
    if (opener) fireEvent.press(opener);
    if (size) fireEvent(screen.UNSAFE_getByType(Picker), 'valueChange', size);
    close();
    await waitForElementToBeRemoved(() => screen.queryByText('Apply'));
  }
  const pressBackdrop = () => fireEvent(screen.getByTestId('sheet-backdrop'), 'responderRelease');

  it('keeps one variant for each piece, and asks for a quantity', async () => {
    const { page } = await showSample(samples.sheeting);

    await pick('Fitted');
    expect(row('Fitted').getByText('Twin - $95.00')).toBeVisible();
    expect(page.choice.errors).toEqual({ primarysize: 'Select Quantity', secondarysize: '' });

    step('Fitted', 'Increase');
    await pick('Fitted', 'King', pressBackdrop);
    await pick('Fitted');
    expect(page.choice.variants).toMatchObject([{ quantity: 1, price: usd(95) }]);
    expect(page.choice.errors).toEqual({ primarysize: '', secondarysize: '' });

    await pick('Fitted', 'King');
    expect(page.choice.variants).toMatchObject([{ price: usd(165) }]);
    expect(row('Fitted').getByText('qty')).toBeVisible();
  });

  it('marks a sold-out size, and forgets every size with another colour', async () => {
    const { page } = await showSample(samples.sheeting);
    await pick('Flat', 'Twin');
    expect(row('Flat').getByRole('button', { name: 'Waitlist' })).toBeVisible();

    choose('Color - Oatmeal');
    expect(page.choice.variants).toEqual([]);
    expect(screen.queryByText(/Twin/)).toBeNull();
  });
});
