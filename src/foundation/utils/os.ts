/*
 * Turns the platform's name into two flags, set once at load.
 */
import { os } from '@/platform/device/device';

export const isIos = os === 'ios';
export const isAndroid = os === 'android';
