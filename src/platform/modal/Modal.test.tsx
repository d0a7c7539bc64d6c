import { act, render, screen } from '@testing-library/react-native';
import { Modal as NativeModal, Text } from 'react-native';
import { Navigation } from '@/platform/navigation/Navigation';
import { Modal } from './Modal';
import { Presenter } from './Presenter';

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

const shown = () => ['sizes', 'chart', 'added'].filter((text) => screen.queryByText(text));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('shows a modal inside another at once, and one beside it only when that has left', () => {
  render(<Screen open={['sizes']} />);
  screen.rerender(<Screen open={['sizes', 'chart', 'added']} />);
  expect(shown()).toEqual(['sizes', 'chart']);

  screen.rerender(<Screen open={['added']} />);
  expect(shown()).toEqual([]);

  act(() => jest.advanceTimersByTime(500));
  expect(shown()).toEqual(['added']);
});

it('does not keep the way blocked for a modal that gave up waiting', () => {
  render(<Screen open={['sizes']} />);
  screen.rerender(<Screen open={['added']} />);
  screen.rerender(<Screen open={['sizes']} />);

  act(() => jest.advanceTimersByTime(500));
  expect(shown()).toEqual(['sizes']);
});

it('holds a modal back until the one that covers its screen has left', () => {
  render(<Screen open={[]} />);
  screen.rerender(<Screen open={['added']} isCovered />);
  act(() => jest.advanceTimersByTime(5000));
  screen.rerender(<Screen open={['added']} />);
  expect(shown()).toEqual([]);

  act(() => jest.advanceTimersByTime(500));
  expect(shown()).toEqual(['added']);
});

it('is asked for again when iOS has refused it, which then never says that it is up', () => {
  const tell = jest.spyOn(NativeModal.prototype, 'componentDidMount').mockReturnValue();
  render(<Screen open={['sizes']} />);
  act(() => jest.advanceTimersByTime(2000));
  expect(shown()).toEqual([]);

  tell.mockRestore();
  act(() => jest.advanceTimersByTime(500));
  expect(shown()).toEqual(['sizes']);
  act(() => jest.advanceTimersByTime(2000));
  expect(shown()).toEqual(['sizes']);
});

it('asks to be closed when a screen below is to be seen, unless it must be finished', async () => {
  const close = jest.fn();
  render(
    <>
      <Modal onRequestClose={() => close('open')} />
      <Modal visible={false} onRequestClose={() => close('closed')} />
      <Modal mustBeFinished onRequestClose={() => close('unfinished')} />
    </>,
  );
  await act(() => Navigation.uncover());
  expect(close.mock.calls).toEqual([['open']]);
});
