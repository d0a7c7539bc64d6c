import { type ComponentType, Fragment, type PropsWithChildren } from 'react';
import { forgetSettings } from '@/commerce/client/fetchProductAssetContent';
import { engagementService } from '@/commerce/engagement/fetchEngagementInbox';
import { forgetHeldItems } from '@/platform/secureStorage/secureStorage';
import { forgetAnswers } from '@/state/QueryProvider';
import { createTestStore } from '@/testing/createTestStore';
import { renderWithApp } from '@/testing/renderWithApp';
import { settle } from './settle';

export interface OpenScreen<State> {
  /** What the screen would draw from now. */
  state(): State;
  openedPaths(): unknown[];
  hasGoneBack(): boolean;
}

interface ScreenOptions {
  Provider?: ComponentType<PropsWithChildren>;
  pathname?: string;
}

/** The running app: its store, and the logic of its screens without their drawing. */
export class Phone {
  store = createTestStore();

  private readonly unmounts: (() => void)[] = [];

  closeScreens(): void {
    for (const unmount of this.unmounts.splice(0)) unmount();
  }

  /** What the app held in memory goes; what it has stored on the device stays. */
  quit(): void {
    this.closeScreens();
    jest.clearAllTimers();
    forgetAnswers();
    forgetHeldItems();
    forgetSettings();
    Reflect.set(engagementService, 'profileId', undefined);
    this.store = createTestStore();
  }

  /** Runs a screen's hook until it has loaded. It stays mounted, as a screen does below the next one. */
  async open<State>(
    useScreen: () => State,
    { Provider = Fragment, pathname = '' }: ScreenOptions = {},
  ): Promise<OpenScreen<State>> {
    let latest: State;
    function Screen() {
      latest = useScreen();
      return null;
    }
    const screen = (
      <Provider>
        <Screen />
      </Provider>
    );
    const { navigator, closeScreen, unmount } = renderWithApp(screen, { store: this.store, pathname });
    this.unmounts.push(unmount);
    await settle(() => undefined);
    return {
      state: () => latest,
      openedPaths: () => navigator.open.mock.calls.map(([path]) => path),
      hasGoneBack: () => navigator.pop.mock.calls.length + closeScreen.mock.calls.length > 0,
    };
  }
}
