/*
 * Plays a page that goes out of view and comes back, and counts how often the error line asks to
 * be revealed.
 */
import { render, screen } from '@testing-library/react-native';
import { RevealContext } from '@/foundation/forms/reveal';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { ErrorLine } from './ErrorLine';

test('the page scrolls to each new message once, and stays where it is when the shopper comes back', () => {
  const reveal = jest.fn();
  const page = (isInView: boolean, message: string) => (
    <InViewContext value={isInView}>
      <RevealContext value={reveal}>
        <ErrorLine message={message} />
      </RevealContext>
    </InViewContext>
  );
  // Leaving and returning with the same message must not count as a new one, so one call remains.
  render(page(true, 'The card was declined'));
  screen.rerender(page(false, 'The card was declined'));
  screen.rerender(page(true, 'The card was declined'));
  expect(reveal).toHaveBeenCalledTimes(1);

  // A message that changes out of view waits: the second call comes only with the return.
  screen.rerender(page(false, 'The card has expired'));
  expect(reveal).toHaveBeenCalledTimes(1);
  screen.rerender(page(true, 'The card has expired'));
  expect(reveal).toHaveBeenCalledTimes(2);
});
