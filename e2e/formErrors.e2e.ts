import { openFilledBag } from '@/e2e/support/bag';
import { field, fillAddress, guestEmail, openCheckout, saveAndContinue } from '@/e2e/support/checkout';
import { expect, test } from '@/e2e/support/test';

test.use({ viewport: { width: 320, height: 568 } });

test('a form that refuses to submit brings its first error into view, each time', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  await openFilledBag(app, sandbox);
  await openCheckout(app);
  await fillAddress(page);
  await field(page, 'Email').fill(guestEmail);
  await field(page, 'First Name').fill('');
  await field(page, 'ZIP Code').fill('');

  for (const _attempt of [1, 2]) {
    await saveAndContinue(page);
    await expect(field(page, 'First Name')).toBeInViewport({ ratio: 1 });
    await expect(field(page, 'ZIP Code')).not.toBeInViewport();
  }
});
