/*
 * Checks where the slider scrolls when it opens, using nine choices and a simulated layout event.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { VorerozivoroSliderChoices } from './choices';

// The slider scrolls only after a debounce, which fake timers let the test run out at once.
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

// Choice 3 should be second in view, so the row starts at slide 2, or 2 * 166 = 332. A selection
// of 0 and 1 needs no scroll.
test.each([
  [[0, 3], [2 * 166]],
  [[2], [166]],
  [[0, 1], []],
])('a row with the choices %j selected opens at %j', (selected, offsets) => {
  const scrollTo = jest.mocked(ScrollView.prototype.scrollTo).mockClear();
  render(
    <VorerozivoroSliderChoices
      choicesData={Array.from({ length: 9 }, (_, choice) => ({
        choice,
        selected: selected.includes(choice),
      }))}
      questionId="q"
      onPressChoice={jest.fn()}
      vorerozivoroDataUpdating={false}
    />,
  );
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'layout', {
    nativeEvent: { layout: { width: SCREEN_WIDTH } },
  });
  act(() => jest.runAllTimers());
  expect(scrollTo.mock.calls).toEqual(offsets.map((x) => [{ x, animated: false }]));
});
