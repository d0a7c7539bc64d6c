/*
 * Checks that one test function, taken from the first drawing, keeps giving current answers
 * without its caller being drawn again.
 */
import { render } from '@testing-library/react-native';
import { InViewContext } from './InViewContext';
import { useHasLeft } from './useHasLeft';

const draw = jest.fn();

function Caller() {
  draw(useHasLeft());
  return null;
}

it('tells whether the screen is covered or the caller gone, and draws nobody anew for it', () => {
  // Reusing the same element lets React skip the caller on a rerender, unless a context it reads
  // has changed.
  const caller = <Caller />;
  const page = (isInView: boolean) => <InViewContext value={isInView}>{caller}</InViewContext>;
  const { rerender, unmount } = render(page(true));
  const hasLeft: () => boolean = draw.mock.calls[0]?.[0];

  const answers = [false, true].map((isInView) => {
    rerender(page(isInView));
    return hasLeft();
  });
  expect(answers).toEqual([true, false]);
  expect(draw).toHaveBeenCalledTimes(1);
  unmount();
  expect(hasLeft()).toBe(true);
});
