/**
 * @os android
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { env } from '@/framework/env/env';
import { WebView } from '@/platform/webView/WebView';
import { renderWithApp } from '@/testing/renderWithApp';
import { KlarnaWebViewModal } from './KlarnaWebViewModal';

const completed = { klarnaRedirectResult: 'abc' };

it.each([
  [['cancelModalOpened'], '', { klarnaOrderCanceled: true }],
  [['cancelModalOpened', 'cancelModalClosed'], '', completed],
  [['cancelModalOpened'], '&result=success', completed],
])('reads a return after the messages %j, with "%s"', (messages, query, result) => {
  const resolve = jest.fn();
  const Page = KlarnaWebViewModal.component;
  renderWithApp(
    <Page componentId="modal" paymentURL="https://pay.example" resolve={resolve} reject={jest.fn()} />,
  );
  const view = screen.UNSAFE_getByType(WebView);

  for (const data of messages) fireEvent(view, 'message', { data });
  fireEvent(view, 'loadProgress', {
    url: `${env.app.homePageUrl}checkoutPaymentReturn?redirectResult=abc${query}`,
  });

  expect(resolve.mock.calls).toEqual([[result]]);
});
