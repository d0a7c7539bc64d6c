/*
 * Tests when modals show, wait, hide and ask to be closed. Most of the waiting is tried on one
 * small screen, whose modals are opened by name and rendered again to move the line along. Timers
 * are faked, so that the time a closing modal may need passes at once.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, TextInput } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { Navigation } from '@/platform/navigation/Navigation';
import { Modal } from './Modal';
import { Presenter } from './Presenter';

/**
 * "chart" lies inside "sizes", while "added" lies beside it and so competes with it for the same
 * turn.
 */
function Screen({ open, isCovered }: { open: string[]; isCovered?: boolean }) {
  return (
    <Presenter isCovered={isCovered}>
      <Modal visible={open.includes('sizes')} animationType="slide">
        <Text>sizes</Text>
        <Modal visible={open.includes('chart')}>
          <Text>chart</Text>
        </Modal>
      </Modal>
      <Modal visible={open.includes('added')}>
        <Text>added</Text>
      </Modal>
    </Presenter>
  );
}

/**
 * The result keeps this order, whichever opened first.
 */
const shown = () => ['sizes', 'chart', 'added'].filter((text) => screen.queryByText(text));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('shows a modal inside another at once, and one beside it once that closes', () => {
  render(<Screen open={['sizes']} />);
  // Both are asked for at once, but only "added" has to wait for "sizes".
  screen.rerender(<Screen open={['sizes', 'chart', 'added']} />);
  expect(shown()).toEqual(['sizes', 'chart']);

  screen.rerender(<Screen open={['added']} />);
  act(() => jest.advanceTimersByTime(500));
  expect(shown()).toEqual(['added']);
});

it('does not keep the way blocked for a modal that gave up waiting', () => {
  render(<Screen open={['sizes']} />);
  screen.rerender(<Screen open={['sizes', 'added']} />);
  // "added" leaves the line before its turn came. Had its place remained, the next "added" would
  // queue behind an entry that nobody gives up.
  screen.rerender(<Screen open={['sizes']} />);
  screen.rerender(<Screen open={['added']} />);
  act(() => jest.advanceTimersByTime(500));
  expect(shown()).toEqual(['added']);
});

// Being covered keeps a modal from joining the line, and uncovering lets it in without a new
// request.
it('holds a modal back while another covers its screen', () => {
  render(<Screen open={['added']} isCovered />);
  expect(shown()).toEqual([]);
  screen.rerender(<Screen open={['added']} />);
  expect(shown()).toEqual(['added']);
});

it('is out of sight while the shopper is elsewhere, and then as it was', () => {
  const screenWithSheet = (isInView: boolean) => (
    <InViewContext value={isInView}>
      <Modal>
        <TextInput aria-label="Zip code" defaultValue="10001" />
      </Modal>
    </InViewContext>
  );
  render(screenWithSheet(true));
  // The same element is checked throughout, which shows that the modal stays mounted while hidden
  // and its content keeps its state.
  const field = screen.getByLabelText('Zip code');
  screen.rerender(screenWithSheet(false));
  expect(field).not.toBeVisible();
  screen.rerender(screenWithSheet(true));
  expect(field).toBeVisible();
});

it('leaves only the topmost to VoiceOver, whose escape gesture closes it', () => {
  const close = jest.fn();
  render(
    <Modal>
      <Modal onRequestClose={close}>
        <Text>chart</Text>
      </Modal>
    </Modal>,
  );
  const layers = screen.UNSAFE_getAllByType(FullWindowOverlay);
  // The outer layer comes first. Only the inner one may claim VoiceOver for itself.
  expect(layers.map(({ props }) => props.unstable_accessibilityContainerViewIsModal)).toEqual([false, true]);
  // The event climbs from the text to the nearest ancestor that handles it.
  fireEvent(screen.getByText('chart'), 'accessibilityEscape');
  expect(close).toHaveBeenCalledTimes(1);
});

it('asks to be closed when a screen below is to be seen', async () => {
  const close = jest.fn();
  // A modal without a visible prop counts as open, so only the first is asked.
  render(
    <>
      <Modal onRequestClose={() => close('open')} />
      <Modal visible={false} onRequestClose={() => close('closed')} />
    </>,
  );
  await act(() => Navigation.uncover());
  expect(close.mock.calls).toEqual([['open']]);
});
