/*
 * Drives `animatedScrollTo` under fake timers, against a plain object that stands for an element
 * and caps its scroll at `end`. Each table row runs the first half of a 200 ms animation, may
 * scroll from outside, then runs the rest.
 */
import { animatedScrollTo } from './animatedScrollTo';

function scroller(end = 1000) {
  let position = 0;
  return {
    style: { scrollSnapType: 'x mandatory' },
    get scrollLeft() {
      return position;
    },
    set scrollLeft(wanted) {
      position = Math.min(wanted, end);
    },
  };
}

// Frames come at a screen's pace.
beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'requestAnimationFrame').mockImplementation((step) => Number(setTimeout(step, 10)));
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it.each([
  ['reaches its target', 1000, undefined, 400],
  ['stops at the end of the element', 250, undefined, 250],
  ['gives way to other scrolling', 1000, 30, 30],
])('%s, and puts the snapping back', async (_case, end, scrolledTo, rest) => {
  const element = scroller(end);
  const done = animatedScrollTo(element, 400, 200);
  // Half the time gives half the distance: smoothStep(0.5) is 0.5, so the element stands at 200 of
  // 400.
  jest.advanceTimersByTime(100);
  expect([element.scrollLeft, element.style.scrollSnapType]).toEqual([200, 'none']);

  // The next frame finds 30 where it left 200, and stops there.
  if (scrolledTo) element.scrollLeft = scrolledTo;
  jest.advanceTimersByTime(100);
  await done;
  expect([element.scrollLeft, element.style.scrollSnapType]).toEqual([rest, 'x mandatory']);
});

it('jumps when the duration rounds to nothing, and refuses a negative one', async () => {
  const element = scroller();
  await animatedScrollTo(element, 99.6, 0.4);
  expect(element.scrollLeft).toBe(100);
  await expect(animatedScrollTo(element, 0, -1)).rejects.toThrow('bad duration');
});
