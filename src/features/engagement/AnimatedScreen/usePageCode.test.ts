/*
 * Covers code that lands between the first render and the effect that loads it.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { doNothing } from '@/foundation/utils/noop';
import type { OverlayPage } from './pages';
import { usePageCode } from './usePageCode';

test('code that arrives just as the overlay is drawn is shown', async () => {
  const page: OverlayPage<string> = { load: async () => 'code' };
  const { result } = renderHook(() => {
    // Layout effects run before the loading effect, so the code is set after useState has read it
    // as missing.
    useLayoutEffect(() => {
      page.code = 'code';
    }, []);
    return usePageCode(page, doNothing);
  });
  await waitFor(() => expect(result.current).toBe('code'));
});
