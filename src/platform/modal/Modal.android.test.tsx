/**
 * @os android
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { Modal } from './Modal';
import { Presenter } from './Presenter';

// A modal that is wanted while its screen is out of view stays out of the line. Coming back into
// view is enough to show it.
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

// Both are wanted in the same render, so they join the Presenter's line in the order they are
// drawn, and the second has to wait.
it('does not lie over another that was asked for at almost the same time', () => {
  const bag = (open: string[]) => (
    <Presenter>
      {['Added to Bag', 'Size Chart'].map((title) => (
        <Modal key={title} visible={open.includes(title)}>
          <Text>{title}</Text>
        </Modal>
      ))}
    </Presenter>
  );
  render(bag(['Added to Bag', 'Size Chart']));
  expect(screen.queryByText('Size Chart')).not.toBeOnTheScreen();

  // Closing the first passes the turn on, with no timer to advance.
  screen.rerender(bag(['Size Chart']));
  expect(screen.getByText('Size Chart')).toBeOnTheScreen();
});
