/*
 * Answers the app's engagement calls from the content published for the request's origin. A
 * request first passes the check of its two credentials, then reaches a route, and whatever no
 * route takes ends in the 404 at the bottom. The device gets a profile id first and uses it in the
 * path of its inbox call, where its attributes decide which messages it receives. Errors share one
 * shape through `refuse`.
 */
import { sortBy } from 'es-toolkit/array/sortBy';
import { memoize } from 'es-toolkit/function/memoize';
import { type Context, Hono } from 'hono';
import { documentText } from '@/sandbox/http/sendNulls';
import { settings } from '@/sandbox/settings';
import { publishedContent, REFINEMENTS } from './content/publishedContent';
import { idOf } from './idOf';
import type { Message, Page } from './types';

const PUBLISHED = '2026-09-01T09:00:00.000Z';

const refuse = (c: Context, statusCode: 400 | 401 | 404, message: string) =>
  c.json({ error: { statusCode, message } }, statusCode);

const contentFor = (c: Context) => publishedContent(new URL(c.req.url).origin);

/** Written once, as every launch of the app asks for all of them. */
const messageRecord = memoize(({ audience = {}, ...message }: Message) => ({
  id: message.id,
  title: message.title,
  inbox: message.inbox,
  published: PUBLISHED,
  attributes: audience,
  message: documentText(message),
}));

const pageRecord = ({ id, title, tab, order, carouselType = '', customType = 0, options = {} }: Page) => ({
  id,
  title,
  status: order,
  slotId: tab,
  path: carouselType,
  templateId: customType,
  message: documentText(options),
  appId: settings.engagementAppId,
  deleted: 0,
  tokenId: 1,
});

/** The attributes come as JSON text inside the JSON body. */
async function readAttributes(c: Context): Promise<Map<string, string> | undefined> {
  try {
    // The body is parsed, then its `attributes` text is parsed again. A missing field, broken JSON
    // or anything but a list throws, and the caller gets undefined. Values become text, so true is
    // compared as "true", and a repeated key keeps its last value.
    const attributes: { key: string; value: unknown }[] = JSON.parse((await c.req.json()).attributes);
    return new Map(attributes.map(({ key, value }) => [key, String(value)]));
  } catch {
    return undefined;
  }
}

/** The engagement API: device profiles, the targeted inbox, and the pages that describe each tab's carousels. */
export function createEngagement(): Hono {
  const api = new Hono();
  const app = settings.engagementAppId;

  // Must stay ahead of the routes, as Hono runs handlers in the order they are added. An unknown
  // path without credentials thus gets 401, not 404.
  api.use(async (c, next) => {
    const isKnown =
      c.req.header('apikey') === settings.engagementApiKey &&
      c.req.header('authorization') === `Bearer ${settings.engagementToken}`;
    return isKnown ? next() : refuse(c, 401, 'Authorization Required');
  });

  // A device keeps its profile id for good, so the id must outlive a restart of the sandbox.
  api.post(`/App/${app}/getProfile`, async (c) => {
    const profile = await c.req.json<{ deviceIdentifier?: string }>().catch(() => undefined);
    if (!profile?.deviceIdentifier) return refuse(c, 400, 'deviceIdentifier is required');
    return c.json({ ...profile, id: `profile-${idOf(profile.deviceIdentifier)}` });
  });

  api.post(`/App/${app}/fetchInbox/:profileId{profile-.+}`, async (c) => {
    const attributes = await readAttributes(c);
    if (!attributes) return refuse(c, 400, 'attributes must be the JSON text of a list');
    // Each audience entry must be found somewhere within the attribute's text: "gold" matches
    // "silver,gold". A missing attribute fails, and a message without an audience goes to
    // everyone.
    const isMeant = ({ audience = {} }: Message) =>
      Object.entries(audience).every(([key, text]) => attributes.get(key)?.includes(text));
    // Records are cached by message object, which works because `publishedContent` returns the
    // same objects for an origin.
    return c.json(contentFor(c).messages.filter(isMeant).map(messageRecord));
  });

  api.get(`/App/${app}/getAppSettings`, (c) =>
    c.json({ sort: contentFor(c).messages.map(({ id }) => id), refinements: REFINEMENTS }),
  );

  // `sortBy` returns a new array, which leaves the shared list of pages in its order.
  api.get(`/AppRead/${app}/pages`, (c) =>
    c.req.query('filter')
      ? c.json(sortBy(contentFor(c).pages, ['order']).map(pageRecord))
      : refuse(c, 400, 'filter is required'),
  );

  api.all('*', (c) => refuse(c, 404, 'Not Found'));
  return api;
}
