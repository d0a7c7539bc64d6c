/*
 * Exercises the home goods page in a rendered app against a sandbox shop, pressing controls as a
 * shopper would and then checking the screen, the basket and the requests. Most tests start with
 * show, which fetches a sample and waits for a settled page; LoadedPage uses the real loader where
 * the product must be fetched again. Failures come from breakRequest, and its place matters:
 * before show it hits the first load, after show only later requests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedProduct } from '@/commerce/records/product';
import { useInitPDP } from '@/features/product/ProductPage/page/useInitPDP';
import type { PDPComponentProps } from '@/features/product/ProductPage/types';
import { samples } from '@/sandbox/catalogue/samples';
import { requestsTo } from '@/testing/commerce';
import { fakeDevice, setAppState } from '@/testing/device';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { sentTo } from '@/testing/vendors';
import { PDPHomeComponent } from './PDPHomeComponent';

const { lamp, sofa, woolSofa } = samples;
/**
 * The variant behind the Polished Nickel swatch.
 */
const NICKEL_LAMP = '100040201';
/**
 * Begins with 100071, the fragment by which later tests break the requests for this linked fabric.
 */
const INK_SOFA = '100071201';
const LOAD_ERROR = 'Something went wrong, please select options again';

/**
 * Throws if two buttons match, so it cannot be used while the options sheet shows a second one.
 */
const cta = () => screen.getByTestId('product-cta');
/**
 * A string name must match in full, so a swatch that cannot be bought is found only with ',
 * unavailable' added.
 */
const swatch = (name: string) => screen.getByRole('radio', { name: `Color - ${name}` });
/**
 * Waits for the control to appear, and the async act lets work started by the press settle before
 * the test goes on.
 */
async function press(name: string, role = 'button') {
  const control = await screen.findByRole(role, { name });
  await act(async () => fireEvent.press(control));
}
/**
 * The button is disabled while details load, so its being enabled serves as the sign that they are
 * in.
 */
const detailsLoaded = () => waitFor(() => expect(cta()).toBeEnabled());

/**
 * The change argument alters the fetched product before the page sees it, and props are spread
 * last so that they can override the defaults.
 */
async function show(
  id: string,
  props?: Partial<PDPComponentProps>,
  change = (product: NormalizedProduct) => product,
) {
  const rendered = renderWithApp(
    <PDPHomeComponent
      componentId="product"
      originalProduct={change(await commerceDataSource.fetchProduct(id))}
      requestedInvalidZipCode=""
      onRefreshOriginalProduct={async () => undefined}
      onScrollEvent={undefined}
      {...props}
    />,
  );
  // Both waits are needed for a settled page: the button becomes usable, and the delivery section
  // has been drawn.
  await detailsLoaded();
  await screen.findByRole('button', { name: 'Shipping & Delivery' });
  return rendered;
}

/** The page with its real loader, which fetches the product again after a refused add. */
function LoadedPage({ id }: { id: string }) {
  const { originalProduct, ...load } = useInitPDP(id);
  const page = { ...load, componentId: 'product', onScrollEvent: undefined };
  // Renders nothing until the loader has a product, so callers must wait for the first control.
  return originalProduct && <PDPHomeComponent {...page} originalProduct={originalProduct} />;
}

/**
 * The basket is read only after the notice confirms the add. The match on the list also fixes its
 * length, so a second line would fail.
 */
async function expectAdded(variantId: string) {
  fireEvent.press(cta());
  await screen.findByText('Item Added to Bag');
  expect(sandbox().shop.readBasket()?.lines).toMatchObject([{ variantId, quantity: 1 }]);
}

test('nothing is added or wished for while details load, and their late answer does not undo a later choice', async () => {
  await show(lamp.id);
  // Fetched before the method is mocked, so the held answer is a real document.
  const document = await commerceDataSource.rawFetchProduct(NICKEL_LAMP);
  // Replaced as soon as the promise below is built; calling it then releases the answer.
  let answer = () => {};
  // Holds back only the next call; later ones reach the real method.
  jest
    .spyOn(commerceDataSource, 'rawFetchProduct')
    .mockReturnValueOnce(new Promise((resolve) => (answer = () => resolve(document))));

  // Starts the load that hangs, during which neither the bag nor the wishlist may take the
  // product.
  fireEvent.press(swatch('Polished Nickel'));
  expect(cta()).toBeDisabled();
  expect(screen.getByRole('button', { name: 'Favorite' })).toBeDisabled();
  fireEvent.press(swatch('Natural Brass'));
  // The nickel details arrive after brass has been chosen, and must not bring nickel back.
  await act(async () => answer());

  await expectAdded(lamp.variantId);
});

test('a failed load clears the variant, and a choice from the cache clears the error without a request', async () => {
  await show(lamp.id);
  // Set after the first load, so only the nickel variant fails.
  sandbox().breakRequest(`/products/${NICKEL_LAMP}?`, { status: 404 });

  fireEvent.press(swatch('Polished Nickel'));
  await screen.findByText(LOAD_ERROR);
  // With no variant left, the press adds nothing and the button asks for a colour instead.
  fireEvent.press(cta());
  await screen.findByRole('button', { name: 'Select Color' });

  await press('Color - Natural Brass', 'radio');
  expect(screen.queryByText(LOAD_ERROR)).toBeNull();
  // The single request is that of the first load, which shows that going back to brass was served
  // from the cache.
  expect(requestsTo(`/products/${lamp.variantId}?`)).toHaveLength(1);
  await expectAdded(lamp.variantId);
});

test('details that could not be read come at a second press, with the next return, or with those of the linked fabrics', async () => {
  await show(lamp.id);
  // Up to four requests fail, unless mend ends the outage earlier.
  const outage = sandbox().breakRequest(`/products/${NICKEL_LAMP}?`, { status: 503 }, { times: 4 });
  fireEvent.press(swatch('Polished Nickel'));
  await screen.findByText(LOAD_ERROR);
  outage.mend();
  // Pressing the swatch that is already chosen has to count as a retry.
  fireEvent.press(swatch('Polished Nickel'));
  await detailsLoaded();
  expect(screen.queryByText(LOAD_ERROR)).toBeNull();

  // The pattern covers each id that starts with 100040, and the endless count keeps the failure up
  // until it is mended.
  const bronze = sandbox().breakRequest(
    /products\/100040\d+\?/,
    { status: 503 },
    { times: Number.POSITIVE_INFINITY },
  );
  fireEvent.press(swatch('Bronze'));
  await screen.findByText(LOAD_ERROR);
  bronze.mend();
  // Leaving and coming back is the only trigger here; no swatch is pressed after the mend.
  act(() => setAppState('background'));
  act(() => setAppState('active'));
  await waitFor(() => expect(screen.queryByText(LOAD_ERROR)).not.toBeOnTheScreen());
  // The lamp page has to go before the sofa is rendered, or queries on the screen could find both.
  screen.unmount();

  // Broken before show and never mended, so the sofa's details can come only with those of its
  // linked fabrics.
  sandbox().breakRequest(
    `/products/${sofa.variantId}?`,
    { status: 503 },
    { times: Number.POSITIVE_INFINITY },
  );
  await show(sofa.id);
  await waitFor(() => expect(screen.queryByText(LOAD_ERROR)).not.toBeOnTheScreen());
  await expectAdded(sofa.variantId);
});

test('a button that has asked for a colour opens the options at the next press, and adds from there', async () => {
  await show(lamp.id);
  sandbox().breakRequest(`/products/${NICKEL_LAMP}?`, { status: 404 });
  fireEvent.press(swatch('Polished Nickel'));
  await screen.findByText(LOAD_ERROR);
  fireEvent.press(cta());
  // The first press turned the button into Select Color; this second one opens the sheet.
  await press('Select Color');

  // Two buttons with the same test id mean that the sheet is open over the page.
  await waitFor(() => expect(screen.getAllByTestId('product-cta')).toHaveLength(2));
  // The sheet is drawn after the page, so the last match is the one inside it. The fallback to the
  // root only satisfies the type for an empty list.
  const inSheet = (controls: ReactTestInstance[]) => controls.at(-1) ?? screen.root;
  fireEvent.press(inSheet(screen.getAllByRole('radio', { name: 'Color - Natural Brass' })));
  fireEvent.press(inSheet(screen.getAllByTestId('product-cta')));
  await screen.findByText('Item Added to Bag');
});

test('a swatch that no variant carries leaves nothing to add', async () => {
  // Removes the Bronze variants but leaves the option itself, so the swatch is still drawn with
  // nothing behind it.
  await show(lamp.id, {}, (product) => ({
    ...product,
    variants: product.variants.filter(({ optionValues }) => optionValues[0]?.value !== 'Bronze'),
  }));

  fireEvent.press(swatch('Bronze, unavailable'));
  fireEvent.press(cta());

  await screen.findByRole('button', { name: 'Select Color' });
  // The fallback covers a shop in which no basket was ever created.
  expect(sandbox().shop.readBasket()?.lines ?? []).toEqual([]);
});

test("linked upholstery comes in one batch, is counted by material, and can't always be bought here", async () => {
  await show(sofa.id);
  await press('Open materials filter');
  // The counts are of fabrics per material, 4 + 3 + 1 = 8 in all.
  for (const row of ['Linen (4)', 'Wool (3)', 'Leather (1)']) expect(screen.getByText(row)).toBeOnTheScreen();
  await press('Material refinement - Leather', 'checkbox');
  await press('Apply filters');
  // The filter has to be gone before the swatches of the page are counted.
  await waitFor(() => expect(screen.queryAllByText('Refine By').length).toBe(0));
  // Leather has a count of 1, so one swatch is left.
  expect(screen.getAllByRole('radio')).toHaveLength(1);

  await press('Color - Chestnut Leather, unavailable', 'radio');

  expect(screen.getByText('This product is not shoppable via the app.')).toBeOnTheScreen();
  expect(screen.getByText('84 Inch')).toBeOnTheScreen();
  // The size is checked as an accessibility value too, since a screen reader gets it from there
  // and not from the visible text.
  expect(screen.getByRole('button', { name: 'Size' })).toHaveAccessibilityValue({ text: '84 Inch' });
  expect(screen.queryByRole('button', { name: 'Shipping & Delivery' })).toBeNull();
  // The batch already carried the details, so no request for this single product may appear.
  expect(requestsTo('/products/100072101?')).toEqual([]);
});

test('a linked fabric that sells out under the press stays chosen, with a notice to sign up for', async () => {
  // Needs the real loader, because the refresh callback that show passes does nothing and the
  // sell-out would not reach the page.
  renderWithApp(<LoadedPage id={sofa.id} />);
  await press('Color - Ink Herringbone', 'radio');
  await detailsLoaded();
  // Done after the details have loaded, so the page still takes the fabric to be in stock when the
  // button is pressed.
  sandbox().shop.sellOut(INK_SOFA);
  fireEvent.press(cta());

  await screen.findByRole('button', { name: 'Notify me when available' });
  expect(screen.getByText('Out of stock')).toBeOnTheScreen();
  // The swatch changes its name to unavailable but must remain the checked one.
  expect(swatch('Ink Herringbone, unavailable')).toBeChecked();
});

test('a line of a linked fabric cannot be updated before that fabric has arrived', async () => {
  // A stalled request neither answers nor fails until it is mended.
  const linked = sandbox().breakRequest('100071', 'stall');
  const editing = { editCartItemMode: true, editableCartItemID: 'line', preselectedVariantID: INK_SOFA };
  // Not awaited yet: show finishes only when the button is enabled, which the stalled request
  // prevents.
  const page = show(sofa.id, editing);
  // Makes sure that the request is really under way before the button is checked.
  await linked.reached;
  // Known from the details of the variant that stands in.
  await screen.findByText('This item ships with white glove delivery');
  expect(cta()).toBeDisabled();

  linked.mend();
  // With the fabric delivered, show can finish and the line's own swatch is selected.
  await page;
  expect(swatch('Ink Herringbone')).toBeChecked();
});

test('a line whose linked fabrics cannot be read is neither shown nor saved in another, and a retry brings its own', async () => {
  // Set before show, so the linked fabrics are missing from the start.
  sandbox().breakRequest('100071', { status: 500 });
  const editing = { editCartItemMode: true, editableCartItemID: 'line', preselectedVariantID: INK_SOFA };
  await show(sofa.id, editing);
  await screen.findByText('Something went wrong, please try again later');
  // No swatch may be checked, or the line would appear to be in a fabric that it does not have.
  expect(screen.queryAllByRole('radio', { checked: true })).toEqual([]);

  fireEvent.press(cta());
  await screen.findByRole('button', { name: 'Select Color' });
  // A press without a variant must not send an update of the line.
  expect(requestsTo('/items')).toEqual([]);

  // The retry gets through without a call to mend.
  await press('Try again');
  await waitFor(() => expect(swatch('Ink Herringbone')).toBeChecked());
});

test('an edit that keeps the variant closes the page and leaves the bag alone', async () => {
  const editing = {
    editCartItemMode: true,
    editableCartItemID: 'line',
    preselectedVariantID: woolSofa.variantId,
  };
  const { closeScreen } = await show(sofa.id, editing);
  // Waits for the price, so that Update is pressed with the line's own variant on show.
  await screen.findByText('$6,895.00');

  await press('Update');

  await waitFor(() => expect(closeScreen).toHaveBeenCalled());
  // An unchanged variant needs no request, so closing the page is all that the press does.
  expect(requestsTo('/items')).toEqual([]);
});

test('the page counts as recently viewed, and its recommendations open without a cross-sell mark', async () => {
  // Who uses a screen reader need not scroll to reach them.
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(true);
  const { navigator } = await show(lamp.id);
  // If nothing was stored, the empty string makes JSON.parse throw and the test fails there.
  expect(JSON.parse(fakeDevice.storage.get('RECENTLY_VIEWED_ITEMS') ?? '')).toEqual([{ id: lamp.id }]);

  const [tile] = await screen.findAllByLabelText('You may also like product image');
  if (tile) fireEvent.press(tile);
  await waitFor(() => expect(navigator.open).toHaveBeenCalled());
  // All calls are turned into text, so the mark would be found at any depth of their arguments.
  expect(JSON.stringify(navigator.open.mock.calls)).not.toContain('YMAL');
});

test('a design consultant is a chat or an appointment away', async () => {
  const { navigator } = await show(lamp.id);
  await press('Live chat');
  await waitFor(() => expect(sentTo('chat', 'displayChat')).toHaveLength(1));
  await press('Book an appointment');
  // The list must hold exactly one call, which also shows that the chat did not go through the
  // navigator.
  expect(navigator.open.mock.calls).toMatchObject([[expect.stringMatching(/Stores-Appointment$/), {}]]);
});

test('details that read the same are all listed', async () => {
  // Dust stands twice on purpose: a list that dropped repeats would show it once.
  await show(lamp.id, {}, (product) => ({
    ...product,
    c_productCare: '<li>Dust</li><li>Polish</li><li>Dust</li>',
  }));
  await press('VIEW PRODUCT DETAILS');
  expect(screen.getAllByText('Dust')).toHaveLength(2);
});

test('a piece of the shopper’s own design is designed, and not bought as it is', async () => {
  const { navigator } = await show(lamp.id, {}, (product) => ({ ...product, isUnMadeProduct: true }));
  // The name is that of an ordinary add, so only the result of the press tells the two apart.
  expect(cta()).toHaveAccessibleName('Add to bag');
  fireEvent.press(cta());
  // The press leads to an external page, and the basket is checked afterwards to show that nothing
  // was added on the way.
  await waitFor(() => expect(navigator.push).toHaveBeenCalledWith('/external', expect.anything()));
  expect(sandbox().shop.readBasket()?.lines ?? []).toEqual([]);
});

test('a tear sheet that fails says so and opens nothing; the next try opens it', async () => {
  await show(lamp.id);
  await press('Dimensions');
  // Broken only after the page and its dimensions are open, so the download is what fails.
  sandbox().breakRequest('/is/content/', { status: 500 });

  await press('Download specifications');
  await screen.findByText('Something went wrong, please try again later');
  expect(fakeDevice.openedFiles).toEqual([]);

  await press('Download specifications');
  await screen.findByText('File downloaded!');
  // One entry in the list shows that the failed try left no file behind.
  expect(fakeDevice.openedFiles).toEqual([`s7-${lamp.variantId}_qm-tearsheetpdf.pdf`]);
});
