/*
 * Picks the source label of a hit by brand and by environment.
 */
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { env } from '@/framework/env/env';

export function getMobileSource(): { mobileSource: string } {
  const { production, development } = getBrandObject({
    vevozadurodu: { production: 'app', development: 'dev-app' },
    tamsel: { production: 'dazedeved', development: 'dazedeved-dev' },
  });
  // A case-sensitive substring test, so 'dev' anywhere in the name selects development.
  return { mobileSource: env.app.envName.includes('dev') ? development : production };
}
