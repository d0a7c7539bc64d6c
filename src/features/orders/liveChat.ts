/*
 * Offers chat only where the brand's rules and the feature flag both allow it, and opens it
 * without handing back a result.
 */
import { displayDefaultGladlyChat } from '@/analytics/liveChat/gladly';
import { brandRules } from '@/foundation/brand/brandRules';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';

/** Only the main brand chats about orders. */
export const offersLiveChat = () => brandRules.hasLiveChat && featureEnabled(Features.LIVECHAT);

export const handleLiveChat = () => void displayDefaultGladlyChat();
