/** @brand tamsel */
import { act } from '@testing-library/react-native';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { renderWithApp } from '@/testing/renderWithApp';
import { sentTo } from '@/testing/vendors';
import { FeedScreen } from './FeedScreen';

it('tells the vendors which member is on the phone', async () => {
  const store = createTestStore();
  const { customerNumber } = await signInMember(store);
  // Signing in has sent nothing yet, which proves that the later call comes from rendering the
  // screen.
  expect(sentTo('dynatrace', 'identifyUser')).toEqual([]);

  renderWithApp(<FeedScreen componentId="feed" />, { store });
  // An empty async act lets effects and settled promises run before the checks.
  await act(async () => {});
  expect(sentTo('dynatrace', 'identifyUser')).toEqual([[customerNumber]]);
  expect(sentTo('braze', 'changeUser')).toContainEqual([customerNumber]);
});
