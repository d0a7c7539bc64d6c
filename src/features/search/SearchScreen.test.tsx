import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { addToHistory, getHistory } from '@/qvcomponents/Search/searchHistory';
import { renderWithApp } from '@/testing/renderWithApp';
import { SearchScreen } from './SearchScreen';

type Props = Partial<ComponentProps<typeof SearchScreen>>;

const searchScreen = (props: Props) => (
  <SearchScreen
    inputValue=""
    onInputSubmit={jest.fn()}
    onResultPress={jest.fn()}
    renderSearchBar={() => null}
    renderIdleState={() => <Text>Idle</Text>}
    renderNoResults={() => <Text>Nothing</Text>}
    {...props}
  />
);

test('the view follows the text and the results, but holds still while results load', async () => {
  const results = [{ title: 'Tote' }];
  renderWithApp(searchScreen({ results }));
  await screen.findByText('Idle');

  // The order matters, as each step re-renders the same screen. The third step is the case of a
  // shopper typing on: the old empty answer stays up while the next one loads.
  const steps: [Props, string][] = [
    [{ inputValue: 'x', resultsLoading: true }, 'Idle'],
    [{ inputValue: 'x', results: [] }, 'Nothing'],
    [{ inputValue: 'x', results: [], resultsLoading: true }, 'Nothing'],
    [{ inputValue: 'x', results }, 'Tote'],
  ];
  for (const [props, shown] of steps) {
    screen.rerender(searchScreen(props));
    expect(screen.getByText(shown)).toBeTruthy();
  }
});

test('clearing the recent searches removes the whole block and what was stored', async () => {
  await addToHistory({ title: 'polo' });
  renderWithApp(searchScreen({}));
  fireEvent.press(await screen.findByRole('button', { name: 'Clear Recent Search' }));

  await waitFor(() => expect(screen.queryByText('Recent')).not.toBeOnTheScreen());
  // The heading going is not enough, since the stored list could still come back on the next
  // visit.
  expect(await getHistory()).toEqual([]);
});
