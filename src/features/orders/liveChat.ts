import { displayDefaultGladlyChat } from '@/analytics/liveChat/gladly';
import { isTamsel } from '@/foundation/brand/isTamsel';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';

/** Only the main brand chats about orders. */
export const offersLiveChat = () => !isTamsel() && featureEnabled(Features.LIVECHAT);

export const handleLiveChat = () => void displayDefaultGladlyChat();
