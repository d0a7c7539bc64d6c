/*
 * Checks the lines and the address of a past order: which texts they show, when a press opens the
 * product's page, and how the review form closes. The components are rendered with the app around
 * them, and presses are judged by the calls that reach the navigator. Requests are answered by the
 * sandbox, where one test makes the product request fail.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import type { WebViewRouteData } from '@/foundation/destinations/web';
import { env } from '@/framework/env/env';
import { samples } from '@/sandbox/catalogue/samples';
import { requestsTo } from '@/testing/commerce';
import { pressButton } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { OrderShippingAddress } from './OrderShippingAddress';
import { ProductShortInfo } from './ProductShortInfo';

const skuId = samples.polo.variantId;
/**
 * This colour value means there is none, so no colour text may appear.
 */
const line = { skuId, description: 'Polo', itemColor: 'NO COLOR', price: '10', quantity: '2' };

test('a line shows its price after its promotion, and a cancelled one only on request', () => {
  renderWithApp(
    <ProductShortInfo product={{ ...line, totalLinePromo: 5, giftWrap: [{}] }} orderStatus="Created" />,
  );
  // 10 × 2 - 5 = 15. The two gift boxes below come from the quantity, not from the single giftWrap
  // entry.
  expect(screen.getByText('$15.00')).toBeOnTheScreen();
  expect(screen.getByText('2 Gift Boxes Added')).toBeOnTheScreen();
  expect(screen.queryByText(/Color|Leave A Review/)).toBeNull();

  // A quantity of 0 hides the line until showCancelled is set.
  screen.rerender(<ProductShortInfo product={{ ...line, quantity: 0 }} />);
  expect(screen.queryByText('Polo')).toBeNull();
  screen.rerender(<ProductShortInfo product={{ ...line, quantity: 0 }} showCancelled />);
  expect(screen.getByText('QTY: 0')).toBeOnTheScreen();
});

test('only a product that still exists opens its page', async () => {
  const { navigator } = renderWithApp(<ProductShortInfo product={{ ...line, skuId: 'gone' }} clickable />);
  pressButton('Order product title');
  // The answer must be in before the next press. The final check expects exactly one call to the
  // navigator, which proves that the missing product opened nothing.
  await waitFor(() => expect(requestsTo('gone')[0]?.status).toBeDefined());

  screen.rerender(<ProductShortInfo product={line} clickable />);
  pressButton('Order product title');
  await waitFor(() => expect(navigator.open.mock.calls).toEqual([[`/product/${skuId}`, undefined]]));
});

// A failed request is not taken as proof that the product is gone, so the page opens all the same.
test('a product opens its page when the shop cannot say whether it still exists', async () => {
  sandbox().breakRequest(/products/, { status: 503 });
  const { navigator } = renderWithApp(<ProductShortInfo product={line} clickable />);
  pressButton('Order product title');
  await waitFor(() => expect(navigator.open).toHaveBeenCalled());
});

test('the review form closes when the review is sent or the storefront is asked for', async () => {
  const service = { apiversion: '', endpoint: '', passkey: '', client_id: 'shop', site_name: 'main' };
  const bazaarvoice = { ...service, displayUrl: 'https://reviews.example' };
  // The review service must be configured before the render for the button to be there. It is
  // restored after the press, once the form's address has been built.
  const setting = jest.replaceProperty(env.app, 'dataSource', { ...env.app.dataSource, bazaarvoice });
  // The ampersand in the id checks the encoding: it must reach the form as %26, or it would start
  // a new parameter.
  const { navigator } = renderWithApp(
    <ProductShortInfo product={{ ...line, skuId: 'a&b' }} orderStatus="Shipped" />,
  );
  await act(async () => pressButton('Leave A Review'));
  setting.restore();

  const form = navigator.open.mock.calls[0]?.[1] as WebViewRouteData;
  expect(form.uri).toBe(
    'https://reviews.example/static/shop/main/en_US/container.htm?bvaction=rr_submit_review&bvproductId=a%26b&bvpreventClose=true',
  );
  const page = { close: jest.fn(), hasLeft: () => false };
  // Text that is not JSON, an object that merely contains the expected name and a different string
  // must all leave the form open.
  for (const data of ['not JSON', '{"returnSubmissionResponse":1}', '"resize"'])
    void form.onMessage?.({ data, url: '' }, page);
  expect(form.onLoadWithRequest?.({ url: 'https://reviews.example/next' }, page)).toBe(true);
  expect(page.close).not.toHaveBeenCalled();

  // Only the JSON string itself reports that the review was sent.
  void form.onMessage?.({ data: '"returnSubmissionResponse"', url: '' }, page);
  expect(page.close).toHaveBeenCalledTimes(1);
  // A request for the storefront is refused with false and closes the form, which brings the count
  // to two.
  expect(form.onLoadWithRequest?.({ url: `${env.app.siteName}/men` }, page)).toBe(false);
  expect(page.close).toHaveBeenCalledTimes(2);
});

test('an address leaves out what it lacks', () => {
  // The blank name is dropped, and so is the state, because the address has no city to carry it.
  const address = { customerName: '  ', address1: '1 Main St', stateCode: 'NY', phone: '2125550100' };
  renderWithApp(<OrderShippingAddress address={address} shipmentType="bopis" />);
  expect(screen.root).toHaveTextContent('Pick Up Address1 Main St2125550100');
});
