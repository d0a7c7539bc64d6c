import { env } from '@/framework/env/env';

const { envName, siteName, devSiteName, stagingSiteName } = env.app;

const HOST_OF_ENVIRONMENT: Partial<Record<string, string>> = {
  qm_dev: devSiteName,
  qm_staging: stagingSiteName,
};

/** The storefront of the running environment. */
export const host = HOST_OF_ENVIRONMENT[envName] ?? siteName;

/** Points an address that was built on the public storefront at this environment's. */
export const getEnvUri = (address: string): string => address.replace(siteName, host);

function originOf(address: string): string | undefined {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}

/** Compares parsed origins: a foreign host can begin with the same letters as ours. */
export function isStorefrontAddress(address: string): boolean {
  const origin = originOf(address);
  return origin !== undefined && [siteName, devSiteName, stagingSiteName].map(originOf).includes(origin);
}
