import { addScreenshotListener } from 'expo-screen-capture';
import type { Unsubscribe } from '@/platform/events/createEmitter';

/** Tells when the user takes a screenshot. Before Android 14 this needs the permission to read pictures. */
export function onScreenshot(listener: () => void): Unsubscribe {
  const subscription = addScreenshotListener(listener);
  return () => subscription.remove();
}
