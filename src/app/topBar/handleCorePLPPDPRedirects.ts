import type { Navigator } from '@/framework/navigator/types';

const STORY_PATH = /^\/(discover|core)/;

/** Goes back from a product or listing to the story that opened it. False when no story did. */
export function handleCorePLPPDPRedirects(navigator: Navigator): boolean {
  const referrer = navigator.location.state?.referrer;
  if (typeof referrer !== 'string' || !STORY_PATH.test(referrer)) return false;
  void navigator.pop();
  void navigator.open(referrer);
  return true;
}
