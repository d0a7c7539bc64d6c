import { keys, string } from '@/foundation/i18n/i18n';
import { alert } from '@/platform/alert/alert';

/** Tells the shopper of a bot-defence block once, however many requests are blocked meanwhile. */
export class BlockedRequestAlert {
  private errors403IsHandled = false;

  show(): void {
    if (this.errors403IsHandled) return;
    this.errors403IsHandled = true;
    const onPress = () => {
      this.errors403IsHandled = false;
    };
    alert(
      string(keys.errors.appOffline.title),
      string(keys.errors.appOffline.subtitle),
      [{ text: string(keys.CTAButton.close), onPress }],
      { cancelable: false },
    );
  }
}
