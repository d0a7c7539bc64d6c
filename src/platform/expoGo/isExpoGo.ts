import { isRunningInExpoGo } from 'expo';

/** Expo Go lends the app its own native side: other modules, another scheme and other permissions. */
export const isExpoGo: boolean = isRunningInExpoGo();
