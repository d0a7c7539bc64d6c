/*
 * Runs a payment request inside the app. One `state` object holds the phase, details, contact and
 * shipping option; `update` replaces it and notifies the sheet, which reads it back through
 * `getState`. A choice in the sheet passes through `change` to the app's listener, whose
 * `updateWith` supplies new details. `show` resolves when the shopper authorises, while the sheet
 * is still up, so the app has to call `complete` to close it. Listeners belong before `show`,
 * because the first address event goes out at once.
 */
import { createEmitter } from '@/platform/events/createEmitter';
import type {
  PaymentAddress,
  PaymentDetails,
  PaymentOptions,
  PaymentRequest,
  PaymentRequestEvent,
  PaymentRequestListener,
  PaymentResponse,
} from '@/platform/vendors/wallet/types';
import { createPaymentToken, getContacts, sampleCard } from './sampleWallet';
import type { PresentSheet, SheetState } from './types';

const RESULT_SHOWN_MS = 900;

const cancellation = () => Object.assign(new Error('The payment was cancelled.'), { name: 'AbortError' });

export class SandboxPaymentRequest implements PaymentRequest {
  private readonly contacts = getContacts();
  private readonly listeners = new Map<PaymentRequestEvent, PaymentRequestListener>();
  private readonly changes = createEmitter();
  private readonly dismissals = createEmitter();
  private state: SheetState;

  readonly onDismiss = this.dismissals.subscribe;

  constructor(
    details: PaymentDetails,
    private readonly options: PaymentOptions,
    private readonly present: PresentSheet,
  ) {
    this.state = { phase: 'ready', details, contact: this.contacts[0] };
  }

  get shippingAddress(): PaymentAddress | undefined {
    const { postalAddress } = this.state.contact;
    if (!this.options.requestShipping || !postalAddress) return undefined;
    // Like the system's sheet, it keeps the street to itself until the shopper has authorised.
    const { city, postalCode, state, ISOCountryCode } = postalAddress;
    return { city, postalCode, region: state, country: ISOCountryCode };
  }

  get shippingOption(): string | undefined {
    return this.state.shippingOption;
  }

  addEventListener(name: PaymentRequestEvent, listener: PaymentRequestListener): void {
    // One listener per event: a second one for the same name replaces the first.
    this.listeners.set(name, listener);
  }

  show(): Promise<PaymentResponse> {
    // `change` runs synchronously as far as its first await, so the phase is already "updating"
    // when the sheet is presented, and nobody can pay before the app has answered for the opening
    // address.
    if (this.options.requestShipping) void this.change('shippingaddresschange', {});

    return new Promise((resolve, reject) => {
      this.present({
        requestShipping: this.options.requestShipping,
        contacts: this.contacts,
        getState: () => this.state,
        subscribe: this.changes.subscribe,
        chooseContact: (contact) =>
          void this.change('shippingaddresschange', { contact, shippingOption: undefined }),
        chooseShippingOption: (shippingOption) =>
          void this.change('shippingoptionchange', { shippingOption }),
        authorize: () => {
          if (this.state.phase === 'ready') resolve(this.authorize());
        },
        cancel: () => {
          // Once authorised, the payment is in the app's hands and cancelling does nothing. While
          // "updating" it still works.
          if (!['ready', 'updating', 'refused'].includes(this.state.phase)) return;
          this.update({ phase: 'closed' });
          reject(cancellation());
        },
      })
        .catch(reject)
        .finally(() => this.dismissals.emit());
    });
  }

  private update(changes: Partial<SheetState>): void {
    // "closed" is final. An answer from the app that arrives after a cancel would otherwise set
    // the phase back to "ready".
    if (this.state.phase === 'closed') return;
    this.state = { ...this.state, ...changes };
    this.changes.emit();
  }

  /** Tells the app of a choice, and takes no other until it has answered. */
  private async change(event: PaymentRequestEvent, choice: Partial<SheetState>): Promise<void> {
    if (this.state.phase !== 'ready' && this.state.phase !== 'refused') return;
    this.update({ ...choice, phase: 'updating' });
    try {
      await this.listeners.get(event)?.({
        // A new contact clears the option, so the first of the new details is taken; a choice
        // between options is kept. With options "a" and "b", a new address gives "a", while
        // picking "b" stays "b".
        updateWith: (details) =>
          this.update({
            details,
            shippingOption: this.state.shippingOption ?? details.shippingOptions?.[0]?.id,
          }),
      });
      this.update({ phase: 'ready' });
    } catch {
      this.update({ phase: 'refused' });
    }
  }

  private authorize(): PaymentResponse {
    this.update({ phase: 'processing' });
    // Billing stays with the first contact, even when the shopper ships to another.
    const [{ name, postalAddress }] = this.contacts;
    return {
      details: {
        paymentData: createPaymentToken(this.state.details.total),
        paymentMethod: sampleCard,
        shippingContact: this.state.contact,
        billingContact: { name, postalAddress },
      },
      complete: (result) => {
        if (result === 'unknown') return this.update({ phase: 'closed' });
        this.update({ phase: result });
        setTimeout(() => this.update({ phase: 'closed' }), RESULT_SHOWN_MS);
      },
    };
  }
}
