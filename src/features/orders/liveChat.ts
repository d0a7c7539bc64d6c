import { displayDefaultGladlyChat } from '@/analytics/liveChat/gladly';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';

/** Only the main brand chats about orders. */
export const offersLiveChat = () =>
  getBrandObject({ vevozadurodu: true, tamsel: false }) && featureEnabled(Features.LIVECHAT);

export const handleLiveChat = () => void displayDefaultGladlyChat();
