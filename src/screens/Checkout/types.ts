import type { BopisCheckoutDelivery } from '@/commerce/delivery/convertBopisShipmentToCheckoutDelivery';
import type { OrderPart } from '@/commerce/orders/orderParts';
import type { NormalizedAddress } from '@/commerce/records/address';
import type { NormalizedCart } from '@/commerce/records/cart';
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

/** Rejects when the address was not saved, with an error that says so in the app's words. */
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

export interface DeliveryOptions {
  me: ShippingDelivery[];
  /** The store at which the bag's pick-up lines wait. */
  bopis?: BopisCheckoutDelivery;
}

export type SaveDelivery = (selection: CheckoutDeliverySelection, receiveMessages: boolean) => Promise<void>;

/** What the "Edit" link of a finished step turns on and off. */
export interface StepEdit {
  isOpen: boolean;
  toggle: () => void;
}

export type PaymentFlow = 'card' | 'giftCard' | 'payPal' | 'klarna' | 'applePay';

export interface PaymentLock extends TaskLock<PaymentFlow> {
  /** What concerns the whole checkout, such as why the last payment has ordered nothing. They add up until the next one. */
  notices: string[];
  /** Drops presses: something is being paid, or a notice has only just come up. */
  isHeldBack: boolean;
  addNotice: (notice: string) => void;
  /** For what has kept a payment back. What another device changes of the bag is told without it. */
  addChanges: (changes: OrderPart[]) => void;
}

export interface CheckoutPaymentProps {
  /** The basket as it is on screen, which is what a press approves. */
  cart: NormalizedCart;
  lock: PaymentLock;
  /** The finished step that is open for a change, which has to be saved or cancelled before anything is paid. */
  openEdit?: OrderPart;
  expressPayPalReady: boolean;
  dismissExpressPayPal: () => void;
  expressKlarnaReady: boolean;
  dismissExpressKlarna: () => void;
  /** The home options that the delivery step offered. */
  checkoutDeliveryMethods: ShippingDelivery[];
  /** The saved delivery comes with text messages. */
  receivesMessages: boolean;
  showStyleQuizAfterCompleteOrder: boolean;
}
