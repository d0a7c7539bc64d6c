import type { BopisCheckoutDelivery } from '@/commerce/delivery/convertBopisShipmentToCheckoutDelivery';
import type { NormalizedAddress } from '@/commerce/records/address';
import type { SavedPaymentMethod } from '@/commerce/records/payment';
import type { ShippingDelivery } from '@/commerce/records/shipment';
import type { TaskLock } from '@/foundation/hooks/useTaskLock';

export enum CheckoutSteps {
  /** The shipping address or, when nothing is shipped, the contact e-mail. */
  first,
  /** Delivery. */
  second,
  /** Payment. */
  third,
}

/** Typed into the form, chosen from the account or found on the basket. */
export type CheckoutAddressValues = Partial<NormalizedAddress>;

/** Rejects when the address was not saved. */
export type SaveAddress = (
  address: CheckoutAddressValues,
  saveToAccount?: boolean,
  showErrorSheet?: boolean,
) => Promise<void>;

/** One option for each of the basket's two shipments. */
export interface CheckoutDeliverySelection {
  me?: ShippingDelivery;
  bopis?: BopisCheckoutDelivery;
}

/** What an express payment has chosen, to be looked for among the options. */
export type PreselectedDelivery = {
  [Shipment in keyof CheckoutDeliverySelection]?: { id?: string };
};

export type SaveDelivery = (
  selection: CheckoutDeliverySelection,
  receiveMessages: boolean,
  homeOptions: ShippingDelivery[],
) => Promise<void>;

export type PaymentFlow = 'card' | 'giftCard' | 'payPal' | 'klarna' | 'applePay';
export type PaymentLock = TaskLock<PaymentFlow>;

export interface CheckoutPaymentProps {
  componentId: string;
  lock: PaymentLock;
  /** The basket's home shipping address. */
  savedAddress?: NormalizedAddress;
  savedPayments: SavedPaymentMethod[];
  /** The bag holds only e-gift cards and donations. */
  skipDeliveryStep: boolean;
  shippingAddressIsRequired: boolean;
  isVirtualGiftCardOnlyCart: boolean;
  expressPayPalReady: boolean;
  dismissExpressPayPal: () => void;
  expressKlarnaReady: boolean;
  dismissExpressKlarna: () => void;
  /** The home options that the delivery step offered. */
  checkoutDeliveryMethods: ShippingDelivery[];
  showStyleQuizAfterCompleteOrder: boolean;
}
