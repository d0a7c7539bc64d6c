/*
 * Checks which updates from outside a test make React warn: those from a timer or an animation
 * frame must not, while one from an unawaited promise must.
 */
import { render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { doNothing } from '@/foundation/utils/noop';
import { sleep } from '@/foundation/utils/sleep';

type Schedule = (update: () => void) => unknown;

function Late({ schedule }: { schedule: Schedule }) {
  const [text, setText] = useState('before');
  // `void` keeps the effect from returning a timer id or a promise, which React would take for a
  // clean-up function.
  useEffect(() => void schedule(() => setText('after')), [schedule]);
  return <Text>{text}</Text>;
}

it.each<[string, number, Schedule]>([
  ['a timer', 0, (update) => setTimeout(update, 5)],
  ['an animation frame', 0, (update) => requestAnimationFrame(update)],
  ['an answer that the test did not wait for', 1, (update) => sleep(5).then(update)],
])('an update from %s gives %i warnings', async (_source, warnings, schedule) => {
  const warn = jest.spyOn(console, 'error').mockImplementation(doNothing);
  render(<Late schedule={schedule} />);
  // Outlasts the 5 ms delays with React's act checks still on. The testing library turns them off
  // while `findByText` waits, so an update that came then would give no warning.
  await sleep(30);

  expect(await screen.findByText('after')).toBeOnTheScreen();
  expect(warn).toHaveBeenCalledTimes(warnings);
  warn.mockRestore();
});
