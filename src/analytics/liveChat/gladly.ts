/*
 * Passes the live chat's SDK calls through one queue, so that start, sign-in, sign-out and changes
 * of channel take effect in the order they were asked for. The module remembers the current
 * channel, the user and the notification listener, and uses them to restore a channel after it has
 * been reinitialised. Where chat is unavailable, the background calls do nothing and a press tells
 * the shopper so.
 */
import { initiatesChatAnalyticsEvent } from '@/analytics/events/navigation';
import { logError } from '@/foundation/errors/logError';
import { tellUnavailable } from '@/foundation/toast/tellUnavailable';
import { env } from '@/framework/env/env';
import type { Unsubscribe } from '@/platform/events/createEmitter';
import { recordFailure } from '@/platform/failures/recordFailure';
import { createQueue } from '@/platform/utils/createQueue';
import { chat } from '@/platform/vendors/chat/chat';
import { gladlyIsAvailable } from './gladlyIsAvailable';
import { displayGladlyNotification } from './gladlyNotifications';

const { gladlyConfig } = env.app;

// A sign-out must not overtake the sign-in before it, nor a press the change of channel.
const inTurn = createQueue();

let channelId = gladlyConfig?.appId;
let user: { email: string; name: string } | undefined;
let stopListening: Unsubscribe | undefined;

function whenAvailable(task: () => Promise<void>): void {
  if (gladlyIsAvailable) inTurn(task).catch(recordFailure);
}

function listenForMessages(): void {
  // The last listener is removed first, so that a message does not show its card twice.
  stopListening?.();
  stopListening = chat.setNotificationListener(displayGladlyNotification);
}

/** Must run once, before any other call. */
export function startGladly(): void {
  whenAvailable(async () => {
    await chat.initialize({ ...gladlyConfig });
    listenForMessages();
  });
}

export function setGladlyUser(email: string, name: string): void {
  whenAvailable(async () => {
    await chat.setUser(email, name);
    // Remembered only once the SDK has accepted the user, as switchChannel names this user again.
    user = { email, name };
  });
}

export function logoutGladly(): void {
  whenAvailable(() => {
    // Cleared before the SDK is asked, so that even after a failed logout a change of channel does
    // not bring the member back.
    user = undefined;
    return chat.logout();
  });
}

/** The SDK starts afresh on another channel, without its user and its listener. */
async function switchChannel(id: string | undefined): Promise<void> {
  // Without an id the current channel stays, which is how displayCurrentGladlyChat works.
  if (!id || id === channelId) return;
  await chat.reinitialize(id);
  if (user) await chat.setUser(user.email, user.name).catch(recordFailure);
  listenForMessages();
  // Set last: if reinitialising fails, the old id remains and the next press tries the switch
  // again.
  channelId = id;
}

function displayChat(id?: string): void {
  if (!gladlyIsAvailable) {
    tellUnavailable('liveChat');
    return;
  }
  void initiatesChatAnalyticsEvent();
  inTurn(async () => {
    // A failed switch is recorded here, so the chat is still opened after it.
    await switchChannel(id).catch(recordFailure);
    await chat.displayChat();
  }).catch(logError);
}

export const displayDefaultGladlyChat = () => displayChat(gladlyConfig?.appId);

export const displayStylistGladlyChat = () => displayChat(gladlyConfig?.stylistChatAppId);

export const displayCurrentGladlyChat = () => displayChat();
