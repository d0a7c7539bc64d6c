import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { productActions } from '@/state/product/productActions';
import { fakeDevice } from '@/testing/device';
import { renderWithApp } from '@/testing/renderWithApp';
import { PDPFooterCta } from './PDPFooterCta';

test('a product that the app cannot sell offers a call, once the number is known', async () => {
  const onClickCta = jest.fn();
  const { store } = renderWithApp(<PDPFooterCta isNotShoppableViaApp onClickCta={onClickCta} />);
  const call = () => act(async () => fireEvent.press(screen.getByText('Call customer service')));
  expect(screen.getByText('This product is not shoppable via the app.')).toBeOnTheScreen();

  await call();
  act(
    () => void store.dispatch({ type: productActions.getContent, value: { homeCSPhoneNumber: '5550142' } }),
  );
  await call();

  await waitFor(() => expect(fakeDevice.openedLinks).toEqual(['tel:5550142']));
  expect(onClickCta).not.toHaveBeenCalled();
});
