/*
 * Maps the ids of the shared top bar buttons to their actions and runs the matching one on a
 * press. The navigator is looked up at that moment, not when the listener is added.
 */
import { pendingEffect } from '@/foundation/pending/pending';
import { Injector } from '@/framework/di/Injector';
import { NAVIGATOR_TOKEN } from '@/framework/navigator/tokens';
import type { Navigator } from '@/framework/navigator/types';
import { Navigation } from '@/platform/navigation/Navigation';
import { handleCorePLPPDPRedirects } from './handleCorePLPPDPRedirects';

/**
 * The back button pops only when `handleCorePLPPDPRedirects` returns something falsy.
 */
const handlers = new Map<string, (navigator: Navigator) => unknown>([
  ['topbar-back-button', (navigator) => handleCorePLPPDPRedirects(navigator) || navigator.pop()],
  ['topbar-bag-button', (navigator) => navigator.open('/cart')],
  ['topbar-search-button', pendingEffect('search')],
]);

/** Serves the buttons that mean the same on every screen. Others are their screen's business. */
export function listenForTopBarButtons(): void {
  Navigation.addListener('buttonPressed', ({ buttonId }) =>
    handlers.get(buttonId)?.(Injector.require(NAVIGATOR_TOKEN)),
  );
}
