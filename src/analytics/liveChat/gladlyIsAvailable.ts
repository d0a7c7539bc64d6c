/*
 * Reads the live chat feature flag once, when the module loads.
 */
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';

export const gladlyIsAvailable = featureEnabled(Features.LIVECHAT);
