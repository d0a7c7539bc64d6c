/*
 * Renders the whole product page against the sandbox shop and presses its controls as a shopper
 * would. Products are loaded through the real data source, and results are read from the screen,
 * the navigator's mock and the sandbox's basket and request log. Many cases are about timing: a
 * request is stalled or broken, something else is chosen meanwhile, and then the answer arrives.
 * Screens opened from the page are not rendered; the tests take the callbacks handed to them and
 * call those directly.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedProduct } from '@/commerce/records/product';
import { CTA_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import type { MonogrammingRouteData } from '@/foundation/destinations/product';
import { sleep } from '@/foundation/utils/sleep';
import { Image } from '@/platform/image/Image';
import { sampleStores, samples, sampleZipCodes } from '@/sandbox/catalogue/samples';
import { requestsTo } from '@/testing/commerce';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { setOnline } from '@/testing/device';
import { fillBag } from '@/testing/openBag';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import type { HandlePressAddToCart } from './bag/useAddToBag';
import { PDPComponent } from './PDPComponent';
import type { PDPComponentProps } from './types';

const { polo, monogram, giftBox, towel } = samples;
/**
 * The variant that the basket should hold after White and L have been pressed.
 */
const WHITE_L = '100001204';

const load = (id: string, zipCode?: string) => commerceDataSource.fetchProduct(id, zipCode);

/**
 * The extra props are spread last, so a test can replace any of the defaults.
 */
const page = (originalProduct: NormalizedProduct, props?: Partial<PDPComponentProps>) => (
  <PDPComponent
    componentId="product"
    originalProduct={originalProduct}
    requestedInvalidZipCode=""
    onRefreshOriginalProduct={async () => undefined}
    onScrollEvent={undefined}
    {...props}
  />
);

/**
 * Waits for the control to appear, and the asynchronous `act` lets the updates that follow the
 * press settle.
 */
async function press(name: string | RegExp, role = 'button') {
  const control = await screen.findByRole(role, { name });
  await act(async () => fireEvent.press(control));
}
/**
 * Found by test id because its name changes with the selection. It does not wait for the outcome,
 * which lets a test step in before the press has been handled.
 */
const pressFooterButton = () => fireEvent.press(screen.getByTestId('product-cta'));
const heroPictures = () => screen.queryAllByRole('button', { name: 'Expand product image' });
/**
 * Undefined as long as there is no basket, which is why some tests fall back to an empty list.
 */
const addedLines = () => sandbox().shop.readBasket()?.lines;

/** What the page handed to the screen that it opened at `path`. */
async function routeDataOf<Data>(open: jest.Mock, path: string): Promise<Data> {
  // The wait accepts any call with this path, but the data is taken from the last one, so nothing
  // else may be opened in between.
  await waitFor(() => expect(open).toHaveBeenCalledWith(path, expect.anything()));
  return open.mock.lastCall[1];
}

describe('in the overlay', () => {
  it('shows the pictures and the content of a product without options', async () => {
    const product = await load(giftBox.id);
    // Guards the sample: with options the test would no longer cover the case in its name.
    expect(product.options ?? []).toEqual([]);
    renderWithApp(page(product, { fromAnimatedScreen: true }));

    expect(heroPictures()).not.toEqual([]);
    await screen.findByRole('heading', { name: giftBox.name });
  });

  it('builds the content at once when there is no picture, and the carousels when the shopper scrolls', async () => {
    // Both sources of pictures are emptied, so there is no hero to wait for.
    const product = { ...(await load(polo.id)), images: [], imageGroups: {} };
    renderWithApp(page(product, { fromAnimatedScreen: true }));

    expect(heroPictures()).toEqual([]);
    const title = screen.getByRole('heading', { name: polo.name });
    await screen.findByText('Share this product');
    // The rest of the content is there by now, so the missing carousel is being held back and not
    // merely late.
    expect(screen.queryByText('You May Also Like')).toBeNull();
    // A scroll by a single point is enough to count.
    fireEvent.scroll(title, { nativeEvent: { contentOffset: { y: 1 } } });
    await screen.findByText('You May Also Like');
  });

  it('waits for the hero, goes on when its pictures fail, and shows them once the connection is back', async () => {
    renderWithApp(page(await load(polo.id), { fromAnimatedScreen: true }));
    // With pictures to load, the content must not be there yet.
    expect(screen.queryByRole('heading', { name: polo.name })).toBeNull();

    // The props are gathered before the first error is fired, as each error may render the page
    // anew and remove pictures.
    for (const picture of screen.UNSAFE_getAllByType(Image).map(({ props }) => props)) {
      act(() => void picture.onError?.());
    }
    expect(heroPictures()).toEqual([]);
    await screen.findByRole('heading', { name: polo.name });

    // Going offline first makes the return of the connection a real change.
    act(() => setOnline(false));
    act(() => setOnline(true));
    expect(heroPictures()).not.toEqual([]);
  });
});

type Monogramming = Pick<MonogrammingRouteData, 'onApplyPersonalizeOptions'>;
/**
 * The two fields end up in different places of the basket line: `OMS_TC1` among its options,
 * `c_productIntitials` in its custom attributes.
 */
const MONOGRAM = { OMS_TC1: 'M1225', c_productIntitials: 'ML' };

/** Gives the function with which the monogramming screen puts the monogram on, or takes it off. */
async function openMonogramming({ open }: { open: jest.Mock }) {
  await press(/MONOGRAMMING AVAILABLE/);
  const { onApplyPersonalizeOptions } = await routeDataOf<Monogramming>(open, '/monogramming');
  // The switch is keyed by the variant the page was opened with, even where a test picks another
  // size afterwards.
  return (isOn: boolean) => act(() => onApplyPersonalizeOptions(MONOGRAM, { [monogram.variantId]: isOn }));
}

async function addToBag() {
  // Suits a page with a complete selection; otherwise the confirmation does not come and the wait
  // fails.
  pressFooterButton();
  await screen.findByText('Item Added to Bag');
}

describe('a monogram', () => {
  it('is added with its initials, and without same-day delivery', async () => {
    const product = await load(monogram.id, sampleZipCodes.sameDay);
    const { navigator } = renderWithApp(page(product, { preselectedVariantID: monogram.variantId }));
    // The verdict has to be on the page first, or its absence after the monogram would prove
    // nothing.
    await screen.findByText(/Eligible for Same Day Delivery/);

    (await openMonogramming(navigator))(true);
    expect(screen.queryByText(/Same Day Delivery/)).toBeNull();
    expect(screen.getByText(/not available for in-store pick up/)).toBeOnTheScreen();

    await addToBag();
    expect(addedLines()).toMatchObject([
      {
        options: expect.arrayContaining([
          { id: 'monogramType', valueId: 'Yes' },
          { id: 'OMS_TC1', valueId: 'M1225' },
        ]),
        custom: { c_isMonogramProduct: true, c_productIntitials: 'ML' },
      },
    ]);
    // The product was loaded with this zip code, so it could slip into the add; the quotes make
    // the search match a whole value.
    expect(JSON.stringify(requestsTo(/POST .*\/items/))).not.toContain(`"${sampleZipCodes.sameDay}"`);
  });

  it('stays on the shirt, and is shown, until the shirt is in the bag', async () => {
    const { navigator } = renderWithApp(
      page(await load(monogram.id), { preselectedVariantID: monogram.variantId }),
    );
    (await openMonogramming(navigator))(true);
    // The sizes are chosen after the monogram was put on, so it has to pass to a variant other
    // than the one it was made for.
    await press('M', 'radio');
    await press('L', 'radio');
    expect(screen.getByText(/Monogrammed/i)).toBeOnTheScreen();

    sandbox().breakRequest(/POST .*\/items/, { status: 400 });
    pressFooterButton();
    // Makes sure that the broken request was really sent before the button is checked; it may
    // still be enabled just after the press.
    await waitFor(() => expect(requestsTo(/POST .*\/items/)).toHaveLength(1));
    await waitFor(() => expect(screen.getByTestId('product-cta')).toBeEnabled());
    // The refused add must leave the size in place, as the next press relies on it.
    expect(screen.getByRole('radio', { name: 'L' })).toBeChecked();

    await addToBag();
    // The line is for the newly chosen variant and still has the initials.
    expect(addedLines()).toMatchObject([
      { variantId: '100009104', custom: { c_isMonogramProduct: true, c_productIntitials: 'ML' } },
    ]);
  });

  it('that was taken off leaves nothing on the shirt', async () => {
    const { navigator } = renderWithApp(
      page(await load(monogram.id), { preselectedVariantID: monogram.variantId }),
    );
    const apply = await openMonogramming(navigator);
    apply(true);
    apply(false);
    expect(screen.queryByText(/Monogrammed/i)).toBeNull();

    await addToBag();
    // An exact comparison, unlike the partial ones above, so leftover initials would fail it.
    expect(addedLines()?.[0]?.custom).toEqual({ c_isMonogramProduct: false, c_masterProdId: monogram.id });
  });
});

test('the confirmation shows what this press has added, not all that the bag has of it', async () => {
  // The bag starts with two lines of the same variant, one for a store and one for delivery, each
  // with two pieces.
  const store = await fillBag([
    { ...polo, storeId: sampleStores.stocked, quantity: 2 },
    { ...polo, quantity: 2 },
  ]);
  // One more piece is added to a bag that has two for delivery. A confirmation for all three would
  // read 3 x $110.00 = $330.00, and just the page's own price would match.
  renderWithApp(page(await load(polo.id), { preselectedVariantID: polo.variantId }), { store });
  await addToBag();
  // The page's price, and the line's.
  expect(screen.getAllByText('$110.00')).toHaveLength(2);
});

test('a product that comes in one form only is added as itself', async () => {
  const product = await load(giftBox.id);
  // Without variants there is nothing to choose, so the product's own id goes into the bag.
  expect(product.variants).toEqual([]);
  renderWithApp(page(product));

  await waitFor(() => expect(screen.getByTestId('product-cta')).toHaveAccessibleName('Add to bag'));
  pressFooterButton();
  await screen.findByText('Item Added to Bag');
  expect(addedLines()).toMatchObject([{ variantId: giftBox.id }]);
});

describe('what the shopper has chosen', () => {
  // Checks name and state together, as the button may show its final name while it is still
  // disabled by an add.
  const mainButton = (name: string) =>
    waitFor(() => {
      expect(screen.getByTestId('product-cta')).toHaveAccessibleName(name);
      expect(screen.getByTestId('product-cta')).toBeEnabled();
    });

  it('is in the bag after an add, and not what the page was opened with; the colour stays', async () => {
    renderWithApp(page(await load(polo.id), { preselectedVariantID: polo.variantId }));
    await press('Color - White', 'radio');
    await press('L', 'radio');
    pressFooterButton();
    await screen.findByText('Item Added to Bag');

    // The size is cleared after the add. Were the page to fall back to the variant it was opened
    // with, the button would read "Add to bag" again.
    await mainButton('Select Size');
    expect(screen.getByRole('radio', { name: 'Color - White' })).toBeChecked();
    pressFooterButton();
    // Outlasts the button's waiting time, so a second line would have had its chance to appear
    // before the basket is read.
    await act(() => sleep(CTA_DEBOUNCE_TIMEOUT + 100));
    // The array must match in length too, so one line is all the basket may have.
    expect(addedLines()).toMatchObject([{ variantId: WHITE_L }]);
  });

  it('stays when it is chosen during an add, whose answer it outlives', async () => {
    renderWithApp(page(await load(polo.id), { preselectedVariantID: polo.variantId }));
    // Holds the add open so that the shopper can choose something else before it is answered.
    const slow = sandbox().breakRequest(/POST .*\/items/, 'stall');
    pressFooterButton();
    // The request must have left with the old choice before the new one is made.
    await act(() => slow.reached);
    await press('Color - White', 'radio');
    await press('L', 'radio');
    slow.mend();
    await screen.findByText('Item Added to Bag');

    // After an ordinary add the size is cleared; here it belongs to a later choice, and the answer
    // to the earlier add must not remove it.
    await mainButton('Add to bag');
    expect(screen.getByRole('radio', { name: 'Color - White' })).toBeChecked();
    expect(screen.getByRole('radio', { name: 'L' })).toBeChecked();
  });

  it('stays when the add fails', async () => {
    renderWithApp(page(await load(polo.id)));
    await press('Color - White', 'radio');
    await press('L', 'radio');
    const { reached } = sandbox().breakRequest(/POST .*\/items/, { status: 400 });
    pressFooterButton();
    // Waits until the request has reached the sandbox, so the state checked next is the one after
    // a real attempt.
    await act(() => reached);

    await mainButton('Add to bag');
    expect(screen.getByRole('radio', { name: 'Color - White' })).toBeChecked();
  });

  it('goes over to another fit, as far as that offers it', async () => {
    renderWithApp(page(await load(samples.fitSet.id), { preselectedVariantID: samples.fitSet.variantId }));
    await press('Color - Rose', 'radio');
    await press('L', 'radio');
    // Changing the fit leads to other variants, so colour and size have to be found again among
    // them.
    await press('Custom Slim', 'radio');

    expect(screen.getByRole('radio', { name: 'Color - Rose' })).toBeChecked();
    expect(screen.getByRole('radio', { name: 'L' })).toBeChecked();
  });

  it('stays when the product is loaded again', async () => {
    const product = await load(polo.id);
    renderWithApp(page(product, { preselectedVariantID: polo.variantId }));
    await press('Color - White', 'radio');
    // A copy with the same content is what a reload looks like to the page: a new object, still
    // with the old preselection, which must not win over the shopper's choice.
    screen.rerender(page({ ...product }, { preselectedVariantID: polo.variantId }));
    expect(screen.getByRole('radio', { name: 'Color - White' })).toBeChecked();
  });
});

test('the button asks for no size that was chosen just after its press', async () => {
  renderWithApp(page(await load(polo.id)));
  pressFooterButton();
  // Pressed within the button's waiting time, so the handler has to look at the selection as it is
  // afterwards and not as it was at the press.
  await press('M', 'radio');
  await act(() => sleep(CTA_DEBOUNCE_TIMEOUT + 100));
  expect(screen.getByTestId('product-cta')).toHaveAccessibleName('Add to bag');
});

test('the store finder needs a size, and adds it for pick-up without the page’s confirmation', async () => {
  const { navigator } = renderWithApp(page(await load(polo.id)));
  // Cleared after rendering, so that scrolling done while the page was set up does not count.
  const scrollTo = jest.mocked(ScrollView.prototype.scrollTo).mockClear();
  await press('Find in store');
  expect(scrollTo).toHaveBeenCalledWith(expect.objectContaining({ y: expect.any(Number) }));
  expect(screen.getAllByText('Select Size')).toHaveLength(2);
  // Without a size the press just scrolls and asks for one; the store screen stays closed.
  expect(navigator.open).not.toHaveBeenCalled();

  await press('M', 'radio');
  await press('Find in store');
  const { addToCart } = await routeDataOf<{ addToCart: HandlePressAddToCart }>(
    navigator.open,
    `/product/${polo.variantId}/store`,
  );
  // Calls the function as the store screen would, with the store that was picked there.
  await act(() => addToCart(false, false, sampleStores.stocked, true));

  expect(addedLines()).toMatchObject([{ variantId: polo.variantId, storeId: expect.any(String) }]);
  // The add has succeeded, yet this page must not confirm it.
  expect(screen.queryByText('Item Added to Bag')).toBeNull();
});

describe('a product of the shopper’s own design', () => {
  const { designed, partnerDesigned } = samples;
  // The designer is recognised by the id in its address, so a scanned variant has to be passed on
  // as itself and not as its master product.
  const designerOf = (id: string) => ({ uri: expect.stringContaining(`/${id}.html`) });
  // Adds a second size, so that a choice is open. The designer is expected all the same, without a
  // question about the size.
  const unsized = async () => {
    const product = await load(designed.id);
    const [size] = product.options ?? [];
    if (!size?.values[0]) throw new Error('It comes in sizes');
    const values = [...size.values, { ...size.values[0], value: 'Large', name: 'Large' }];
    return { ...product, options: [{ ...size, values }] };
  };

  // Four ways to arrive at such a product. The last column is the id that the designer's address
  // must contain.
  it.each([
    ['its link', () => load(designed.id), designed.id],
    ['a scanned tag', () => load(designed.variantId), designed.variantId],
    ['the partner', () => load(partnerDesigned.id), partnerDesigned.id],
    ['a link, in sizes', unsized, designed.id],
  ])('that %s has brought goes to the designer, and not into the bag', async (_, find, id) => {
    const { navigator } = renderWithApp(page(await find()));
    expect(screen.getByTestId('product-cta')).toHaveAccessibleName('Add to bag');
    pressFooterButton();
    await waitFor(() =>
      expect(navigator.push).toHaveBeenCalledWith('/external', expect.objectContaining(designerOf(id))),
    );
    // The button reads "Add to bag" here too, so the basket has to be checked as well as the
    // navigation.
    expect(addedLines() ?? []).toEqual([]);
  });

  it('is not collected from a store either, and says so first', async () => {
    // The flag is set by hand to have the store link on the page.
    const product = { ...(await load(designed.id)), c_displayFindInStoreOption: true };
    const { navigator } = renderWithApp(page(product));
    expect(screen.getByText(/not available for in-store pick up/)).toBeOnTheScreen();
    await press('Find in store');
    const { addToCart, productVariantPersonalized } = await routeDataOf<{
      addToCart: HandlePressAddToCart;
      productVariantPersonalized: boolean;
    }>(navigator.open, `/product/${designed.variantId}/store`);
    expect(productVariantPersonalized).toBe(true);
    // The function handed to the store screen leads to the designer as well, so this way round the
    // footer's button does not fill the bag either.
    await act(() => addToCart(false, false, undefined, true));
    expect(navigator.push).toHaveBeenCalledWith(
      '/external',
      expect.objectContaining(designerOf(designed.id)),
    );
    expect(addedLines() ?? []).toEqual([]);
  });

  it('that has sold out offers to say when it is back', async () => {
    // Sold out before loading, so the product already arrives without stock.
    sandbox().shop.sellOut(designed.variantId);
    const { navigator } = renderWithApp(page(await load(designed.id)));
    expect(screen.getByTestId('product-cta')).toHaveAccessibleName('Notify me when available');
    pressFooterButton();
    // The press is handled after a delay; without this wait the check below would pass too early.
    await act(() => sleep(CTA_DEBOUNCE_TIMEOUT + 100));
    expect(navigator.push).not.toHaveBeenCalled();
  });
});

describe('the delivery verdict', () => {
  // Anchored at the start, so that a "Not Eligible" verdict cannot pass for it.
  const ELIGIBLE = /^Same Day Delivery Eligible/;

  async function submitZipCode(zipCode: string) {
    // The sheet may be open already, recognised by its title; otherwise the link with the current
    // zip code opens it.
    if (!screen.queryByText('Get It Fast')) await press('Edit SDD zip code');
    fireEvent.changeText(screen.getByLabelText('Enter your zip code*'), zipCode);
    await press('Submit SDD zip code');
  }

  it('is never that of an earlier zip code', async () => {
    renderWithApp(
      page(await load(polo.id, sampleZipCodes.sameDay), { preselectedVariantID: polo.variantId }),
    );
    await screen.findByText(ELIGIBLE);

    // Two sizes are judged with the first zip code, so there are earlier answers that could
    // wrongly be used again.
    await press('L', 'radio');
    await screen.findByText(ELIGIBLE);
    await submitZipCode(sampleZipCodes.neither);
    await waitFor(() => expect(screen.queryByText('Get It Fast')).not.toBeOnTheScreen());

    // M was judged eligible before the zip code changed. Its old verdict must not show even for a
    // moment while the new one is asked for.
    await press('M', 'radio');
    expect(screen.queryByText(ELIGIBLE)).not.toBeOnTheScreen();
    await screen.findByText(/Not Eligible/);
  });

  it('is withheld after a failure, which the page tells, and asked for again', async () => {
    renderWithApp(page(await load(polo.id, sampleZipCodes.sameDay)));
    sandbox().breakRequest(`/products/${polo.variantId}?`, { status: 500 });
    await press('M', 'radio');
    await screen.findByText('Something went wrong, please try again later');
    // Neither a verdict nor the hint to select a size may stand in for the failed answer.
    expect(screen.queryByText(/Eligible|Select a size/)).toBeNull();

    await press('Try again');
    await screen.findByText(ELIGIBLE);
  });

  it('is asked for with the new zip code for every towel that has a quantity', async () => {
    renderWithApp(page(await load(towel.id, sampleZipCodes.neither)));
    // Each row has its own quantity, and raising two of them makes two variants that need a
    // verdict.
    for (const size of ['Hand Towel', 'Bath Towel']) {
      const row = within(await screen.findByLabelText(size));
      fireEvent.press(row.getByRole('button', { name: 'Increase product quantity' }));
    }
    await screen.findByText(/Not Eligible/);
    await submitZipCode(sampleZipCodes.sameDay);
    await screen.findByText(ELIGIBLE);
    // The pattern covers variants 100030102 and 100030103 together with the new zip code, so two
    // matches are one request for each.
    expect(requestsTo(new RegExp(`/products/10003010[23].*=${sampleZipCodes.sameDay}`))).toHaveLength(2);
  });

  it('is for the place that the shopper names, however late the answer for their address comes', async () => {
    const store = createTestStore();
    await signInMember(store);
    // Keeps the lookup for the member's own address waiting while the shopper names another place.
    const slow = sandbox().breakRequest('userZipCode=', 'stall');
    renderWithApp(page(await load(polo.id)), { store });
    await act(() => slow.reached);

    await submitZipCode(sampleZipCodes.neither);
    await waitFor(() => expect(screen.queryByText('Get It Fast')).not.toBeOnTheScreen());
    slow.mend();
    // Gives the late answer time to arrive and do its damage, if it could.
    await act(() => sleep(300));
    const link = screen.getByRole('button', { name: 'Edit SDD zip code' });
    expect(link).toHaveTextContent(sampleZipCodes.neither);
  });

  it('stands while a zip code is refused or cannot be asked for', async () => {
    renderWithApp(
      page(await load(polo.id, sampleZipCodes.sameDay), { preselectedVariantID: polo.variantId }),
    );
    await screen.findByText(ELIGIBLE);
    // First the service fails, then the zip code itself is refused. Each has its own message, and
    // neither may replace the place that was accepted before.
    sandbox().breakRequest(`userZipCode=${sampleZipCodes.neither}`, { status: 503 });
    await submitZipCode(sampleZipCodes.neither);
    await screen.findByText('Something went wrong, please try again later');
    await submitZipCode(sampleZipCodes.unknown);
    await screen.findByText('We’re sorry, we couldn’t find results for your search');
    await press('Close modal');
    await screen.findByText(ELIGIBLE);
  });

  it('is asked for again when the product is, as the variant may have sold out', async () => {
    const reload = async () =>
      page(await load(polo.id, sampleZipCodes.sameDay), { preselectedVariantID: polo.variantId });
    renderWithApp(await reload());
    await screen.findByText(ELIGIBLE);

    // The stock changes between two loads of the same variant and zip code, so a verdict kept
    // under those two alone would be out of date.
    sandbox().shop.sellOut(polo.variantId);
    screen.rerender(await act(reload));
    await screen.findByText(/Not Eligible/);
  });
});

describe('a refused zip code', () => {
  const SHEET = 'Get It Fast';

  it('is told once, not again after each monogram', async () => {
    const product = await load(monogram.id, sampleZipCodes.sameDay);
    const { navigator } = renderWithApp(
      page(product, { preselectedVariantID: monogram.variantId, requestedInvalidZipCode: '00000' }),
    );
    await screen.findByText(SHEET);
    await press('Close modal');
    await waitFor(() => expect(screen.queryByText(SHEET)).not.toBeOnTheScreen());

    const apply = await openMonogramming(navigator);
    // Putting the monogram on removes the delivery block and taking it off brings it back, which
    // could open the sheet a second time.
    apply(true);
    apply(false);
    // The block has to be back before the sheet's absence means anything.
    await screen.findByText(/Same Day Delivery/);
    expect(screen.queryByText(SHEET)).toBeNull();
  });

  it('is of no interest where nothing is delivered the same day', async () => {
    // With the block turned off, the refused zip code in the props has nothing to apply to.
    const product = { ...(await load(polo.id)), c_displaySDDBlock: false };
    renderWithApp(page(product, { requestedInvalidZipCode: '00000' }));
    // Waits for the content, so that the sheet is looked for on a finished page.
    await screen.findByText(polo.name);
    expect(screen.queryByText(SHEET)).toBeNull();
  });
});

test('the same piece under another brand is linked by that brand', async () => {
  const { id } = samples.saleRangeFull;
  // The other product is known to the page by its id alone; the brand in the link has to be looked
  // up.
  const { navigator } = renderWithApp(page({ ...(await load(polo.id)), alsoAvailable: [id] }));

  await press('Original Label', 'link');
  expect(navigator.open).toHaveBeenCalledWith(`/product/${id}`, { category: 'men-coats-jackets' });
});
