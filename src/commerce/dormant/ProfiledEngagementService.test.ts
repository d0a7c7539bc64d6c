/*
 * Checks how the profiled engagement service turns answers into results, with one service shared
 * by all the cases. Changes to a profile come back as true or false, and reads as lists of
 * segments or messages.
 */
import { env } from '@/framework/env/env';
import { sandbox } from '@/testing/sandbox';
import { ProfiledEngagementService } from './ProfiledEngagementService';

const { appId, ...settings } = env.app.engagementLegacy;
const service = new ProfiledEngagementService({ ...settings, appId, token: env.app.engagementToken });
const message = { id: 'A', published: '2026-09-01', message: '{"id":"A"}' };

// Has to run before the table below, whose cases call getProfile() on the same service. Without a
// profile the change is refused before anything is sent.
it('describes nobody without a profile', async () => {
  expect(await service.setProfileAttribute('size', 'M')).toBe(false);
  expect(sandbox().requests).toEqual([]);
});

// The sandbox serves only what the app calls, so these requests are given a stock answer.
it.each<[string, number, unknown, unknown, () => Promise<unknown>]>([
  ['/setAttribute', 204, undefined, true, () => service.setProfileAttribute('size', 'M')],
  [
    '/setAttributes',
    400,
    undefined,
    false,
    () => service.setProfileAttributes([{ key: 'size', value: 'M', type: 'string' }]),
  ],
  [`/App/${appId}/getSegments?attribute=size`, 200, ['M'], ['M'], () => service.getSegments('size')],
  ['/PublishedMessages/getForProfile/', 200, [message], [{ id: 'A' }], () => service.getMessages()],
  [
    `/App/${appId}/getInboxBySegment/vip`,
    200,
    [message],
    [{ id: 'A' }],
    () => service.getInboxBySegment('vip', true),
  ],
])('asks %s, and reads an answer %d', async (address, status, body, outcome, operation) => {
  // The profile must exist first: two of the addresses are built from it, and without it the
  // attribute cases would return false unsent.
  await service.getProfile();
  sandbox().breakRequest(address, { status, body });
  // toMatchObject takes objects and arrays, so a boolean outcome is wrapped in an object on both
  // sides.
  const result = await operation();
  expect(Array.isArray(outcome) ? result : { result }).toMatchObject(
    Array.isArray(outcome) ? outcome : { result: outcome },
  );
});
