/*
 * Mounts the hook for the screen 'discover' and sends the same button press from two screens. One
 * opened modal proves that the press from 'calendar' was ignored.
 */
import { act, renderHook } from '@testing-library/react-native';
import { emit } from '@/platform/navigation/model/events';
import { Navigation } from '@/platform/navigation/Navigation';
import { useSearchButton } from './useSearchButton';

afterEach(() => jest.restoreAllMocks());

test('the native search button opens the search for its own screen only', async () => {
  // The promise never settles, like a search that the shopper leaves open.
  const showModal = jest
    .spyOn(Navigation, 'showModal')
    .mockImplementation(() => new Promise(() => undefined));
  renderHook(() => useSearchButton('discover'));

  await act(async () => {
    for (const componentId of ['calendar', 'discover'])
      emit('buttonPressed', { buttonId: 'header-search-btn', componentId });
  });

  expect(showModal).toHaveBeenCalledTimes(1);
});
