import { render } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { makeScreenWrapper } from '@/framework/app/makeScreenWrapper';
import type { AppStore } from '@/framework/app/types';
import { dummyHistory } from '@/framework/navigator/dummyHistory';
import { NavigatorContext } from '@/framework/navigator/tokens';
import { PlatformHost } from '@/platform/PlatformHost';
import { QueryProvider } from '@/state/QueryProvider';
import './clearQueries';
import { createTestStore } from './createTestStore';

/**
 * Draws one component with a real store and a navigator that only records where it is sent.
 * A test that needs routes, modals or toasts uses `launchApp`.
 */
export function renderWithApp(ui: ReactElement, { store = createTestStore() }: { store?: AppStore } = {}) {
  const navigate = () => jest.fn(async (..._destination: unknown[]) => undefined);
  const navigator = {
    ...dummyHistory,
    open: navigate(),
    push: navigate(),
    pop: navigate(),
    updateTitle: jest.fn(),
    listen: () => () => undefined,
  };
  const ScreenWrap = makeScreenWrapper({ app: () => undefined, store, provider: QueryProvider });

  const wrapper = ({ children }: PropsWithChildren) => (
    <PlatformHost>
      <ScreenWrap>
        <NavigatorContext value={navigator}>{children}</NavigatorContext>
      </ScreenWrap>
    </PlatformHost>
  );
  return { ...render(ui, { wrapper }), store, navigator };
}
