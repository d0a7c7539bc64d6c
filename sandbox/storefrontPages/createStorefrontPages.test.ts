/*
 * Requests storefront addresses from a whole sandbox and checks the status and a telling piece of
 * text, so both the routing and the page content are covered.
 */
import { createSandbox } from '@/sandbox/createSandbox';

const CONTROLLERS = '/on/demandware.store/Sites-VevozaDurodu_US-Site/en_US';

// The texts are picked to tell similar pages apart: "Sleeve" is a column of the men's chart alone
// and "Bust" of the women's. "WEBP" is the format marker near the start of the picture's bytes,
// which shows that the `.jpg` address answers with a WebP image.
it.each([
  ['/', 200, 'Made to Be Kept'],
  ['/slasqmapp?code=1&usid=2', 200, 'Returning to the app'],
  ['/faq', 200, 'Frequently Asked Questions'],
  ['/customerservice?cid=cs-privacy-notice', 200, '<h1>Privacy Notice'],
  ['/customerservice?cid=cs-company-info-use-terms', 200, '<h1>Terms of Use'],
  ['/support?a=Gift-Services', 200, 'Gift Services'],
  ['/size-chart-men/size-chart-men.html', 200, 'Sleeve'],
  [`${CONTROLLERS}/DynamicSizeChart-Show?pid=100012`, 200, 'Bust'],
  [`${CONTROLLERS}/Stores-Appointment?StoreID=1002`, 200, 'At SoHo'],
  ['/library/default/images/monogramming/fontcode/SCR2.jpg', 200, 'WEBP'],
  ['/product/nothing', 404, 'Page Not Found'],
])('answers %s', async (path, status, text) => {
  const response = await createSandbox().request(path);
  expect(response.status).toBe(status);
  expect(await response.text()).toContain(text);
});

it('leaves its header and footer out of a fragment', async () => {
  const response = await createSandbox().request('/monogram-placement/monogram-placement.html?format=ajax');
  const page = await response.text();
  expect(page).toContain('On the left cuff');
  expect(page).not.toContain('<footer>');
});
