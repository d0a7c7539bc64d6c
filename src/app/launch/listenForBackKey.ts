import { backHandler } from '@/platform/backHandler/backHandler';
import { pressBackKey } from '@/platform/navigation/model/gestures';

/**
 * Android's back key goes back, and never ends the app.
 * The newest listener is asked first, so this one must be added before any screen is drawn.
 */
export function listenForBackKey(): void {
  backHandler.onPress(() => {
    pressBackKey();
    return true;
  });
}
