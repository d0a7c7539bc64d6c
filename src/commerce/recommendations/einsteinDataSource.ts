import { EinsteinDataSource } from '@/commerce/client/EinsteinDataSource';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { env } from '@/framework/env/env';
import { QVNetwork } from '@/framework/network/QVNetwork';

export function createEinsteinDataSource(): EinsteinDataSource | undefined {
  const config = env.app.einsteinDataSource?.apiConfig;
  const isWanted = featureEnabled(Features.YMAL_CAROUSEL) || featureEnabled(Features.COMPLETE_THE_LOOK);
  if (!config || !isWanted) return undefined;
  return new EinsteinDataSource({ ...config, networkClient: new QVNetwork(config.networkClient) });
}

/** The one recommendations client of the process; absent when it is not configured or no feature needs it. */
export const einsteinDataSource = createEinsteinDataSource();
