import { act, render, screen } from '@testing-library/react-native';
import { Animated, Text } from 'react-native';
import { UnderSplash, useIsUnderSplash } from './UnderSplash';

const Page = () => <Text>{useIsUnderSplash() ? 'Covered' : 'Seen'}</Text>;

test('the page knows that it is seen from when the intro begins to fade', () => {
  const runs: Animated.EndCallback[] = [];
  jest.spyOn(Animated, 'timing').mockImplementation(() => ({
    start: (onEnd) => void (onEnd && runs.push(onEnd)),
    stop() {},
    reset() {},
  }));
  const endRun = () => act(() => runs.shift()?.({ finished: true }));
  render(
    <UnderSplash componentId="feed">
      <Page />
    </UnderSplash>,
  );
  expect(screen.getByText('Covered')).toBeOnTheScreen();

  endRun();
  expect(screen.getByText('Seen')).toBeOnTheScreen();
  expect(screen.getByTestId('splash')).toBeOnTheScreen();

  endRun();
  expect(screen.queryByTestId('splash')).toBeNull();
});
