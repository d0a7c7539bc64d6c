/*
 * Checks when a screen's queries are read again: at a return to the app, to the screen or to the
 * network. Time is a variable moved by hand, and mocks count the requests and the draws. Each test
 * begins with "$1" on screen; those that need another beginning unmount, forget the answers and
 * render anew.
 */
import { useQuery } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { useReconnection } from '@/platform/network/useReconnection';
import { MINUTE } from '@/testing/commerce';
import { setAppState, setOnline } from '@/testing/device';
import '@/testing/clearQueries';
import { forgetAnswers, QueryProvider } from './QueryProvider';

const ask = jest.fn<Promise<string>, []>();
const onDraw = jest.fn();

function Price() {
  onDraw();
  return <Text>{useQuery({ queryKey: ['price'], queryFn: ask }).data}</Text>;
}

const askForPicture = jest.fn();

/**
 * Stands for something that is no query but asks again through `useReconnection`. A test below
 * holds both to the same count.
 */
function Picture() {
  useReconnection(true, askForPicture);
  return null;
}

/**
 * One element reused for all renders: React skips a component whose element is the same, so a
 * change of the page around it does not count as a draw.
 */
const price = <Price />;
const page = (isInView: boolean) => (
  <InViewContext value={isInView}>
    <QueryProvider>{price}</QueryProvider>
  </InViewContext>
);

/**
 * Runs on from test to test and is never set back.
 */
let now = Date.now();
const pass = (minutes: number) => {
  now += minutes * MINUTE;
};

async function returnAfter(minutes: number) {
  await act(async () => setAppState('background'));
  pass(minutes);
  await act(async () => setAppState('active'));
}

const show = (isInView: boolean) => act(async () => screen.rerender(page(isInView)));

beforeEach(async () => {
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  ask.mockReset().mockResolvedValue('$1');
  render(page(true));
  await screen.findByText('$1');
  // Leaves out the draws of the first read.
  onDraw.mockClear();
});

afterEach(() => jest.restoreAllMocks());

test('what is in view is read again after half an hour, and nothing is drawn for what is newer', async () => {
  // At 29 minutes the answer is not yet old, so neither the return nor showing the page again asks
  // for it.
  await returnAfter(29);
  await show(false);
  await show(true);
  expect(ask).toHaveBeenCalledTimes(1);
  expect(onDraw).not.toHaveBeenCalled();

  ask.mockResolvedValue('$2');
  // One more minute makes exactly thirty, which already counts as old.
  await returnAfter(1);
  await screen.findByText('$2');
});

test('what is out of view is read again when it is next shown', async () => {
  await show(false);
  await returnAfter(600);
  expect(ask).toHaveBeenCalledTimes(1);
  ask.mockResolvedValue('$2');
  await show(true);
  await screen.findByText('$2');
});

test('what could not be read is asked for once at each return to it, and never by itself', async () => {
  const failing = (isInView: boolean) => (
    <InViewContext value={isInView}>
      <QueryProvider>
        {price}
        <Picture />
      </QueryProvider>
    </InViewContext>
  );
  ask.mockClear().mockRejectedValue(new Error('down'));
  screen.unmount();
  forgetAnswers();
  render(failing(true));
  // The first render has asked once, so the count starts at one.
  let asked = 1;
  // Runs an occasion and compares the running total with both mocks, so the query and the picture
  // must ask equally often.
  const expectAsked = async (times: number, occasion: () => unknown) => {
    await act(async () => occasion());
    asked += times;
    expect([ask, askForPicture].map(({ mock }) => mock.calls.length)).toEqual([asked, asked]);
  };
  await expectAsked(0, () => undefined);
  await expectAsked(1, () => returnAfter(1));
  await expectAsked(0, () => setOnline(false));
  await expectAsked(1, () => setOnline(true));
  await expectAsked(0, () => screen.rerender(failing(false)));
  await expectAsked(0, () => returnAfter(1));
  // The return before this one found the page hidden and asked nothing. It is made up for here,
  // once.
  await expectAsked(1, () => screen.rerender(failing(true)));
});

test('what was asked before a return, and fails after it, is asked for once more', async () => {
  // A placeholder until the promise below is created, whose executor runs at once and puts the
  // real `reject` here.
  let fail = (_reason: Error) => {};
  const answer = new Promise<string>((_resolve, reject) => {
    fail = reject;
  });
  ask.mockClear().mockReturnValueOnce(answer).mockRejectedValue(new Error('down'));
  screen.unmount();
  forgetAnswers();
  render(page(true));
  await returnAfter(1);
  // The read is still under way at the return, so no second one is started beside it.
  expect(ask).toHaveBeenCalledTimes(1);
  await act(async () => fail(new Error('The phone has slept')));
  // `followUp` has attached itself to the pending read at the return, and asks again when that
  // read fails.
  expect(ask).toHaveBeenCalledTimes(2);
});

test('an old answer stays when it cannot be read again, and the next look tries once more', async () => {
  ask.mockRejectedValueOnce(new Error('down')).mockResolvedValue('$2');
  // After 31 minutes the read is repeated and fails. React Query keeps the earlier data in that
  // case, so "$1" stays.
  await returnAfter(31);
  expect(screen.getByText('$1')).toBeOnTheScreen();
  // One minute is enough now: the failed read did not renew the answer's age, and its status is an
  // error.
  await returnAfter(1);
  await screen.findByText('$2');
});
