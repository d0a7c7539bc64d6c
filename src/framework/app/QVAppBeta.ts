import { getKeptScreen } from '@/framework/router/keptScreen';
import { linking } from '@/platform/linking/linking';
import { QVAppBase } from './QVAppBase';

/** The app as it runs on a phone. */
export class QVAppBeta extends QVAppBase {
  private stopListeningForUrls?: () => void;

  /** Replaces the handler of URLs that are opened while the app runs. */
  listenForUrls(handler: (url: string) => void): void {
    this.stopListeningForUrls?.();
    this.stopListeningForUrls = linking.onOpenURL(handler);
  }

  /** Puts up the tabs. Resolves once the opening of the launch URL, or of the developer's kept screen, is scheduled. */
  async startApplication(): Promise<void> {
    await this.router.history.start();
    const open = (url: string) => this.openUrl(url).catch(this.report);
    this.listenForUrls(open);

    const launchUrl = await this.readOrNothing(this.config.getInitialURL ?? linking.getInitialURL);
    if (launchUrl) {
      setTimeout(() => open(launchUrl));
      return;
    }
    const keptScreen = await this.readOrNothing(getKeptScreen);
    if (keptScreen) setTimeout(() => this.router.history.open(keptScreen));
  }

  private readonly report = (error: unknown): void => this.config.onError?.(error);

  /** A value that cannot be read counts as absent: the app must start all the same. */
  private async readOrNothing<T>(read: () => Promise<T>): Promise<T | undefined> {
    try {
      return await read();
    } catch (error) {
      this.report(error);
      return undefined;
    }
  }
}
