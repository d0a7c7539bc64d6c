/*
 * Opens a screen by link while a request it depends on fails with 503, and expects a visible
 * failure message and a Try again button. Once the outage is mended, one press has to bring the
 * content. Every row of `reads` makes a test of its own from a path, the request to break and a
 * text that shows the content has come.
 */
import { appLink } from '@/e2e/support/appLink';
import { button } from '@/e2e/support/locators';
import { signIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';

const OUTAGE = { status: 503 };
const FAILURE = /Something went wrong|unable to load|couldn't load/;

const reads = [
  { path: 'account/orders', request: 'OrderHistoryService', shows: /purchase number/i },
  { path: 'account/payments', request: /GET .*\/payment_instruments/, shows: 'Default Payment' },
  { path: 'account/wallet', request: /GET .*\/payment_instruments/, shows: /EXP/ },
  { path: 'wardrobe', request: /GET .*\/product_lists/, shows: 'All' },
  { path: 'Stores-Details?StoreID=1001', request: /GET .*\/stores\/1001/, shows: /710 Madison/ },
];

for (const { path, request, shows } of reads) {
  test(`${path} takes an outage for no empty page, and comes with another try`, async ({
    app,
    page,
    sandbox,
  }) => {
    // Without a limit, reads that the app repeats by itself fail too, so the message can't vanish
    // before `mend()`.
    const outage = sandbox.breakRequest(request, OUTAGE, { times: Number.POSITIVE_INFINITY });
    await app.launch();
    await signIn(page);
    await app.openLink(appLink(path));
    await expect(page.getByText(FAILURE).filter({ visible: true })).toBeVisible();
    const tryAgain = button(page, 'Try again');
    await expect(tryAgain).toBeVisible();

    outage.mend();
    await tryAgain.click();
    await expect(page.getByText(shows).filter({ visible: true }).first()).toBeVisible();
  });
}
