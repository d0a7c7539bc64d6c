/*
 * Tests `ConfirmCtaModal` and `useConfirmation` together through a minimal list. Fake timers let
 * each test decide when the wait after a press is over.
 */
import { screen } from '@testing-library/react-native';
import { Button } from 'react-native';
import { passTime, pressButton } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { ConfirmCtaModal } from './ConfirmCtaModal';
import { useConfirmation } from './useConfirmation';

function List({ run }: { run: () => Promise<unknown> }) {
  const { ask, sheet } = useConfirmation();
  return (
    <>
      <Button title="Ask" onPress={() => ask({ text: 'Delete', run })} />
      <ConfirmCtaModal {...sheet} />
    </>
  );
}

/**
 * Returns the mock, so a test can still change its outcome before it presses "Delete". Left alone,
 * it resolves.
 */
function openSheet() {
  const run = jest.fn(async () => undefined);
  renderWithApp(<List run={run} />);
  pressButton('Ask');
  return run;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a burst of presses runs the action once, and a failure leaves the sheet open to try again', async () => {
  const run = openSheet().mockRejectedValueOnce(new Error('Outage'));
  for (let press = 0; press < 3; press++) pressButton('Delete');
  await passTime(1000);
  expect(run).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('alert')).toHaveTextContent(/Something went wrong/);

  // The rejection was set up for one call only, so this second run resolves and the sheet closes,
  // taking the button with it.
  pressButton('Delete');
  await passTime(1000);
  await passTime(1000);
  expect(screen.queryByRole('button', { name: 'Delete' })).toBeNull();
});

test('cancelling right after confirming calls the action off', async () => {
  const run = openSheet();
  pressButton('Delete');
  pressButton('Cancel');
  // Without this wait the check would prove nothing, as a delayed run could still follow it.
  await passTime(1000);
  expect(run).not.toHaveBeenCalled();
});
