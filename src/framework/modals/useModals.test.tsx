/*
 * Drives the modal service through a launched app. `Home` hands its `useModals` result to the
 * tests through a shared variable, `ask` opens a modal and returns a mock that records how its
 * promise settles, and `press` answers it. The app must be launched before `ask` can be used,
 * which `beforeEach` sees to.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Button, Text } from 'react-native';
import { useApp } from '@/framework/app/useApp';
import { env } from '@/framework/env/env';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { openLink } from '@/testing/device';
import { launchApp } from '@/testing/launchApp';
import { type ModalProps, makeModal } from './makeModal';
import { type Modals, useModals } from './useModals';

/**
 * Its text shows the opener's path and the app's version, so it comes out right only if both
 * contexts reach the modal.
 */
function QuestionContent({ question, resolve, reject }: { question: string } & ModalProps<string>) {
  return (
    <>
      <Text>{`${question} from ${useRoutePath()}, ${useApp()?.config.version}`}</Text>
      <Button title="Yes" onPress={() => resolve(`yes to ${question}`)} />
      <Button title="No" onPress={reject} />
    </>
  );
}
const Question = makeModal(QuestionContent, { presentationStyle: 'pageSheet' });
/**
 * The same component under another `definitionId`, so it can be stacked on `Question` as a modal
 * of its own.
 */
const Doubt = makeModal(QuestionContent);

let modals: Modals;
function Home() {
  modals = useModals();
  return <Text>home</Text>;
}

const routes = [
  { initialPath: 'home', tab: { id: 'HOME' }, children: [{ path: 'home', component: Home }] },
  { path: 'sale', component: () => <Text>sale</Text> },
];
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

/**
 * Returns while the modal is still open. Awaiting the modal's own promise here would hang, as that
 * settles only when the modal closes.
 */
async function ask(question: string, modal = Question) {
  const settled = jest.fn();
  await act(async () => {
    void modals.showModal(modal, { question }).then(settled);
  });
  return settled;
}

beforeEach(() => launchApp({ version: '9.9', router: { routes } }));

test('stacked modals see the app and their opener’s route, and each settles its own promise as it closes', async () => {
  const first = await ask('first');
  const second = await ask('second', Doubt);
  expect(screen.getByText('second from /home, 9.9')).toBeOnTheScreen();
  // The `^` matters: the text of the second modal contains `/home`, and only a text that starts
  // with `home` is the covered screen.
  expect(screen.queryByText(/first|^home/)).toBeNull();

  await press('No');
  expect(second).toHaveBeenCalledWith(undefined);
  expect(first).not.toHaveBeenCalled();

  await press('Yes');
  expect(first).toHaveBeenCalledWith('yes to first');
  expect(screen.getByText('home')).toBeOnTheScreen();
});

test('a double tap opens one modal, which can be opened again once it has closed', async () => {
  const settled = await ask('first');
  // The refused second modal settles at once with nothing, while the first stays open and can
  // still answer.
  expect(await ask('first')).toHaveBeenCalledWith(undefined);
  await press('Yes');
  expect(settled).toHaveBeenCalledWith('yes to first');
  expect(screen.getByText('home')).toBeOnTheScreen();

  await ask('second');
  expect(screen.getByText(/^second/)).toBeOnTheScreen();
});

test('a modal whose code arrives late does not open over what the shopper has reached', async () => {
  let arrive: (modal: typeof Question) => void;
  const code = new Promise<typeof Question>((resolve) => {
    arrive = resolve;
  });
  const settled = jest.fn();
  // The service gets a promise of the definition here, so it waits for the code before it shows
  // anything.
  void modals.showModal(code, { question: 'late' }).then(settled);
  // The link has to move the shopper before the code arrives; in the other order the modal would
  // open as usual.
  await act(async () => openLink(`${env.app.urlScheme}://sale`));
  await act(async () => arrive(Question));

  expect(screen.getByText('sale')).toBeOnTheScreen();
  expect(screen.queryByText(/^late/)).toBeNull();
  expect(settled).toHaveBeenCalledWith(undefined);
});

test('an opener is not left waiting for a modal that is closed from outside', async () => {
  const settled = await ask('first');
  // No button is pressed, so `resolve` and `reject` are not called; the promise settles through
  // the dismissal event.
  await act(() => modals.dismissAllModals());
  expect(settled).toHaveBeenCalledWith(undefined);
});

test('a link that arrives is seen at once, unless a modal must be finished first', async () => {
  const Payment = makeModal(QuestionContent, { navigationOptions: { modal: { mustBeFinished: true } } });
  const follow = () => act(async () => openLink(`${env.app.urlScheme}://sale`));

  // `void` keeps `act` from waiting for the modal's result, which comes only after a button is
  // pressed.
  await act(async () => void modals.showModal(Payment, { question: 'pay' }));
  await follow();
  expect(screen.getByText(/^pay/)).toBeOnTheScreen();
  await press('Yes');

  // `Question` lacks `mustBeFinished`, so this time the link closes the modal and its opener gets
  // nothing.
  const settled = await ask('first');
  await follow();
  expect(settled).toHaveBeenCalledWith(undefined);
  expect(await screen.findByText('sale')).toBeOnTheScreen();
});
