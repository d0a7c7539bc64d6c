/*
 * Renders live and alert texts under a changing `InViewContext` and records what is announced to
 * the screen reader.
 */
import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { AlertText } from './AlertText';
import { LiveText } from './LiveText';

test('a screen that is covered says nothing until the shopper is back, and then nothing twice', () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const page = (isInView: boolean, total: string, failure?: string) => (
    <InViewContext value={isInView}>
      <LiveText>{total}</LiveText>
      {failure && <AlertText>{failure}</AlertText>}
    </InViewContext>
  );
  // The first total is drawn in view, yet the empty record below shows that it is not announced.
  render(page(true, '1 piece'));
  screen.rerender(page(false, '1 piece'));
  screen.rerender(page(false, '2 pieces', 'Only 2 are left'));
  expect(say).not.toHaveBeenCalled();

  // The first return announces both waiting texts; leaving and returning again with the same texts
  // must add nothing.
  for (const isInView of [true, false, true]) {
    screen.rerender(page(isInView, '2 pieces', 'Only 2 are left'));
  }
  expect(say.mock.calls.map(([message]) => message)).toEqual(['2 pieces', 'Only 2 are left']);
});
