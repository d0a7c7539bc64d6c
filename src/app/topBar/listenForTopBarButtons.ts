import { showSearch } from '@/features/search/showSearch';
import { toCart } from '@/foundation/destinations/checkout';
import { logError } from '@/foundation/errors/logError';
import { SCREEN_WRAP_TOKEN } from '@/framework/app/tokens';
import { Injector } from '@/framework/di/Injector';
import { createModals } from '@/framework/modals/useModals';
import { NAVIGATOR_TOKEN } from '@/framework/navigator/tokens';
import type { Navigator } from '@/framework/navigator/types';
import { Navigation } from '@/platform/navigation/Navigation';

const STORY_PATH = /^\/(discover|core)/;

/** Goes back from a product or listing to the story that opened it. False when no story did. */
function handleCorePLPPDPRedirects(navigator: Navigator): boolean {
  const referrer = navigator.location.state?.referrer;
  if (typeof referrer !== 'string' || !STORY_PATH.test(referrer)) return false;
  void navigator.pop();
  void navigator.open(referrer);
  return true;
}

const handlers = new Map<string, (navigator: Navigator) => unknown>([
  ['topbar-back-button', (navigator) => handleCorePLPPDPRedirects(navigator) || navigator.pop()],
  ['topbar-bag-button', (navigator) => navigator.open(...toCart())],
  [
    'topbar-search-button',
    () => showSearch(createModals(Injector.require(SCREEN_WRAP_TOKEN))).catch(logError),
  ],
]);

/** Serves the buttons that mean the same on every screen. Others are their screen's business. */
export function listenForTopBarButtons(): void {
  Navigation.addListener('buttonPressed', ({ buttonId }) =>
    handlers.get(buttonId)?.(Injector.require(NAVIGATOR_TOKEN)),
  );
}
