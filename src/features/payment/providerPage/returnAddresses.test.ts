import { readKlarnaAddress, readPayPalAddress } from './returnAddresses';

it.each([
  ['https://www.shop.example/return?isFromCart=true', 'approved'],
  ['https://m.shop.example/support', 'approved'],
  ['https://shop.example/customerservice?cid=cs-start-a-return', 'approved'],
  ['https://www.shop.example/cancel?token=EC-1', 'cancelled'],
  ['https://www.shop.example/404?from=shop.example/support', 'cancelled'],
  ['https://www.shop.example/x?token=other&next=shop.example/cancel?token=EC-1', undefined],
  ['https://pay.example/login?next=https://www.shop.example/return?isFromCart=true', undefined],
  ['https://notshop.example/return?isFromCart=true', undefined],
  ['https://shop.example@pay.example/shop.example/support', undefined],
  ['about:blank', undefined],
])('reads the PayPal address %s as %s', (url, outcome) => {
  expect(readPayPalAddress(url, 'https://www.shop.example')).toBe(outcome);
});

const HOME = 'https://www.shop.example/';
const cancelled = { klarnaOrderCanceled: true };

it.each([
  [`${HOME}checkoutPaymentReturn?redirectResult=a%2Bb`, false, { klarnaRedirectResult: 'a+b' }],
  [`${HOME}checkoutPaymentReturn?redirectResult=abc`, true, cancelled],
  [`${HOME}?redirectResult=`, false, cancelled],
  ['https://pay.example/checkoutPaymentReturn?result=cancel&redirectResult=abc', false, cancelled],
  ['https://pay.example/checkoutPaymentReturn?result=success&redirectResult=abc', false, undefined],
  [`https://pay.example/?redirectResult=abc&next=${HOME}`, false, undefined],
])('reads the Klarna address %s (cancel dialog open: %s)', (url, isCancelDialogOpen, result) => {
  expect(readKlarnaAddress(url, isCancelDialogOpen, HOME)).toEqual(result);
});
