/*
 * Checks what the bar says about the shopper's store as the variant, the store and the answer to
 * the stock request change. The sandbox holds the stock per variant and store, so each case sets
 * that up first and then renders or rerenders the bar. Exact text matches tell the address alone
 * from the address behind a stock word.
 */
import { act, screen } from '@testing-library/react-native';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { FindInStorePdpBar } from './FindInStorePdpBar';

const { variantId, largeVariantId } = samples.polo;
const store = {
  id: sampleStores.stocked,
  name: 'Madison',
  address: { address1: '1 Main St', city: 'New York', stateCode: 'NY' },
};
const ADDRESS = '1 Main St, New York, NY';

const bar = (props: Partial<Parameters<typeof FindInStorePdpBar>[0]>) => (
  <FindInStorePdpBar
    onPress={jest.fn()}
    showStoreAvailabilityInfo
    storeData={store}
    selectedVariantId={variantId}
    {...props}
  />
);

describe('FindInStorePdpBar', () => {
  // Three pieces of the first variant make it in stock; a case that needs another state for the
  // large one sets it itself.
  beforeEach(() => sandbox().shop.stock.set(variantId, 3, store.id));

  it('gives a stock word only from the answer for the variant on show', async () => {
    sandbox().shop.sellOut(largeVariantId, store.id);
    renderWithApp(bar({}));
    expect(screen.getByText(ADDRESS)).toBeVisible();
    await screen.findByText(`In Stock ${ADDRESS}`);

    screen.rerender(bar({ selectedVariantId: largeVariantId }));
    // Matches the whole line, so it would fail if "In Stock" from the previous variant were still
    // in front.
    expect(screen.getByText(ADDRESS)).toBeVisible();
    await screen.findByText(`Out of Stock ${ADDRESS}`);
  });

  it('shows the address alone when the stock request fails', async () => {
    // Breaks the large variant's request only, so the first variant still gets its answer.
    const outage = sandbox().breakRequest(`/products/${largeVariantId}`, { status: 500, body: {} });
    renderWithApp(bar({}));
    await screen.findByText(`In Stock ${ADDRESS}`);

    screen.rerender(bar({ selectedVariantId: largeVariantId }));
    await act(() => outage.reached);
    expect(screen.getByText(ADDRESS)).toBeVisible();
  });

  it.each([
    [{}, 'Pick up in store near you'],
    [{ showStoreAvailabilityInfo: false }, ''],
    [{ selectedVariantPersonalized: true }, 'Personalized items are not available for in-store pick up'],
  ])('without a store and with %j reads "%s"', (props, note) => {
    renderWithApp(bar({ storeData: undefined, ...props }));
    expect(screen.root).toHaveTextContent(`Find In Store${note}`);
  });
});
