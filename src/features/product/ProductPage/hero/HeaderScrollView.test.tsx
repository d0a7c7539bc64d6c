/*
 * Checks the order of drawing by logging from an effect in the near content and from the render of
 * the far content.
 */
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { HeaderScrollView } from './HeaderScrollView';

const events: string[] = [];

function Near() {
  useEffect(() => void events.push('near is on the screen'), []);
  return null;
}

function Far() {
  events.push('far is drawn');
  return null;
}

it('draws its end after what is in sight, also when both come later than the page', async () => {
  // A screen reader lets the far content come without any scrolling.
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValue(true);
  const frame = { fixedForeground: null, fixedForegroundHeight: 100 };
  const page = render(<HeaderScrollView {...frame} farContent={false} />);
  // Lets that answer arrive before the content does.
  await act(async () => undefined);

  page.rerender(
    <HeaderScrollView {...frame} farContent={<Far />}>
      <Near />
    </HeaderScrollView>,
  );

  expect(events.slice(0, 2)).toEqual(['near is on the screen', 'far is drawn']);
});
