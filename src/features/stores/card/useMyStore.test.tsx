/*
 * Two buttons share one app store, and the answer for the first store's record is held up until
 * the second save has shown on screen. Mending the fault then lets the late record in. The app's
 * selector and the account kept by the sandbox must both name the second store in the end.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo, Text, View } from 'react-native';
import { sampleStores } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { savedStoreSelector } from '@/state/selectors/bopis';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { useMyStore } from './useMyStore';

const { stocked, alsoStocked } = sampleStores;

function SaveButton({ storeId }: { storeId: string }) {
  const { isMyStore, onMakeStorePress } = useMyStore(storeId);
  return <Text onPress={() => void onMakeStorePress()}>{`${storeId}: ${isMyStore}`}</Text>;
}

test('of two stores saved in quick succession, the app shows the one that the account has, however late the other is', async () => {
  const store = createTestStore();
  await signInMember(store);
  const buttons = [stocked, alsoStocked].map((id) => <SaveButton key={id} storeId={id} />);
  renderWithApp(<View>{buttons}</View>, { store });
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  // Without an end to `times`, the delay lasts until `mend`, however often this record is asked
  // for.
  const slow = sandbox().breakRequest(`/stores/${stocked}`, 'late-answer', { times: Infinity });

  await act(async () => fireEvent.press(screen.getByText(`${stocked}: false`)));
  await act(async () => fireEvent.press(screen.getByText(`${alsoStocked}: false`)));
  await screen.findByText(`${alsoStocked}: true`);
  slow.mend();
  await act(() => slow.reached);
  // The late record must be in the state before the last checks, or they would pass without it
  // having had a chance to displace the second store.
  await waitFor(() => expect(store.getState().bopis.savedStores[stocked]).toBeDefined());

  expect(say).toHaveBeenCalledWith('My Store', { queue: true });
  expect(savedStoreSelector(store.getState())?.id).toBe(alsoStocked);
  expect(sandbox().shop.members.get(shopSamples.member.id)?.profile.c_mystore).toBe(alsoStocked);
});
