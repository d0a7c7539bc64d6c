/*
 * Reads the insets by a plain function call from inside a child of `RootInsets`. The context's
 * values differ from zero, so a match shows that `RootInsets` stored them before its child was
 * drawn.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { getRootInsets, RootInsets } from './safeArea';

const Asking = () => <Text>{`top ${getRootInsets().top}`}</Text>;

test('code outside a component learns of insets that were not known at launch, in time for the first drawing', () => {
  render(
    <SafeAreaInsetsContext value={{ top: 31, right: 0, bottom: 48, left: 0 }}>
      <RootInsets>
        <Asking />
      </RootInsets>
    </SafeAreaInsetsContext>,
  );

  expect(screen.getByText('top 31')).toBeTruthy();
  expect(getRootInsets().bottom).toBe(48);
});
