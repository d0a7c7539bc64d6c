/*
 * Imitates an update service from a fixed table of lanes. Requests under the versioned path need
 * the token header. Release documents are computed on each request from a release's place in its
 * lane, which sets its label, upload time and package address. The package text depends on lane
 * and label alone, so nothing is stored.
 */
import { createHash } from 'node:crypto';
import { Hono } from 'hono';
import { settings } from '@/sandbox/settings';

/**
 * The pattern admits only shop-ios and shop-android as the app.
 */
const APP = '/v0.1/apps/davrin-olvesk/:app{shop-(?:ios|android)}';
const FIRST_UPLOAD = Date.parse('2026-09-01T09:30:00Z');
const DAY_MS = 86_400_000;

/** The native versions of the two brands' apps. */
const [MAIN, SECOND] = ['2.15.9', '8.1.1'];

/**
 * The extra fields come last, so they can override the two false flags.
 */
const release = (target_binary_range: string, description: string, more: object = {}) => ({
  target_binary_range,
  description,
  is_disabled: false,
  is_mandatory: false,
  ...more,
});

/**
 * The label counts places in Staging: "v2" is its second release. Inserting a release there shifts
 * the later labels, and the promotions must follow.
 */
const promotedFrom = (original_label: string) => ({ original_deployment: 'Staging', original_label });

/** Each lane's releases, the oldest first. */
const LANES = new Map([
  [
    'Staging',
    [
      release('2.15.8', 'Faster product pictures'),
      release(MAIN, 'Holiday gift boxes in the bag'),
      release(MAIN, 'New size guide (withdrawn)', { is_disabled: true }),
      release(MAIN, 'Store hours for the holidays'),
      release(SECOND, 'Release calendar countdowns'),
    ],
  ],
  [
    'Production',
    [
      release(MAIN, 'Holiday gift boxes in the bag', { ...promotedFrom('v2'), is_mandatory: true }),
      release(SECOND, 'Release calendar countdowns', promotedFrom('v5')),
    ],
  ],
  ['Preview', []],
]);

/**
 * Used for the download as well as for the hash and size, which keeps the three in agreement.
 */
const scriptOf = (lane: string, label: string) => `// ${lane} ${label}\n`;

/**
 * An unknown lane gives undefined and so a 404, while Preview gives an empty list. The third
 * release is labelled v3 and dated two days after the first.
 */
function releaseDocuments(origin: string, lane: string) {
  return LANES.get(lane)?.map((fields, index) => {
    const label = `v${index + 1}`;
    const script = scriptOf(lane, label);
    return {
      ...fields,
      label,
      upload_time: FIRST_UPLOAD + index * DAY_MS,
      blob_url: `${origin}/updates/packages/${lane}/${label}`,
      package_hash: createHash('sha256').update(script).digest('hex'),
      size: script.length,
    };
  });
}

/** The service that distributes over-the-air updates, in lanes. */
export const createUpdateService = () =>
  new Hono()
    .use('/v0.1/*', async (c, next) =>
      c.req.header('X-API-Token') === settings.updateToken
        ? next()
        : c.json({ message: 'Unauthorized' }, 401),
    )
    .get(`${APP}/deployments`, (c) => {
      // "shop-ios" becomes "ios", and the Staging key "sandbox-ios-staging".
      const os = c.req.param('app').replace('shop-', '');
      return c.json([...LANES.keys()].map((name) => ({ name, key: `sandbox-${os}-${name.toLowerCase()}` })));
    })
    .get(`${APP}/deployments/:lane/releases`, (c) => {
      const releases = releaseDocuments(new URL(c.req.url).origin, c.req.param('lane'));
      return releases ? c.json(releases) : c.json({ message: 'Not Found' }, 404);
    })
    .get('/packages/:lane/:label', (c) => c.text(scriptOf(c.req.param('lane'), c.req.param('label'))));
