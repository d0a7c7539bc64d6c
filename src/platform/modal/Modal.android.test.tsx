/**
 * @os android
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { Modal } from './Modal';

it('shows once the shopper is back on its screen, not over where they have gone', () => {
  const screenWithSheet = (isInView: boolean) => (
    <InViewContext value={isInView}>
      <Modal>
        <Text>Added to Bag</Text>
      </Modal>
    </InViewContext>
  );
  render(screenWithSheet(false));
  expect(screen.queryByText('Added to Bag')).not.toBeOnTheScreen();

  screen.rerender(screenWithSheet(true));
  expect(screen.getByText('Added to Bag')).toBeOnTheScreen();
});
