import { pendingEffect } from '@/foundation/pending/pending';

export const setGladlyUser = pendingEffect('liveChat');
export const logoutGladly = pendingEffect('liveChat');
export const fetchDiscoverAction = pendingEffect('engagement');
export const fetchTabsAndCategories = pendingEffect('engagement');
