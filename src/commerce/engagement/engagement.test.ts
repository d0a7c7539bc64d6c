/*
 * Covers the engagement client and the readers around it: profile, inbox, tabs, message order,
 * targeting, and values typed by hand. The service tests run against the sandbox and judge by its
 * recorded requests and by the fake device's storage. The other tests pass documents written in
 * place straight to the readers.
 */
import { env } from '@/framework/env/env';
import { fakeDevice } from '@/testing/device';
import { sandbox } from '@/testing/sandbox';
import { EngagementService } from './EngagementService';
import { readRecords, sortRecords } from './inboxRecords';
import { toTabs } from './tabs';
import { getAttributes } from './targeting';

const GUEST = { attributes: '[]' };

/**
 * A new instance has no profile in memory and only the fixed tabs, which makes it stand for a
 * fresh start of the app on the same device.
 */
const newService = () =>
  new EngagementService({ ...env.app.engagementLegacy, token: env.app.engagementToken });

const requestsFor = (call: string) => sandbox().requests.filter(({ path }) => path.includes(call));

/**
 * JSON.stringify leaves out an undefined pin, so a document made without one is not pinned.
 */
const aDocument = (id: string, pin?: string) => ({
  id,
  published: '2026-09-01',
  message: JSON.stringify({ id, content: { pin } }),
});

describe('EngagementService', () => {
  it('asks for a profile once per device, and has no inbox without one', async () => {
    const service = newService();
    await expect(service.getInboxMessages(GUEST)).rejects.toThrow('Profile not loaded.');

    const id = await service.getProfile('first@example.com');
    expect(fakeDevice.storage.get('ENGAGEMENT_PROFILE_ID_PROD_sandbox-engagement-app')).toBe(id);
    // A second instance with another account gets the first id from storage; the single request
    // counted below shows that no other profile was made.
    expect(await newService().getProfile('second@example.com')).toBe(id);
    expect(requestsFor('getProfile')).toHaveLength(1);
  });

  // The first case is a device that has never fetched. The other two dates lie before and after
  // the publication of the sandbox's first message.
  it.each([
    [undefined, false],
    ['2026-08-01', true],
    ['2026-10-01', false],
  ])('marks as new what was published after a last fetch on %s', async (lastFetch, isNew) => {
    if (lastFetch) fakeDevice.storage.set('LAST_ENGAGEMENT_FETCH', String(Date.parse(lastFetch)));
    const service = newService();
    await service.getProfile();

    expect((await service.getInboxMessages(GUEST))[0]).toMatchObject({ isNew });
  });

  it('falls back on the tabs that it had last, and before that on the fixed ones without categories', async () => {
    const service = newService();
    sandbox().breakRequest('/pages', 'drop');
    expect((await service.getTabsAndCategories())[0]).toEqual({ id: 'featured', title: 'Featured Stories' });

    // The drop applied to one request only. This call gets through and fills the tabs that the
    // next failure falls back on.
    const tabs = await service.getTabsAndCategories();
    expect(tabs[0]?.categories).not.toHaveLength(0);
    sandbox().breakRequest('/pages', 'drop');
    expect(await service.getTabsAndCategories()).toEqual(tabs);
  });
});

// The order given is B, A, so an unpinned B has place 0, A has 1, and C, which is not in it, has
// -1: C, B, A. A pin shifts the place by 3, the length plus one: A at the top gets -3 + 1 = -2 and
// C at the bottom 3 - 1 = 2, with B between them. In the last case the broken JSON and the null
// drop out.
it.each([
  [[aDocument('A'), aDocument('C'), aDocument('B')], 'CBA'],
  [[aDocument('A', 'top'), aDocument('C', 'bottom'), aDocument('B')], 'ABC'],
  [[aDocument('A'), { ...aDocument('C'), message: '{' }, null, aDocument('B')], 'BA'],
])('puts the readable messages in the editors’ order (%#)', (documents, order) => {
  expect(sortRecords(readRecords(documents), ['B', 'A']).map(({ id }) => id)).toEqual([...order]);
});

it('reads a page’s options under the carousels’ names', () => {
  const [featured] = toTabs([
    {
      id: 'a',
      slotId: 'featured',
      message: '{"progressIndicator":true,"trackType":"Grow","showHeaderText":false}',
    },
    { id: 'b', slotId: 'featured', message: 'not JSON' },
    { id: 'c', slotId: 'elsewhere' },
  ]);
  // The names cross over: the page's progressIndicator becomes pageIndicator, and its trackType
  // becomes progressIndicator. A page with an unreadable message stays, with its header text
  // shown. The page of another slot must be absent, as toMatchObject also compares the length of
  // arrays.
  expect(featured?.categories).toMatchObject([
    { id: 'a', pageIndicator: true, progressIndicator: 'Grow', showHeaderText: false },
    { id: 'b', showHeaderText: true },
  ]);
});

it('targets by gender, employment, quiz answers and groups, and never by login', () => {
  const attributes = getAttributes({
    login: 'a@example.com',
    gender: 1,
    customerGroups: ['Insiders'],
    styleQuizResults: { division: ['men', 'women', 'mens-golf'], brand: [], style: [], interests: [] },
  });
  // The whole list is compared, so a login among the attributes would fail the test. "men" and
  // "mens-golf" gain the prefix "only" while "women" stays as it is. Lists are sent as JSON
  // strings, empty ones included, and a customer group becomes a key of its own with the value
  // true.
  expect(attributes.map(({ key, value }) => [key, value])).toEqual([
    ['Gender', 'onlymale'],
    ['activeEmployee', 'no'],
    ['vorerozivoroDivision', '["onlymen","women","onlymens-golf"]'],
    ['vorerozivoroBrand', '[]'],
    ['vorerozivoroStyle', '[]'],
    ['vorerozivoroInterests', '[]'],
    ['envName', 'dev'],
    ['Insiders', true],
  ]);
});

it('reads a style as it was typed, and leaves out only what no phone would take', () => {
  const style = {
    ...{
      fontSize: '32',
      lineHeight: '38px',
      opacity: '.5',
      flex: {},
      letterSpacing: 'wide',
      borderWidth: '5%',
    },
    ...{ width: '50%', height: ' 120 ', paddingTop: '8', aspectRatio: '16/9', marginLeft: 'auto' },
    ...{ color: '000000', backgroundColor: 333, fontWeight: '700', fontFamily: 5, overflow: 5 },
    includeFontPadding: 'false',
    ...{ borderRadius: '50%', transform: [{ scale: '2' }, { scale: 'big' }, { rotate: '45deg' }, 'odd'] },
  };
  const message = JSON.stringify({ content: { textStyle: style, imageStyle: { borderRadius: '50%' } } });
  // Numbers are read out of text, so "38px" gives 38 and " 120 " gives 120. A percentage stays for
  // width but not for borderWidth, and for borderRadius it stays in the image style but not in the
  // text style. Of the four transforms, the scale "big" and the bare word are dropped without
  // taking the other two along.
  expect(readRecords([{ id: 'a', published: '2026-09-01', message }])[0]?.message.content).toEqual({
    textStyle: {
      ...{ fontSize: 32, lineHeight: 38, opacity: 0.5 },
      ...{ width: '50%', height: 120, paddingTop: 8, aspectRatio: '16/9', marginLeft: 'auto' },
      ...{ color: '000000', fontWeight: '700', transform: [{ scale: 2 }, { rotate: '45deg' }] },
    },
    imageStyle: { borderRadius: '50%' },
  });
});

it('reads a message as it was typed: a phone number without its quotes, and a section that is a number', () => {
  const call = { type: 'phone', value: 18005550142 };
  const message = JSON.stringify({
    wardrobeBrandOption: 5,
    title: {},
    eventInfo: { isCountdown: true, readable: { date: 20261224 } },
    content: { private_blocks: [{ private_type: 'CTA', actions: call, link: 1967 }] },
  });
  // Numbers become text where text is expected, so the phone number comes out as "18005550142" and
  // the link as "1967". The title {} cannot be read and ends up undefined, which toEqual treats as
  // absent. The message has no id of its own and takes the document's.
  expect(readRecords([{ id: 'a', published: '2026-09-01', message }])[0]?.message).toEqual({
    id: 'a',
    wardrobeBrandOption: '5',
    eventInfo: { isCountdown: true, readable: { date: '20261224' } },
    content: {
      private_blocks: [
        { private_type: 'CTA', actions: { type: 'phone', value: '18005550142' }, link: '1967' },
      ],
    },
  });
});
