import type { Unsubscribe } from '@/platform/events/createEmitter';

// Apple Pay, in the form of the W3C Payment Request API.

export interface PaymentMethodData {
  supportedMethods: string[];
  data: {
    merchantIdentifier: string;
    supportedNetworks: string[];
    countryCode: string;
    currencyCode: string;
  };
}

export interface PaymentItem {
  label: string;
  amount: { value: string | number; currency: string };
}

export interface PaymentShippingOption extends PaymentItem {
  id: string;
  detail: string;
}

export interface PaymentDetails {
  id: string;
  displayItems: PaymentItem[];
  total: PaymentItem;
  /** After an address change the sheet selects the first. */
  shippingOptions?: PaymentShippingOption[];
}

export interface PaymentOptions {
  requestPayerEmail: boolean;
  requestBilling: boolean;
  requestPayerPhone: boolean;
  requestShipping: boolean;
}

/** As much of the shipping address as the sheet tells before the shopper has authorised. */
export interface PaymentAddress {
  addressLine?: string[];
  city?: string;
  postalCode?: string;
  region?: string;
  country?: string;
}

export interface PaymentContact {
  /** The lines of `street` are separated by line breaks. */
  postalAddress?: {
    street?: string;
    city?: string;
    postalCode?: string;
    state?: string;
    ISOCountryCode?: string;
  };
  name?: { givenName?: string; familyName?: string };
  emailAddress?: string;
  phoneNumber?: string;
}

export interface AuthorizedPayment {
  paymentData: {
    version: string;
    data: string;
    signature: string;
    header: { ephemeralPublicKey: string; publicKeyHash: string; transactionId: string };
  };
  paymentMethod: { displayName: string; network: string; type: string };
  shippingContact: PaymentContact;
  billingContact: PaymentContact;
}

/** "unknown" is neither: whether the payment was taken cannot be told. */
type PaymentResult = 'success' | 'fail' | 'unknown';

export interface PaymentResponse {
  details: AuthorizedPayment;
  /** The sheet shows the result, then leaves. After "unknown" it leaves without a word. */
  complete(result: PaymentResult): void;
}

export type PaymentRequestEvent = 'shippingaddresschange' | 'shippingoptionchange';

/** The sheet waits for the listener. After one that fails, the shopper cannot pay until another has answered. */
export type PaymentRequestListener = (event: { updateWith(details: PaymentDetails): void }) => Promise<void>;

export interface PaymentRequest {
  readonly shippingAddress?: PaymentAddress;
  /** The id of the chosen option. */
  readonly shippingOption?: string;
  /** "shippingaddresschange" also comes for the address that the sheet opens with. */
  addEventListener(name: PaymentRequestEvent, listener: PaymentRequestListener): void;
  /** The sheet has left the screen, whatever the outcome. */
  onDismiss(listener: () => void): Unsubscribe;
  /** Resolves once the shopper has authorised. Rejects with an error named "AbortError" when they cancel. */
  show(): Promise<PaymentResponse>;
}

export interface Wallet {
  /** False where there is no payment sheet at all. */
  isAvailable: boolean;
  /** Whether the wallet holds a card of one of the networks. */
  canMakePaymentsUsingNetworks(networks: string[]): Promise<boolean>;
  createPaymentRequest(
    methods: PaymentMethodData[],
    details: PaymentDetails,
    options: PaymentOptions,
  ): PaymentRequest;
}
