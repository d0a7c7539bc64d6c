/*
 * Follows a shopper through the stores: searching by zip or city, reading the list, map and
 * details, saving a store, entering a geofence and scanning a code. Location is either allowed
 * before the launch or refused at the prompt, and the zip search has to work both ways. Helpers
 * carry out the search and the crossing, while the tests check the screens that follow. The last
 * test holds back the request for the stores to look at the loader itself.
 */
import { expectAccessible } from '@/e2e/support/accessibility';
import { appLink } from '@/e2e/support/appLink';
import { field } from '@/e2e/support/checkout';
import { forYouTab } from '@/e2e/support/forYou';
import { button, heading, selectedTab } from '@/e2e/support/locators';
import { accountTab, signIn } from '@/e2e/support/signIn';
import { allowLocation, crossGeofence, openStoresTab, searchStores, storeCard } from '@/e2e/support/stores';
import { expect, test } from '@/e2e/support/test';
import { sampleStores, samples, sampleZipCodes } from '@/sandbox/catalogue/samples';

test('the Stores tab lists and maps the stores, and opens their details', async ({ app, page }) => {
  // Comes before the launch, so that the app finds the permission in place from its start.
  await allowLocation(app);
  await app.launch();
  await openStoresTab(page);
  await searchStores(page);

  await expect(heading(page, '5 stores within 30 miles of 10012')).toBeVisible();
  await expect(storeCard(page, 'The Reading Room Café')).toContainText('CLOSED');
  await button(storeCard(page, 'SoHo'), 'Store Hours').click();
  await expect(page.getByText('SUN: 12:00 PM - 6:00 PM')).toBeVisible();
  await expectAccessible(page, 'the list of stores');
  // The tooltip is closed before the view changes, so that it cannot lie over the next press.
  await button(page, 'Close store hours tooltip').click();

  await button(page, 'Map').click();
  await expect(button(page, 'Map')).toHaveAttribute('aria-pressed', 'true');
  await button(storeCard(page, 'Map'), 'Madison Avenue').click();
  // Picking one store on the map must leave the card of the other hidden.
  await expect(storeCard(page, 'SoHo')).toBeHidden();
  await expectAccessible(page, 'the map of stores');
  await button(page, 'Get Directions').click();
  // Being in the viewport is stricter than being visible: the list's heading must really be on the
  // screen again.
  await expect(heading(page, '5 stores within')).toBeInViewport();
  await button(storeCard(page, 'Madison Avenue'), 'Store Details').click();

  await expect(page.getByText('3 miles away')).toBeVisible();
  await button(page, 'About This Store').click();
  await expect(page.getByText('Private styling appointments')).toBeVisible();
  await expectAccessible(page, 'the details of a store');
  // More than one button may bear this name by now, and the last one is pressed.
  await button(page, 'Get Directions').last().click();
  // The address handed over for directions can be read as text on the page. The store's name is
  // encoded in it, with %20 for the space.
  await expect(page.getByText('maps://0,0?q=Madison%20Avenue@40.7659,-73.9694')).toBeVisible();
});

test('a refused location leaves the zip search usable, and it remembers its searches', async ({
  app,
  page,
}) => {
  await app.launch({ os: 'android' });
  await openStoresTab(page);
  await button(page, 'Store zip code location').click();
  await button(page, 'Don’t Allow').click();

  await searchStores(page);
  await expect(storeCard(page, 'SoHo')).toBeVisible();
  // A second search that finds nothing also makes 10012 the older entry, so the suggestion after
  // the restart shows that more than the latest search is kept.
  await searchStores(page, sampleZipCodes.withoutStores);
  await expect(page.getByText('No stores within 30 miles of 59715')).toBeVisible();

  await app.restart();
  await openStoresTab(page);
  await field(page, 'Zip code').click();
  await button(page, 'Store zip code suggestion - 10012').click();
  await expect(field(page, 'Zip code')).toHaveValue('10012');
  // A zip taken from a suggestion must pass as valid, just like a typed one.
  await expect(field(page, 'Zip code')).toHaveAttribute('aria-invalid', 'false');

  await button(page, 'View all stores').click();
  await expect(page.frameLocator('iframe').getByRole('link', { name: 'Beverly Hills' })).toBeVisible();
});

test('a guest is sent to the account tab to save a store; a member has it after a restart', async ({
  app,
  page,
}) => {
  const myStore = page.getByRole('region', { name: 'My Store' });
  // A locator is looked up anew at each use, so the same one serves the guest and, later, the
  // member.
  const save = button(storeCard(page, 'SoHo'), 'Save my store');
  await app.launch();
  await openStoresTab(page);
  await expect(myStore).toContainText('Save a Store');
  await searchStores(page);
  await save.click();
  // The guest's press saves nothing yet and moves to the account tab. The member has to press the
  // button again after signing in.
  await expect(selectedTab(page)).toHaveAccessibleName(/^Account/);

  await signIn(page);
  await openStoresTab(page);
  await save.click();
  // The saved state shows in the button's name, which changes from "Save my store" to "My Store".
  await expect(button(storeCard(page, 'SoHo'), 'My Store')).toBeVisible();

  await app.restart();
  await openStoresTab(page);
  await expect(myStore).toContainText(/SoHo.*Open until/);
});

test('the second brand finds stores from its account, and shows one on its web site', async ({
  app,
  page,
}) => {
  await app.launch({ brand: 'tamsel' });
  await accountTab(page).click();
  await button(page, 'Find a Store').click();
  // The search takes the name of a city as well as a zip code.
  await searchStores(page, 'Boston');
  await page.getByRole('link', { name: 'Newbury Street' }).click();
  await expect(page.frameLocator('iframe').getByText('140 Newbury Street')).toBeVisible();
});

test('in-store mode is on for as long as the shopper is inside a geofence', async ({ app, page }) => {
  await allowLocation(app);
  await app.launch();
  await signIn(page);
  await openStoresTab(page);
  // With a store, the helper moves the shopper into its geofence; without one, as at the end of
  // this test, it moves the shopper out.
  await crossGeofence(app, sampleStores.alsoStocked);
  await expect(heading(page, 'SoHo')).toBeVisible();

  await forYouTab(page).click();
  await expect(button(page, 'Personal code')).toBeVisible();

  await app.openLink(appLink('account/in-store'));
  // The greeting may also stand on a screen that is kept but hidden, so only a visible one counts.
  await expect(page.getByText('Welcome, Maya').filter({ visible: true })).toBeVisible();
  await expectAccessible(page, 'in-store mode');
  await button(page, 'Personal code').click();
  await expect(page.getByRole('img', { name: 'Personal code' })).toBeVisible();
  await expectAccessible(page, 'the check-in code');

  await openStoresTab(page);
  // Seen once more just before the shopper leaves, so that the heading's absence afterwards is due
  // to the crossing.
  await expect(heading(page, 'SoHo')).toBeVisible();
  await crossGeofence(app);
  await expect(heading(page, 'SoHo')).toBeHidden();
});

test('a scanned code opens its product', async ({ app, page }) => {
  // Stands in for the camera: the code is typed into a field and sent with a button.
  const scan = async (code: string) => {
    await field(page, 'Barcode').fill(code);
    await button(page, 'Scan').click();
  };
  await allowLocation(app);
  await app.launch();
  await openStoresTab(page);
  await crossGeofence(app, sampleStores.stocked);
  await page.getByLabel('Add Products To Your Wishlist').filter({ visible: true }).click();
  await button(page, 'Allow').click();

  await scan('012345678905');
  // An unknown code is quoted in the alert and opens no product; the scanner has to be started
  // again for the next one.
  await expect(page.getByRole('alert')).toContainText('"012345678905"');
  await button(page, 'Scan Barcode').click();
  await expectAccessible(page, 'the scanner');
  await scan(samples.polo.upc);
  await expect(heading(page, samples.polo.name).first()).toBeVisible();

  await button(page, 'Back').click();
  // Back on the scanner, the field must be empty, so the code just scanned is not left over.
  await expect(field(page, 'Barcode')).toBeEmpty();
});

test('a store that takes its time has one loader, which turns until it comes', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  // The first page has to be up before the stall is set and the loaders are counted.
  await expect(page.getByText(/Sign in for a personalized/)).toBeVisible();
  const wait = sandbox.breakRequest('/stores', 'stall', { times: Infinity });
  await app.openLink(appLink('Stores-Details?StoreID=1001'));
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toHaveCount(1);
  const loader = page.getByTestId('global-loader').last();
  // The loader must let presses through to what lies under it.
  await expect(loader).toHaveCSS('pointer-events', 'none');
  // Collects the state of all the animations in the loader. The list ['running'] allows exactly
  // one: a paused one or a second one would both fail.
  const turns = () =>
    loader.evaluate((view) => view.getAnimations({ subtree: true }).map(({ playState }) => playState));
  expect(await turns()).toEqual(['running']);

  wait.mend();
  await expect(page.getByText(/710 Madison Avenue/).last()).toBeVisible();
  // The loader is taken out of the page, not merely hidden, once the store has come.
  await expect(loader).toHaveCount(0);
});
