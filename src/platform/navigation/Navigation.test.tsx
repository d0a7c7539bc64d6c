/*
 * Drives the navigation commands against a rendered root, then checks what is on screen, which
 * events were reported and what the tree holds. Every test begins with two tabs, "one" and "two",
 * of one screen each. The tree lives outside React and outlasts a test, so the setup puts it back
 * each time. The test page writes its events and its closing and keeping functions into shared
 * records, through which a test acts on a screen from outside. Commands run inside `act`, so that
 * their redraws are done before the next check.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text, TextInput } from 'react-native';
import { ScreenStackItem } from 'react-native-screens';
import { Modal } from '@/platform/modal/Modal';
import { PlatformHost } from '@/platform/PlatformHost';
import { useComponentDidAppear, useComponentDidDisappear } from './hooks';
import { Navigation } from './Navigation';
import { NavigationRoot } from './NavigationRoot';
import type { ComponentLayout, Options, RootLayout } from './types';
import { useCloseScreen } from './useCloseScreen';
import { useKeepScreen } from './useKeepScreen';

/**
 * Appearances as "+id" and disappearances as "-id", in the order they happened.
 */
let events: string[];
/** What each page gave to close itself with, by its id. A later page of the same id replaces it. */
let closers: Record<string, () => Promise<void>>;
let keepers: Record<string, ReturnType<typeof useKeepScreen>>;

interface PageProps {
  componentId: string;
  note?: string;
  sheet?: string;
}

function Page({ componentId, note = '', sheet }: PageProps) {
  closers[componentId] = useCloseScreen();
  keepers[componentId] = useKeepScreen();
  // Local state is lost when a page mounts anew, which is how the owner test tells a fresh screen
  // from a kept one.
  const [typed, setTyped] = useState('');
  useComponentDidAppear(componentId, () => events.push(`+${componentId}`));
  useComponentDidDisappear(componentId, () => events.push(`-${componentId}`));
  return (
    <>
      <Text>{`page ${componentId}${note}`}</Text>
      <TextInput aria-label={`field ${componentId}`} value={typed} onChangeText={setTyped} />
      <Modal visible={Boolean(sheet)}>
        <Text>{sheet}</Text>
      </Modal>
    </>
  );
}

/**
 * `Dialog` is registered with the same component. That name gets a second modal past `showModal`,
 * which refuses one whose first screen is named like the topmost modal's.
 */
const page = (id: string, options?: Options, name = 'Page'): ComponentLayout => ({
  component: { name, id, options },
});
const tab = (id: string) => ({ stack: { children: [page(id, { bottomTab: { accessibilityLabel: id } })] } });
const root: RootLayout = { root: { bottomTabs: { id: 'ROOT', children: [tab('one'), tab('two')] } } };
const appearance = {
  fontFamily: 'System',
  textColor: 'black',
  backgroundColor: 'white',
  separatorColor: 'grey',
  badgeTextColor: 'white',
};

/**
 * Gives the ids of the pages in view, with their notes: "page bare!" becomes "bare!". It throws
 * when no page matches, so it cannot return an empty list.
 */
const shown = () => screen.getAllByText(/^page /).map(({ props }) => props.children.slice('page '.length));
const press = (role: string, name: string) =>
  act(async () => fireEvent.press(screen.getByRole(role, { name })));
/**
 * A negative index counts back from the last item drawn.
 */
const swipeAwayTopScreen = (index: number) =>
  act(async () =>
    screen
      .UNSAFE_getAllByType(ScreenStackItem)
      .at(index)
      ?.props.onDismissed({ nativeEvent: { dismissCount: 1 } }),
  );

const Shown = ({ owner }: { owner: number }) => (
  <PlatformHost>
    <NavigationRoot appearance={appearance} LoadFailure={() => null} owner={owner} />
  </PlatformHost>
);

beforeEach(async () => {
  events = [];
  closers = {};
  keepers = {};
  for (const name of ['Page', 'Dialog']) Navigation.registerComponent(name, async () => Page);
  // `setRoot` keeps overlays, so one left by an earlier test would still be drawn without this.
  await Navigation.dismissAllOverlays();
  await Navigation.setRoot(root);
  render(<Shown owner={1} />);
  await screen.findByText('page one');
});

test('screens hear of each appearance, a lazily loaded one of its first too, and tabs mount when first selected', async () => {
  // Hidden elements are included, so null means that the second tab is not mounted at all, rather
  // than out of view.
  expect(screen.queryByText('page two', { includeHiddenElements: true })).toBeNull();
  await act(() => Navigation.push('one', page('detail')));
  await press('tab', 'two');
  await act(() => Navigation.showModal(page('modal')));
  await act(() => Navigation.dismissModal('modal'));
  await act(() => Navigation.showModal(page('glass', { modalPresentationStyle: 'overCurrentContext' })));

  // The push gives "-one +detail", the tab "-detail +two", and the first modal "-two +modal", then
  // "-modal +two" as it leaves. The last modal adds "+glass" without "-two", since the screen
  // under it stays in view.
  expect(events.join(' ')).toBe('+one -one +detail -detail +two -two +modal -modal +two +glass');
});

test('a press on the selected tab goes back to its first screen and is reported', async () => {
  const selected = jest.fn();
  const stop = Navigation.addListener('bottomTabSelected', selected);
  await act(() => Navigation.push('one', page('detail')));
  await press('tab', 'one');
  stop();

  expect(shown()).toEqual(['one']);
  expect(selected.mock.calls).toEqual([[{ selectedTabIndex: 0, unselectedTabIndex: 0 }]]);
});

test('a modal has a stack of its own, and can be closed from under another', async () => {
  await act(() => Navigation.showModal(page('lower')));
  await act(() => Navigation.push('lower', page('second', { topBar: {} })));
  expect(Navigation.getTabs().stacks).toEqual([['one'], ['two']]);
  await press('button', 'Back');
  expect(shown()).toEqual(['lower']);

  // The id is new, but both modals start with a screen named "Page", and that name is what is
  // compared.
  await expect(Navigation.showModal(page('upper'))).rejects.toThrow('open already');
  await act(() => Navigation.showModal(page('upper', undefined, 'Dialog')));
  await act(() => Navigation.dismissModal('lower'));
  expect(shown()).toEqual(['upper']);
  // The tree has dropped the modal already, although it is still drawn.
  await expect(Navigation.dismissModal('lower')).rejects.toThrow('No modal');

  // On iOS the upper one would go with it.
  const isDrawn = () => screen.queryByText('page lower', { includeHiddenElements: true }) !== null;
  // Drawn were "lower" and "upper", and the tree now holds "upper". `keepUnderOthers` keeps what
  // lies below the last survivor, so "lower" stays until "upper" goes too.
  expect(isDrawn()).toBe(true);
  await act(() => Navigation.dismissModal('upper'));
  expect(isDrawn()).toBe(false);
  expect(shown()).toEqual(['one']);
});

test('a sheet that opens on a screen under a modal shows once that has left', async () => {
  await act(() => Navigation.showModal(page('modal')));
  act(() => Navigation.updateProps('one', { sheet: 'sizes' }));
  // The sheet is not even drawn hidden: it waits for its screen to be in view.
  expect(screen.queryByText('sizes', { includeHiddenElements: true })).toBeNull();

  await act(() => Navigation.dismissModal('modal'));
  expect(await screen.findByText('sizes')).toBeOnTheScreen();
});

test('what the shopper swipes away stays away', async () => {
  await act(() => Navigation.push('one', page('detail')));
  await swipeAwayTopScreen(-1);
  // The swipe must reach the tree as well, or the next push would build on a stack that still
  // holds "detail".
  expect(Navigation.getTabs().stacks[0]).toEqual(['one']);

  const dismissed = jest.fn();
  const stop = Navigation.addListener('modalDismissed', dismissed);
  await act(() => Navigation.showModal(page('sheet', { modalPresentationStyle: 'pageSheet' })));
  // The last item but one is the modal itself, as the event expected below shows.
  await swipeAwayTopScreen(-2);
  stop();
  expect(dismissed.mock.calls).toEqual([[{ componentId: 'sheet', componentName: 'Page' }]]);

  await act(() => Navigation.push('one', page('next')));
  expect(shown()).toEqual(['next']);
});

test('options and props change a shown screen: badge, tab bar, title component', async () => {
  act(() => Navigation.mergeOptions('two', { bottomTab: { badge: '3' } }));
  expect(screen.getByRole('tab', { name: 'two, 3' })).toBeOnTheScreen();

  await act(() => Navigation.push('one', page('bare', { bottomTabs: { visible: false } })));
  expect(screen.queryByRole('tab')).toBeNull();
  // "ROOT" names the whole root, so the change also reaches "bare" and overrides the hidden bar it
  // was pushed with.
  act(() => Navigation.mergeOptions('ROOT', { bottomTabs: { visible: true } }));
  expect(screen.getAllByRole('tab')).toHaveLength(2);

  act(() => Navigation.updateProps('bare', { note: '!' }));
  act(() =>
    Navigation.mergeOptions('bare', { topBar: { title: { component: { name: 'Page', id: 'title' } } } }),
  );
  expect(shown()).toEqual(['title', 'bare!']);
});

test('setting the root again rebuilds the tabs and closes modals, while overlays stay', async () => {
  await press('tab', 'two');
  await act(() => Navigation.setStackRoot('two', page('replaced')));
  // The new screen brings no tab options. The label is still "two" because `setStackRoot` hands on
  // those of the screen it replaces.
  expect(screen.getByRole('tab', { name: 'two' })).toBeOnTheScreen();
  await act(() => Navigation.showModal(page('modal')));
  await act(() => Navigation.showOverlay(page('overlay')));
  await act(() => Navigation.setRoot(root));
  expect(shown()).toEqual(['one', 'overlay']);

  await act(() => Navigation.dismissOverlay('overlay'));
  await press('tab', 'two');
  expect(shown()).toEqual(['two']);
});

// Each way is wrapped in a function, so that it runs after the push and not while the table is
// built.
test.each([
  ['a command', () => act(() => Navigation.pop('detail'))],
  ['a swipe', () => swipeAwayTopScreen(-1)],
  ['a press on the tab', () => press('tab', 'one')],
])('going back by %s announces the screen that is on top again', async (_way, goBack) => {
  const returns: unknown[] = [];
  const stop = Navigation.addListener('command', ({ name, componentId }) => {
    // `pop` itself reports "pop" with the id of the closed screen, so it is not counted here.
    if (name === 'popTo') returns.push(componentId);
  });
  await act(() => Navigation.push('one', page('detail')));
  await goBack();
  stop();

  expect(returns).toEqual(['one']);
});

test('a flow closes its own screen from wherever the shopper is by then, and nothing once that has gone', async () => {
  const close = (id: string, closer = closers[id]) => act(async () => closer?.());
  await act(() => Navigation.push('one', page('form')));
  // Taken before a second "form" is pushed, which will replace the entry in `closers`.
  const { form: lateFlow } = closers;
  await act(() => Navigation.push('one', page('detail')));
  await press('tab', 'two');
  await close('form');
  // "form" went from under "detail" in a tab that was not selected, and neither the screen above
  // it nor the selection changed.
  expect(Navigation.getTabs()).toEqual({ stacks: [['one', 'detail'], ['two']], selectedIndex: 1 });

  await act(() => Navigation.push('two', page('form')));
  await act(() => Navigation.showModal(page('modal')));
  // The function belongs to the "form" that has gone, so the new one with the same id must stay.
  // The next call does nothing either, as a tab keeps its first screen.
  await close('form', lateFlow);
  await close('two');
  expect(Navigation.getTabs().stacks).toEqual([
    ['one', 'detail'],
    ['two', 'form'],
  ]);

  // This is the first screen of its stack too, but in a modal that does not prevent closing.
  await close('modal');
  expect(shown()).toEqual(['form']);
});

test('with another owner every screen starts afresh in its place and modals close, but for what brings them in', async () => {
  const field = (id: string) => screen.getByLabelText(`field ${id}`, { includeHiddenElements: true });
  const type = (...ids: string[]) => ids.forEach((id) => void fireEvent.changeText(field(id), 'typed'));
  const changeOwner = (owner: number) => act(async () => screen.rerender(<Shown owner={owner} />));

  await act(() => Navigation.push('one', page('form')));
  await act(() => Navigation.showModal(page('modal')));
  await act(() => Navigation.showModal(page('sign-in', undefined, 'Dialog')));
  type('one', 'form', 'sign-in');
  let finish: (() => void) | undefined;
  // The promise stands for a flow still under way. Its executor runs at once, so `finish` is set
  // before the owner changes.
  const flow = keepers['sign-in']?.(new Promise<void>((resolve) => (finish = resolve)));
  await changeOwner(2);
  expect(shown()).toEqual(['sign-in']);
  // The tabs' screens were mounted anew and lost their text, while the kept modal still has its
  // own. The other modal has closed.
  expect(['one', 'form', 'sign-in'].map((id) => field(id).props.value)).toEqual(['', '', 'typed']);

  finish?.();
  // The flow must have settled before the next change of owner, which then closes "sign-in" as
  // well.
  await flow;
  await changeOwner(3);
  expect(shown()).toEqual(['form']);
  // A new owner resets what the screens hold, not which screens are on the stack.
  expect(Navigation.getTabs().stacks[0]).toEqual(['one', 'form']);
});
