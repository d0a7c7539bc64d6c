/*
 * Renders a row of deferred pictures under fake timers and compares, frame by frame, which sources
 * have reached `Image`.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Image } from '@/platform/image/Image';
import { DeferredImage } from './DeferredImage';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('pictures that are due at once are asked for a few each frame, without those that have gone', () => {
  // Keyed by place, so a rerender gives a mounted picture another source instead of mounting a new
  // one.
  const row = (sources: string[]) => (
    <>
      {sources.map((source, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: as in a list that reuses its cells.
        <DeferredImage key={place} source={source} />
      ))}
    </>
  );
  // A picture without a source adds nothing, so the joined letters are exactly the sources asked
  // for, in order.
  const askedFor = () =>
    screen
      .UNSAFE_queryAllByType(Image)
      .flatMap(({ props }) => props.source ?? [])
      .join('');
  const passFrame = () => act(() => jest.advanceTimersToNextTimer());

  render(row([...'abcdefghij']));
  expect(askedFor()).toBe('');
  passFrame();
  expect(askedFor()).toBe('abcd');

  // The sixth place changes from `f` to `X`, and `i` and `j` are unmounted, all before their turn
  // has come.
  screen.rerender(row([...'abcdeXgh']));
  expect(askedFor()).toBe('abcd');
  passFrame();
  passFrame();
  expect(askedFor()).toBe('abcdeXgh');
});
