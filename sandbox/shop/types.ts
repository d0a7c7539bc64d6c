import type { Decimal } from 'decimal.js';
import type { Stock } from '@/sandbox/catalogue/createStock';
import type { Product, Variant } from '@/sandbox/catalogue/types';

/** Attributes whose names begin with `c_`, kept as the client sent them. */
export type CustomAttributes = Record<string, unknown>;

/** An address under the shop API's own member names. A wallet may send only part of one. */
export interface Address {
  first_name?: string;
  last_name?: string;
  company_name?: string;
  address1?: string;
  address2?: string;
  city?: string;
  state_code?: string;
  postal_code?: string;
  country_code?: string;
  phone?: string;
}

export interface SavedAddress {
  id: string;
  address: Address;
}

/** What the shop keeps of a card: never its number or security code. */
export interface Card {
  type: string;
  holder: string;
  lastDigits: string;
  expiryMonth: number;
  expiryYear: number;
  declines: boolean;
}

export interface SavedCard extends Card {
  id: string;
  token: string;
}

export interface ProductListItem {
  id: string;
  productId: string;
  quantity: number;
  custom: CustomAttributes;
  /** The picture of the shopper's own design, in place of the product's. */
  picture?: string;
}

export interface ProductList {
  id: string;
  type: string;
  name: string;
  description: string;
  items: ProductListItem[];
}

/** A registered customer. A guest is only a customer id inside a token. */
export interface Member {
  id: string;
  number: string;
  email: string;
  firstName: string;
  lastName: string;
  /** Absent for an account that an identity provider made. */
  passwordHash?: string;
  isEmployee: boolean;
  subscribed: boolean;
  createdAt: Date;
  /** Further members of the customer document. */
  profile: Record<string, unknown>;
  addresses: SavedAddress[];
  preferredAddressId?: string;
  cards: SavedCard[];
  defaultCardId?: string;
  productLists: ProductList[];
}

/** Whom a token or a storefront session stands for. */
export interface Shopper {
  customerId: string;
  /** The login service's id of one visit, which signing in keeps. */
  usid: string;
}

export interface AuthorizationRequest {
  usid: string;
  codeChallenge: string;
  redirectUri: string;
}

export type IdentityProvider = 'google' | 'apple';

interface Logins {
  /** How long the access tokens issued from now on last. */
  tokenLifetimeSeconds: number;
  accessTokens: Map<string, Shopper & { expiresAt: number }>;
  refreshTokens: Map<string, Shopper>;
  codes: Map<string, AuthorizationRequest & Shopper>;
  /** When each member last gave the password, by customer id. */
  latestLogins: Map<string, number>;
  providerRequests: Map<string, AuthorizationRequest & { provider: IdentityProvider }>;
  guestIdsByUsid: Map<string, string>;
  sessions: Map<string, Shopper>;
}

export interface Line {
  id: string;
  variantId: string;
  quantity: number;
  /** The store where the line is picked up. Without one, it is delivered. */
  storeId?: string;
  gift: boolean;
  options: { id: string; valueId: string }[];
  custom: CustomAttributes;
}

/** A payment that waits for the shopper on a provider's page. */
interface Approval {
  token: string;
  /** What the provider gives back once the shopper agrees: a payer id or a redirect result. */
  proof?: string;
  /** What the shopper has agreed to pay. */
  amount?: Decimal;
  /** Started from the bag, so the provider also supplies the addresses. */
  express: boolean;
}

export type PaymentDetails =
  | { method: 'CREDIT_CARD'; card: Card }
  | { method: 'GIFT_CERTIFICATE'; giftCardNumber: string }
  | { method: 'DW_APPLE_PAY'; authorizedAmount?: Decimal }
  | { method: 'PayPal'; approval: Approval; confirmed: boolean }
  | { method: 'AdyenComponent'; approval: Approval };

export type Payment = PaymentDetails & { id: string; amount: Decimal };

/** What the headers of the latest request said about the app that holds a basket. */
interface Channel {
  isTamsel: boolean;
  employeeTermsAccepted: boolean;
  localDeliveryEnabled: boolean;
}

export interface Basket {
  id: string;
  createdAt: Date;
  changedAt: Date;
  customerId: string;
  channel: Channel;
  email?: string;
  lines: Line[];
  coupons: { id: string; code: string }[];
  shippingAddress?: Address;
  billingAddress?: Address;
  shippingMethodId?: string;
  /** Where the shopper asked about local delivery, until there is a shipping address. */
  postalCodeHint?: string;
  /** The store of the pick-up shipment, which is the client's to create and to change. */
  pickUpStoreId?: string;
  reducedPackaging: boolean;
  smsUpdates: boolean;
  payments: Payment[];
  reservedOrderNumber?: string;
}

export interface Discount {
  promotionId: string;
  text: string;
  /** What is taken off, as a positive amount. */
  amount: Decimal;
  couponCode?: string;
}

export interface PricedLine {
  line: Line;
  product: Product;
  variant: Variant;
  unitPrice: Decimal;
  listPrice: Decimal;
  price: Decimal;
  discounts: Discount[];
  afterItemDiscount: Decimal;
  afterOrderDiscount: Decimal;
  /** Absent until the line's destination is known. */
  tax?: Decimal;
}

export interface Pricing {
  lines: PricedLine[];
  orderDiscounts: Discount[];
  subtotal: Decimal;
  productTotal: Decimal;
  standardShippingIsFree: boolean;
  /** Absent until a shipping method is chosen. */
  shipping?: Decimal;
  tax?: Decimal;
  total: Decimal;
}

export type OrderStatus =
  | 'Created'
  | 'Released'
  | 'Backordered'
  | 'Partially Included In Shipment'
  | 'Included In Shipment'
  | 'Partially Shipped'
  | 'Shipped';

/** How far the warehouse has come with one line. */
export interface Fulfilment {
  status: OrderStatus | 'Cancelled';
  /** Which of the order's parcels it travels in, counted from 1. */
  parcel?: number;
}

export interface Order {
  number: string;
  customerId: string;
  placedAt: Date;
  status: OrderStatus;
  basket: Basket;
  pricing: Pricing;
  /** By line id. Absent until the warehouse has taken the order up. */
  fulfilment?: Record<string, Fulfilment>;
}

interface Charge {
  orderNumber: string;
  method: Payment['method'];
  /** Dollars with two decimals. */
  amount: string;
}

/** A vote in a poll, or a request to be told of a release. */
export interface SurveyResponse {
  id: number;
  surveyId: string;
  email?: string;
  customerNumber?: string;
  /** An option's id, or the free text. */
  answer?: string;
}

export interface Shop {
  stock: Stock;
  members: Map<string, Member>;
  logins: Logins;
  baskets: Map<string, Basket>;
  /** The orders placed since the shop opened, oldest first. */
  orders: Order[];
  /** Orders whose payment was declined. The shop API lists them with the others. */
  failedOrders: Order[];
  lastOrderNumber: number;
  charges: Charge[];
  giftCards: Map<string, { pin: string; balance: Decimal }>;
  notifyMeSignUps: { email: string; variantId: string }[];
  surveyResponses: SurveyResponse[];
  /** The addresses to which a password-reset e-mail would have gone. */
  passwordResets: string[];
}
