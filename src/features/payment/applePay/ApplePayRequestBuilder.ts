/*
 * Holds the pure translations between the basket's records and those of the payment sheet. The
 * first three builders make what the sheet is opened with, and `getPaymentDetailsInit` is used
 * again for each answer to a shipping change. The others turn what the sheet tells into requests
 * to the basket: a partial address and a method while it is open, then the full contacts and the
 * payment token once the shopper has approved. Contact details are brought into the form that
 * `addressValidator` expects, but nothing is refused here.
 */
import { getTotalsPromoPrice } from '@/commerce/cart/totals';
import { findPayment } from '@/commerce/payments/walletPayments';
import type { AddressRequest } from '@/commerce/records/address';
import type { CartPromo, NormalizedCart } from '@/commerce/records/cart';
import {
  type NormalizedPayment,
  type PaymentInstrumentRequest,
  PaymentInstruments,
} from '@/commerce/records/payment';
import type { ShippingDeliveries, ShippingDelivery } from '@/commerce/records/shipment';
import { DeliveryOption } from '@/commerce/records/store';
import { defaultCurrency } from '@/foundation/constants/commerce';
import { COUNTRY_CODE, getStateCode } from '@/foundation/constants/regions';
import { readValue } from '@/foundation/forms/fieldKinds';
import type { Currency } from '@/foundation/money/types';
import { env } from '@/framework/env/env';
import { randomUUID } from '@/platform/random/random';
import type {
  AuthorizedPayment,
  PaymentAddress,
  PaymentContact,
  PaymentDetails,
  PaymentItem,
  PaymentMethodData,
  PaymentOptions,
  PaymentShippingOption,
} from '@/platform/vendors/wallet/types';

/**
 * Labels the total, where the Apple Pay sheet shows who is being paid.
 */
const RETAILER = 'Davrin Olvesk';

/** Stands in until the sheet has told an address, on which the real options depend. */
const PLACEHOLDER_OPTION: PaymentShippingOption = {
  id: '',
  label: '',
  detail: '',
  amount: { value: '0.00', currency: defaultCurrency },
};

const trimmed = (text?: string) => text?.trim() ?? '';

/**
 * The sheet takes amounts as decimal strings. A missing amount becomes '0' in the default
 * currency, which matters for `total`, as that line is always sent.
 */
const item = (label: string, amount?: Currency): PaymentItem => ({
  label,
  amount: { value: amount?.value.toString() ?? '0', currency: amount?.currencyCode ?? defaultCurrency },
});

/** The discounts on the whole order. The subtotal is what is left after the others. */
function orderDiscounts(promos: CartPromo[]): Currency | undefined {
  // A sum of zero becomes `undefined`, which keeps the DISCOUNTS line out of the sheet.
  const discounts = getTotalsPromoPrice(promos, true);
  return discounts.value.isZero() ? undefined : discounts;
}

/**
 * The id comes back as `request.shippingOption` when the shopper picks this option, and is then
 * sent to the basket as the method's id. It must therefore stay the id of the delivery.
 */
const shippingOption = ({ id, name, arrivedDate, price }: ShippingDelivery): PaymentShippingOption => ({
  id: trimmed(id),
  label: trimmed(name),
  detail: trimmed(arrivedDate),
  amount: { value: price, currency: defaultCurrency },
});

/** Unlike a form, the sheet has the shopper write a code in capitals. */
const readState = (state = '') => getStateCode(state) ?? state.trim();

/**
 * Shared by shipping and billing, so it leaves out the e-mail, which only the shipping address
 * gets. The defaults let a contact without a name or a postal address through as blank fields,
 * which the validator then reports.
 */
function contactAddress({ postalAddress = {}, name = {}, phoneNumber }: PaymentContact): AddressRequest {
  // The wallet gives the street as one string with line breaks: '12 Main St\nApt 4' becomes
  // `address1` '12 Main St' and `address2` 'Apt 4'. With a single line, `address2` stays
  // undefined, which is allowed.
  const [address1, address2] = postalAddress.street?.split('\n') ?? [];
  return {
    address1: readValue(address1),
    address2: address2 && readValue(address2),
    city: readValue(postalAddress.city),
    postalCode: readValue(postalAddress.postalCode, 'zip'),
    stateCode: readState(postalAddress.state),
    countryCode: trimmed(postalAddress.ISOCountryCode),
    firstName: readValue(name.givenName),
    lastName: readValue(name.familyName),
    phone: readValue(phoneNumber, 'phone'),
  };
}

/**
 * Asks for the address to serve for billing too. `orderFromSheet` writes the wallet's own billing
 * address after this one, and that order has to stay, or the shipping address could replace it.
 */
const homeShipment = (cartId: string, address: AddressRequest) => ({
  cartId,
  shipmentId: DeliveryOption.Home,
  useAsBilling: true,
  address,
});

/** Translates between the basket's records and the payment sheet's. */
export const ApplePayRequestBuilder = {
  getPaymentMethodsData: (): PaymentMethodData[] => [
    {
      supportedMethods: ['apple-pay'],
      data: {
        merchantIdentifier: env.app.applePay.merchantId,
        supportedNetworks: ['amex', 'discover', 'mastercard', 'visa'],
        countryCode: COUNTRY_CODE,
        currencyCode: defaultCurrency,
      },
    },
  ],

  // An order that is only picked up asks for no shipping address. E-mail and phone are still
  // requested, because the basket's customer and billing address are filled from them.
  getPaymentOptions: (isPickUpOnly: boolean): PaymentOptions => ({
    requestPayerEmail: true,
    requestBilling: true,
    requestPayerPhone: true,
    requestShipping: !isPickUpOnly,
  }),

  // Amounts that are undefined are left out, but one of zero still gets its line, since the test
  // is on the object and not its value: free delivery shows SHIPPING 0. `methods` is missing when
  // the sheet opens, which gives the placeholder option. A list that was read but is empty stays
  // empty. Pick-up orders get no `shippingOptions` key at all.
  getPaymentDetailsInit: (
    {
      subtotal,
      promos,
      shipping,
      tax,
      total,
    }: Pick<NormalizedCart, 'subtotal' | 'promos' | 'shipping' | 'tax' | 'total'>,
    isPickUpOnly: boolean,
    methods?: ShippingDeliveries,
  ): PaymentDetails => ({
    id: randomUUID(),
    displayItems: Object.entries({
      SUBTOTAL: subtotal,
      DISCOUNTS: orderDiscounts(promos),
      SHIPPING: shipping,
      TAXES: tax,
    }).flatMap(([label, amount]) => (amount ? [item(label, amount)] : [])),
    total: item(RETAILER, total),
    ...(!isPickUpOnly && {
      shippingOptions: methods?.deliveries.map(shippingOption) ?? [PLACEHOLDER_OPTION],
    }),
  }),

  // For the address known before the shopper approves, from which Apple Pay holds back the street
  // and the name. It serves to find methods and amounts, so gaps are left undefined and not
  // validated. The state is still turned into its code, as in 'Missouri' to 'MO'.
  getPartialShippingAddressOptions: (
    { addressLine, city, postalCode, region, country }: PaymentAddress,
    cartId: string,
  ) =>
    homeShipment(cartId, {
      address1: addressLine?.[0],
      address2: addressLine?.[1],
      city,
      postalCode,
      stateCode: region && readState(region),
      countryCode: country,
    }),

  // For the contact that comes with the approved payment. The e-mail is added here because the
  // validator requires it of a shipping address.
  getFullShippingAddressOptions: (contact: PaymentContact, cartId: string) =>
    homeShipment(cartId, {
      ...contactAddress(contact),
      emailAddress: readValue(contact.emailAddress, 'email'),
    }),

  getShippingMethodOptions: (methodId: string, cartId: string) => ({
    cartId,
    shipmentId: DeliveryOption.Home,
    methodId,
  }),

  // Has no e-mail, so it has to be validated with `isBilling` set. The caller adds the shipping
  // contact's phone number beforehand.
  getBillingAddressOptions: (contact: PaymentContact, cartId: string) => ({
    cartId,
    useAsShipping: false,
    address: contactAddress(contact),
  }),

  getCustomerInfo: ({ emailAddress }: PaymentContact, cartId: string) => ({
    cartId,
    email: readValue(emailAddress, 'email'),
  }),

  // Gives an empty id when the basket holds no payment of this method.
  getPaymentId: (payments: NormalizedPayment[], method: PaymentInstruments): string =>
    findPayment({ payments }, method)?.id ?? '',

  // Flattens the nested token into one record: the fields of `header` and `paymentMethod` end up
  // beside those of `paymentData`. Where keys are equal, the later spread wins, so the order of
  // the lines matters.
  getPayment: (
    { paymentData: { header, ...token }, paymentMethod }: AuthorizedPayment,
    amount?: Currency,
  ): PaymentInstrumentRequest => ({
    paymentMethodId: PaymentInstruments.APPLE_PAY,
    amount,
    ...token,
    ...header,
    ...paymentMethod,
  }),
};
