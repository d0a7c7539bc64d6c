/*
 * Checks where a scroll comes to rest in a viewport of 400 that can scroll to 1000. Paging then
 * has stops at 0, 400, 800 and 1000: from 400 to 460 is nearest to 400, but 60 counts as a swipe,
 * so 800 follows.
 */
import { type SnapProps, snapTarget } from './snapTarget';

const paging = { pagingEnabled: true };

test.each<[string, SnapProps, number, number, number]>([
  ['a nudge falls back', paging, 400, 420, 400],
  ['a short swipe turns one page', paging, 400, 460, 800],
  ['so does one backwards', paging, 400, 340, 0],
  ['a long drag rests at the nearest page', paging, 0, 850, 800],
  ['the end is a stop', { snapToInterval: 300 }, 900, 960, 1000],
  ['centred items', { snapToInterval: 300, snapToAlignment: 'center' }, 0, 200, 250],
  ['listed offsets', { snapToOffsets: [120, 700] }, 120, 200, 700],
  ['a free scroll stays', {}, 0, 137, 137],
])('%s', (_name, props, from, to, expected) => {
  expect(snapTarget(props, { viewport: 400, maxOffset: 1000 }, from, to)).toBe(expected);
});
