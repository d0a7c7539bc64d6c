/*
 * Checks how content is fetched, shared and narrowed down to the instances a shopper should see.
 * Most tests plant a small content document in the sandbox and compare the ids that come back for
 * the home page's hero slot. Between them they cover campaigns, identifiers, location and time of
 * day, the last by calling its targeting function directly.
 */
import { type CmsSlot, ContentManagementSystemEnvironment } from '@/commerce/cms/types';
import { location } from '@/platform/location/location';
import { permissions } from '@/platform/permissions/permissions';
import { sandbox } from '@/testing/sandbox';
import { ContentManagementSystem } from './ContentManagementSystem';
import { TargetedContentProvider } from './TargetedContentProvider';
import { targetInstancesByTimeOfDay } from './targeting';
import type { CmsTarget } from './types';

const { UAT, PROD } = ContentManagementSystemEnvironment;

const createClient = (environment = UAT) =>
  new ContentManagementSystem(new TargetedContentProvider({ propertyId: '577', environment }));

function clientWith(hero: CmsSlot, _Targets?: CmsTarget[]) {
  sandbox().breakRequest('.json', { status: 200, body: { home: { hero }, _Targets } });
  return createClient();
}

async function heroIds(cms: ContentManagementSystem, identifier?: string) {
  // Undefined when the slot has no content, which keeps it apart from a slot whose instances were
  // all filtered out.
  return (await cms.contentForSlot('home', 'hero', identifier))?.instances.map(({ id }) => id);
}

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it('shares one request, and asks again only after a failure', async () => {
  const cms = createClient(PROD);
  sandbox().breakRequest('.json', { status: 503 });
  // The first request fails, and a lookup of identifiers answers null.
  expect(await cms.identifiersForSlot('shop', 'Shop-Tab-Content')).toBeNull();
  sandbox().breakRequest('.json', { status: 200, body: { error: 'Blocked' } });
  // The second request succeeds with a body that is no content document, and this time the caller
  // sees the error.
  await expect(cms.contentForGroup('shop')).rejects.toThrow('unreadable');

  // These two calls share the third request, and the call after them reuses its answer, which
  // makes three requests in all. The hero slot is null because the document lacks it.
  const [shop, missing] = await Promise.all([
    cms.contentForGroup('shop'),
    cms.contentForSlot('home', 'hero'),
  ]);
  await cms.contentForGroup('shop');

  expect(shop).toHaveProperty(['Shop-Tab-Content']);
  expect(missing).toBeNull();
  expect(sandbox().requests.map(({ url }) => url)).toEqual(
    Array(3).fill('/cms/production/prod/property577/cms/4.json'),
  );
});

it('keeps the current instances of an overwriting campaign', async () => {
  const cms = clientWith({
    instances: [
      { id: 'expired', campaign: 'z', overwrite: true, endDate: '2001-01-01' },
      { id: 'A', campaign: 'y' },
      { id: 'B', campaign: 'y', overwrite: true, startDate: '2001-01-01' },
      { id: 'C', campaign: 'x', overwrite: true },
      { id: 'D', campaign: 'y' },
      { id: 'coming', campaign: 'y', startDate: '2999-01-01' },
    ],
  });
  // The expired and coming instances drop out first, so campaign z cannot overwrite anything. B is
  // then the first to overwrite, which leaves campaign y from B onwards: A stands before it, and C
  // belongs to x.
  expect(await heroIds(cms)).toEqual(['B', 'D']);
});

it('picks an instantiable slot’s instances by identifier', async () => {
  const cms = clientWith({ instantiable: true, instances: { men: [{ id: 'A' }] } });
  expect(await cms.identifiersForSlot('home', 'hero')).toEqual(['men']);
  expect(await heroIds(cms, 'men')).toEqual(['A']);
  // An unknown identifier gives an empty list, not a missing slot.
  expect(await heroIds(cms, 'pets')).toEqual([]);
});

it('targets by the device’s position, else by geo-IP when allowed to', async () => {
  const check = jest.spyOn(permissions, 'check').mockResolvedValue('denied');
  const request = jest.spyOn(permissions, 'request').mockResolvedValue('blocked');
  const cms = clientWith(
    { instances: [{ id: 'all' }, { id: 'east', targets: ['east'] }, { id: 'west', targets: ['west'] }] },
    [
      { id: 'east', type: 'state', values: ['nj', 'ny'] },
      { id: 'west', type: 'city', values: ['Portland'] },
    ],
  );

  // With both flags at their defaults, a denied permission is neither prompted for nor replaced by
  // geo-IP, so the whole lookup rejects.
  await expect(heroIds(cms)).rejects.toThrow('Unable to get current location');
  expect(request).not.toHaveBeenCalled();

  cms.shouldPromptForGelolocationPermission = true;
  cms.shouldFallbackToGeoIP = true;
  // The prompt is answered with blocked, so geo-IP decides. Its place matches the state target but
  // not the city, and the instance without targets is kept as well.
  expect(await heroIds(cms)).toEqual(['all', 'east']);
  expect(request).toHaveBeenCalledTimes(1);

  // Once permission is granted, the device's own position is used.
  check.mockResolvedValue('granted');
  jest.spyOn(location, 'getCurrentPosition').mockResolvedValue({ latitude: 45, longitude: -122 });
  expect(await cms.locator.getCurrentLocation()).toEqual({ latitude: 45, longitude: -122 });
});

// The first range runs past midnight, the second shows that the start is included, and the third
// that the end is not.
it.each([
  ['22:00-06:00', true],
  ['23:30-23:45', true],
  ['09:00-23:30', false],
])('at 23:30 the range %s holds: %s', (range, holds) => {
  // A date and time without an offset is read as local time, so the clock says 23:30 in whatever
  // zone the test runs.
  jest.useFakeTimers({ now: new Date('2027-01-01T23:30:00') });
  expect(
    targetInstancesByTimeOfDay({ targets: ['t'] }, [{ id: 't', type: 'timeOfDay', values: [range] }]),
  ).toBe(holds);
});
