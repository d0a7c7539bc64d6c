/*
 * Takes the choice from the address the page was opened with.
 */
import { launchOptions } from '@/platform/simulator/launchOptions';

export const playsIntro: boolean = launchOptions.intro;
