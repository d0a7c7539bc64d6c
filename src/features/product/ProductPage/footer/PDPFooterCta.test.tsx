/*
 * Checks the footer of a product that cannot be sold in the app, where the main button calls
 * customer service. The number is not loaded beforehand, so a press has to fetch the content
 * first. One case lets that fetch fail and presses again; the other leaves the page while it is
 * still pending.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { fakeDevice } from '@/testing/device';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { PDPFooterCta } from './PDPFooterCta';

test('a product that the app cannot sell offers a call, whose number the press reads when nobody has', async () => {
  const onClickCta = jest.fn();
  renderWithApp(<PDPFooterCta isNotShoppableViaApp onClickCta={onClickCta} />);
  expect(screen.getByText('This product is not shoppable via the app.')).toBeOnTheScreen();
  const call = () => act(async () => fireEvent.press(screen.getByText('Call customer service')));

  const outage = sandbox().breakRequest('/content/', { status: 503 }, { times: 2 });
  await call();
  await outage.reached;
  // An enabled button shows that the failed press has settled, so the next one counts.
  await waitFor(() => expect(screen.getByRole('button')).toBeEnabled());
  expect(fakeDevice.openedLinks).toEqual([]);

  await call();
  await waitFor(() => expect(fakeDevice.openedLinks).toEqual(['tel:18005550199']));
  expect(onClickCta).not.toHaveBeenCalled();
});

test('nobody is called for a shopper who has moved on before the number was there', async () => {
  const page = (isInView: boolean) => (
    <InViewContext value={isInView}>
      <PDPFooterCta isNotShoppableViaApp />
    </InViewContext>
  );
  renderWithApp(page(true));
  const slow = sandbox().breakRequest('/content/', 'stall');
  await act(async () => fireEvent.press(screen.getByText('Call customer service')));
  await act(() => slow.reached);
  // The page goes out of view before the stalled answer is released, so the number arrives too
  // late.
  screen.rerender(page(false));
  slow.mend();
  await waitFor(() => expect(screen.getByRole('button')).toBeEnabled());
  expect(fakeDevice.openedLinks).toEqual([]);
});
