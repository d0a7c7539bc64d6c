/*
 * Tests the phone's video component against a fake player and captured event listeners. The tests
 * raise the player's events by hand, change connection, visibility or app state, and then count
 * calls on the player. `players` is shared and never emptied, so the first test relies on running
 * first and the later ones take the last entry.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { setAppState, setOnline } from '@/testing/device';

const mockListeners: Record<string, (event: object) => void> = {};
jest.mock('expo', () => ({
  ...jest.requireActual('expo'),
  useEventListener: (_player: unknown, name: string, listener: () => void) => {
    // The latest registration wins, so an event reaches the newest player's handler.
    mockListeners[name] = listener;
  },
}));

interface FakePlayer {
  play: jest.Mock;
  pause: jest.Mock;
  playing: boolean;
  status: string;
  addListener: jest.Mock<{ remove(): void }, [name: string, listener: () => void]>;
}

const players: FakePlayer[] = [];
function usePlayer(_source: unknown, setUp: (player: FakePlayer) => void): FakePlayer {
  // Created once per mount, as with the real hook. A second entry in `players` therefore means
  // that the component was mounted anew.
  const [player] = useState(() => {
    const created: FakePlayer = {
      play: jest.fn(),
      pause: jest.fn(),
      playing: true,
      status: 'readyToPlay',
      addListener: jest.fn((_name, _listener) => ({ remove() {} })),
    };
    // Writes `loop`, `muted` and the other settings onto the fake, where the first test reads
    // them.
    setUp(created);
    players.push(created);
    return created;
  });
  return player;
}

const mockPlayerHook = jest.fn(usePlayer);
jest.mock('expo-video', () => ({ useVideoPlayer: mockPlayerHook, VideoView: 'VideoView' }));

// Every other test has a bare element in its place.
const { Video } = jest.requireActual<typeof import('./Video')>('./Video');

it('plays again once the connection is back, and lets the phone go to sleep over a silent film', async () => {
  render(<Video source="https://shop.example/film.mp4" />);
  expect(players).toMatchObject([{ loop: true, keepScreenOnWhilePlaying: false }]);

  // The error has to come while offline: it marks the attempt as failed, and the return of the
  // connection then starts the next one.
  await act(async () => {
    setOnline(false);
    mockListeners.statusChange?.({ status: 'error' });
  });
  await act(async () => setOnline(true));
  expect(players).toHaveLength(2);
  expect(players[1]?.play).toHaveBeenCalled();
});

it('rests while its screen is covered', () => {
  const page = (isInView: boolean) => (
    <InViewContext value={isInView}>
      <Video source="https://shop.example/film.mp4" />
    </InViewContext>
  );
  render(page(true));
  screen.rerender(page(false));
  const player = players.at(-1);
  expect(player?.pause).toHaveBeenCalledTimes(1);

  // Coming to the foreground must not start a covered film: its app state listener went with the
  // effect's cleanup, so the count stays at 1.
  act(() => setAppState('active'));
  expect(player?.play).toHaveBeenCalledTimes(1);
  screen.rerender(page(true));
  expect(player?.play).toHaveBeenCalledTimes(2);
});

it.each([
  ['a call stops it', { playing: false }, 1],
  ['it waits for the network', { playing: false, status: 'loading' }, 0],
  ['it begins anew', { playing: true }, 0],
])('tells that it has stopped for good: %s', (_case, state, times) => {
  // Before the render, so that the component's timeout is a fake one.
  jest.useFakeTimers();
  const onStopped = jest.fn();
  render(<Video source="https://shop.example/film.mp4" muted={false} onStopped={onStopped} />);
  const player = players.at(-1);
  // Raises "playingChange", which starts the wait of 1000 ms. The state set next is what counts,
  // as it is read when the wait ends, well within the 2000 ms.
  player?.addListener.mock.calls[0]?.[1]();
  Object.assign(player ?? {}, state);
  act(() => jest.advanceTimersByTime(2000));
  expect(onStopped).toHaveBeenCalledTimes(times);
  jest.useRealTimers();
});
