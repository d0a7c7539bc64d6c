/*
 * Makes both live chat calls pending effects under one name.
 */
import { pendingEffect } from '@/foundation/pending/pending';

export const setGladlyUser = pendingEffect('liveChat');
export const logoutGladly = pendingEffect('liveChat');
