/*
 * Drives the overlay through its host, from a press on a tile to the return of the screen below.
 * Tile and StoryTile open it through the context as real tiles do, while Film shows what the host
 * tells its children about being in view. The sandbox answers, stalls or breaks the requests, and
 * the recorded vendor calls show what was reported and how often. Since the overlay hides its host
 * from accessibility queries, finding a tile again by its text means that the overlay has gone.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useContext } from 'react';
import { Button, Text } from 'react-native';
import { AnimatedScreenContext } from '@/features/tiles/AnimatedScreenContext';
import { sleep } from '@/foundation/utils/sleep';
import { ActivatedRouteProvider } from '@/framework/navigator/ActivatedRouteProvider';
import type { ActivatedRoute } from '@/framework/router/types';
import { InViewContext, useIsInView } from '@/platform/navigation/InViewContext';
import { emit } from '@/platform/navigation/model/events';
import { samples } from '@/sandbox/catalogue/samples';
import { requestsTo } from '@/testing/commerce';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { sentTo } from '@/testing/vendors';
import { AnimatedScreenHost } from './AnimatedScreenHost';

const { polo } = samples;
const picture = {
  image: { uri: 'picture' },
  imageDims: { width: 160, height: 200 },
  imagePosition: { x: 20, y: 300 },
};

/**
 * Calls onRender while rendering, so the mock's call count is the number of times that the tile
 * was drawn.
 */
function Tile({ onRender }: { onRender: () => void }) {
  onRender();
  const { openProduct } = useContext(AnimatedScreenContext);
  const open = () =>
    openProduct({
      productId: polo.id,
      ...picture,
      preselectedProductData: { colorValue: 'White' },
    });
  return <Button title="Tile" onPress={open} />;
}

const Film = () => <Text>{useIsInView() ? 'plays' : 'rests'}</Text>;
/**
 * Hidden elements are included because the host is aria-hidden under the overlay, and a plain
 * query would not find the text there.
 */
const film = () => screen.getByText(/plays|rests/, { includeHiddenElements: true }).props.children;

function openFromTile() {
  const setScreenVisible = jest.fn();
  const tileRenders = jest.fn();

  renderWithApp(
    <AnimatedScreenHost componentId="host" setScreenVisible={setScreenVisible} enableBottomTabSelectListener>
      <Tile onRender={tileRenders} />
      <Film />
    </AnimatedScreenHost>,
  );
  fireEvent.press(screen.getByText('Tile'));
  return { setScreenVisible, tileRenders };
}

/**
 * The tab that is left comes first: (0, 1) goes from tab 0 to tab 1, and (0, 0) presses tab 0
 * again.
 */
const selectTab = (unselectedTabIndex: number, selectedTabIndex: number) =>
  act(() => emit('bottomTabSelected', { selectedTabIndex, unselectedTabIndex }));

// With a cold cache it takes longer to compile than anything waits for it to open.
beforeAll(() => import('./AnimatedPDP'));

test('a product opens over its host, which rests and is not redrawn until the tab is pressed again', async () => {
  const { setScreenVisible, tileRenders } = openFromTile();
  expect(await screen.findByRole('radio', { name: 'Color - White' })).toBeChecked();
  // The tile is still mounted here, only hidden, which is why its render count can stay at one.
  expect(screen.queryByText('Tile')).toBeNull();
  expect(film()).toBe('rests');
  await waitFor(() =>
    expect(sentTo('appsFlyer', 'logEvent').map(([name]) => name)).toEqual(['af_content_view']),
  );

  // Going to another tab and back gives unequal indexes both times, so the overlay stays and the
  // host is told nothing new.
  selectTab(0, 1);
  selectTab(1, 0);
  expect(setScreenVisible.mock.calls).toEqual([[true]]);

  selectTab(0, 0);
  await waitFor(() => expect(screen.queryByTestId('product-overlay')).not.toBeOnTheScreen());
  expect(setScreenVisible.mock.calls).toEqual([[true], [false]]);
  // One render covers both opening and closing: the host passes on the same children and a
  // memoized context value, so its state changes do not reach the tile.
  expect(tileRenders).toHaveBeenCalledTimes(1);
  expect(film()).toBe('plays');
});

test('a product that arrives after the shopper has gone to another tab is viewed when they are back', async () => {
  const page = (isInView: boolean) => (
    <InViewContext value={isInView}>
      <AnimatedScreenHost componentId="host">
        <Tile onRender={jest.fn()} />
      </AnimatedScreenHost>
    </InViewContext>
  );
  renderWithApp(page(true));
  fireEvent.press(screen.getByText('Tile'));
  screen.rerender(page(false));
  await screen.findByRole('radio', { name: 'Color - White' });
  // The page is complete by now, but its screen is out of view, so the view must not have been
  // reported yet.
  expect(sentTo('appsFlyer', 'logEvent')).toEqual([]);

  screen.rerender(page(true));
  await waitFor(() =>
    expect(sentTo('appsFlyer', 'logEvent').map(([name]) => name)).toEqual(['af_content_view']),
  );
});

test('a product that turns out to be sold out after the shopper has left is not viewed again', async () => {
  const page = (isInView: boolean) => (
    <InViewContext value={isInView}>
      <AnimatedScreenHost componentId="host">
        <Tile onRender={jest.fn()} />
      </AnimatedScreenHost>
    </InViewContext>
  );
  const views = () => sentTo('appsFlyer', 'logEvent').filter(([name]) => name === 'af_content_view');
  const reads = () => requestsTo(`/products/${polo.id}`).length;
  renderWithApp(page(true));
  fireEvent.press(screen.getByText('Tile'));
  fireEvent.press(await screen.findByRole('radio', { name: 'Color - Navy' }));
  fireEvent.press(screen.getByRole('radio', { name: 'M' }));
  sandbox().shop.sellOut(polo.variantId);
  // Holds the request that adds to the bag until mend is called, which leaves time to move the
  // screen out of view while it is pending.
  const adding = sandbox().breakRequest(/POST .*\/items/, 'stall');
  fireEvent.press(screen.getByTestId('product-cta'));
  await act(() => adding.reached);
  const earlier = reads();

  screen.rerender(page(false));
  adding.mend();
  // A further read of the product shows that the refusal has been dealt with. Only after that
  // could a second view be reported.
  await waitFor(() => expect(reads()).toBeGreaterThan(earlier));
  // The absence of a call cannot be waited for, so a late report gets 300 ms to show up before the
  // count is checked.
  await act(() => sleep(300));
  expect(views()).toHaveLength(1);
});

test('which way the hero pages is asked once, however often a product opens', async () => {
  openFromTile();
  fireEvent.press(await screen.findByRole('button', { name: 'Back' }));
  fireEvent.press(await screen.findByText('Tile'));
  await screen.findByRole('radio', { name: 'Color - White' });
  // The host asks, not the overlay, and it stays mounted between the two openings.
  expect(sentTo('monetate', 'getActionsData')).toHaveLength(1);
});

test('a product that cannot be loaded shows an error, and the back button still closes the overlay', async () => {
  // The failure has no end, so a repeated request cannot succeed and hide the error message.
  sandbox().breakRequest(`/products/${polo.id}`, { status: 500 }, { times: Number.POSITIVE_INFINITY });
  openFromTile();
  await screen.findByText('Something went wrong, please try again later');

  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await screen.findByText('Tile');
});

test('whoever is led to the host finds it, and not the product over it', async () => {
  const host = (route: ActivatedRoute) => (
    <ActivatedRouteProvider route={route}>
      <AnimatedScreenHost componentId="host">
        <Tile onRender={jest.fn()} />
      </AnimatedScreenHost>
    </ActivatedRouteProvider>
  );
  const route: ActivatedRoute = { id: 'home', matchedPath: '/home', data: {}, params: {}, query: {} };
  renderWithApp(host(route));
  fireEvent.press(screen.getByText('Tile'));
  expect(screen.queryByText('Tile')).toBeNull();

  // The copy has the same content but is a new object, which is enough for the overlay to see that
  // someone was led here.
  screen.rerender(host({ ...route }));
  await screen.findByText('Tile');
  expect(screen.queryByTestId('product-overlay')).toBeNull();
});

function StoryTile() {
  const { openStory } = useContext(AnimatedScreenContext);
  const json = { private_blocks: [{ private_type: 'Text', text: 'Once upon a time' }] };
  return (
    <Button
      title="Story"
      onPress={() => openStory?.({ ...picture, storyPath: '/discover/a', routeData: { json } })}
    />
  );
}

test('a host of stories opens no product, and a story until its back button is pressed', async () => {
  const { closeScreen } = renderWithApp(
    <AnimatedScreenHost componentId="host" opensStories>
      <Tile onRender={jest.fn()} />
      <StoryTile />
    </AnimatedScreenHost>,
  );
  // This press must do nothing. Had it opened a product, the host would ignore the next press,
  // since it takes no second opening while one is there.
  fireEvent.press(screen.getByText('Tile'));
  fireEvent.press(screen.getByText('Story'));
  await screen.findByText('Once upon a time');

  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await screen.findByText('Story');
  // The back button closes just the overlay, and the host's own screen must stay open.
  expect(closeScreen).not.toHaveBeenCalled();
});
