import { render } from '@testing-library/react-native';
import { Fragment, type PropsWithChildren, type ReactElement } from 'react';
import { ScreenProvider } from '@/app/ScreenProvider';
import type { Destination } from '@/foundation/destinations/destination';
import { makeScreenWrapper } from '@/framework/app/makeScreenWrapper';
import type { AppStore } from '@/framework/app/types';
import { dummyHistory } from '@/framework/navigator/dummyHistory';
import { NavigatorContext } from '@/framework/navigator/tokens';
import { useSessionId } from '@/framework/session/session';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { type OwnScreen, OwnScreenContext } from '@/platform/navigation/OwnScreenContext';
import { PlatformHost } from '@/platform/PlatformHost';
import './clearQueries';
import { createTestStore } from './createTestStore';

/** Starts afresh when the shopper's session ends, as the navigator has each screen do. */
const Afresh = ({ children }: PropsWithChildren) => <Fragment key={useSessionId()}>{children}</Fragment>;

interface AppOptions {
  store?: AppStore;
  /** Where the navigator is. */
  pathname?: string;
}

/**
 * Draws one component with a real store and a navigator that only records where it is sent.
 * A test that needs routes, modals or toasts uses `launchApp`.
 */
export function renderWithApp(
  ui: ReactElement,
  { store = createTestStore(), pathname = '' }: AppOptions = {},
) {
  // Makes a new mock at each call, so `open`, `push` and `pop` count their calls apart.
  const navigate = () => jest.fn(async (..._destination: unknown[]) => undefined);
  const open = navigate();
  const navigator = {
    ...dummyHistory,
    location: { ...dummyHistory.location, pathname },
    open,
    // Passes the destination on to `open` without the screen's id, so a test checks one mock
    // whichever way a screen was opened.
    openOver: async (_screenId: string, ...destination: unknown[]) => {
      await open(...destination);
      return true;
    },
    // A destination that comes to undefined opens nothing, and `open` stays uncalled.
    openWhenReady: async (coming: Promise<Destination | undefined>) => {
      const destination = await coming;
      if (destination) await open(...destination);
    },
    push: navigate(),
    pop: navigate(),
    updateTitle: jest.fn(),
    // Listeners are never told of anything. They still get a function to unsubscribe with.
    listen: () => () => undefined,
  };
  const closeScreen = jest.fn(async () => undefined);
  const ownScreen: OwnScreen = { close: closeScreen, keep: (flow) => flow };
  const ScreenWrap = makeScreenWrapper({ app: () => undefined, store, provider: ScreenProvider });

  // The navigator is set inside `ScreenWrap`, since the nearest provider wins. `Afresh` is
  // innermost, so the end of a session remounts the component but keeps the same store and mocks.
  const wrapper = ({ children }: PropsWithChildren) => (
    <PlatformHost>
      <InViewContext value>
        <ScreenWrap>
          <NavigatorContext value={navigator}>
            <OwnScreenContext value={ownScreen}>
              <Afresh>{children}</Afresh>
            </OwnScreenContext>
          </NavigatorContext>
        </ScreenWrap>
      </InViewContext>
    </PlatformHost>
  );
  return { ...render(ui, { wrapper }), store, navigator, closeScreen };
}
