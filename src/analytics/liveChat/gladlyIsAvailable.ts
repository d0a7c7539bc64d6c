import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { env } from '@/framework/env/env';

export const gladlyIsAvailable = featureEnabled(Features.LIVECHAT) && env.app.gladlyConfig !== undefined;
