/*
 * Launches an app with a single tab whose only page is drawn in a ScreenWrapper, then checks two
 * links between the frame and its surroundings. A scroll event sent to the frame's scroll view
 * must reach the handler given in `scrollViewProps` and move the title's opacity. Hiding the tab
 * bar through the navigation options must take the tab indicator away.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Animated, Text } from 'react-native';
import { useHeaderOpacityAnimation } from '@/foundation/hooks/useHeaderOpacityAnimation';
import type { ScreenProps } from '@/framework/router/types';
import { Navigation } from '@/platform/navigation/Navigation';
import { launchApp } from '@/testing/launchApp';
import { ScreenWrapper } from './ScreenWrapper';

function Page({ componentId }: ScreenProps) {
  const { handleScrollContent, headerOpacity } = useHeaderOpacityAnimation();
  return (
    <ScreenWrapper
      componentId={componentId}
      skipLoader
      scrollViewProps={{ testID: 'page', onScroll: handleScrollContent }}
    >
      <Animated.Text style={{ opacity: headerOpacity }}>title</Animated.Text>
      <Text>content</Text>
    </ScreenWrapper>
  );
}

/**
 * The tab's id is the name under which the second test reaches it in `mergeOptions`.
 */
const routes = [{ initialPath: 'home', tab: { id: 'HOME' }, children: [{ path: 'home', component: Page }] }];
const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('page'), { nativeEvent: { contentOffset: { y } } });

beforeEach(() => launchApp({ router: { routes } }));

test('the frame’s scrolling fades a floating title in and out', () => {
  expect(screen.getByText('title')).toHaveStyle({ opacity: 0 });
  scrollTo(300);
  expect(screen.getByText('title')).toHaveStyle({ opacity: 1 });
  // A negative offset is what a bounce at the top produces. It has to end at 0, like a page at
  // rest.
  scrollTo(-20);
  expect(screen.getByText('title')).toHaveStyle({ opacity: 0 });
});

test('the tab indicator goes with the tab bar', () => {
  expect(screen.getByTestId('bottom-tab-indicator')).toBeOnTheScreen();
  // Wrapped in `act` so that the re-render this causes is done before the query below looks for
  // the indicator.
  act(() => Navigation.mergeOptions('HOME', { bottomTabs: { visible: false } }));
  expect(screen.queryByTestId('bottom-tab-indicator')).toBeNull();
});
