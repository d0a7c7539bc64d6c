/*
 * Plays the phone's part in opening links on a simulated device. Links from the frame's messages
 * and the app's own links passed to openURL reach the subscribers through one emitter. Those for a
 * system app are recorded in a list that the controls expose, and announced in an alert.
 */
import { alert } from '@/platform/alert/alert';
import { createEmitter } from '@/platform/events/createEmitter';
import { exposeControls } from '@/platform/simulator/exposeControls';
import { launchOptions } from '@/platform/simulator/launchOptions';
import { onFrameMessage } from '@/platform/simulator/onFrameMessage';
import { linkTarget } from './linkTarget';
import type { Linking } from './types';

const incomingLinks = createEmitter<string>();
const openedLinks: string[] = [];
exposeControls({ openedLinks });

onFrameMessage('open-url', ({ url }) => {
  if (typeof url === 'string') incomingLinks.emit(url);
});

export const linking: Linking = {
  getInitialURL: async () => launchOptions.link ?? null,
  onOpenURL: incomingLinks.subscribe,
  canOpenURL: async (url) => linkTarget(url) !== undefined,
  async openURL(url) {
    const target = linkTarget(url);
    if (!target) throw new Error(`Unable to open URL: ${url}`);
    // A scheme without a system app, such as "shop", counts as the app's own.
    if (!target.systemApp) return incomingLinks.emit(url);
    openedLinks.push(url);
    alert(`Opens in ${target.systemApp}`, url);
  },
  async openSettings() {
    const { showSettings } = await import('@/platform/permissions/showSettings');
    void showSettings();
  },
};
