/*
 * Adds a member's account requests to the client class it is given, from sign-up and passwords to
 * the profile, saved addresses and saved cards. Forms are mapped to wire fields on the way out, go
 * through the inherited request methods, and come back through normalizers as the app's own
 * records. Some answers also pass through the middleware, which gets the wire document beside the
 * record. Nothing is stored here between calls, so a list read earlier does not show a later
 * addition or deletion until it is fetched again.
 */
import { documentOf, required } from '@/commerce/client/answers';
import { withPlainFailure } from '@/commerce/client/errors';
import { PUT_OVERRIDE } from '@/commerce/client/headers';
import { customerPath, memberPath } from '@/commerce/client/paths';
import { report } from '@/commerce/commerceReporter';
import { customerAccount } from '@/commerce/normalizers/customerAccount';
import { DemandwareNormalizer } from '@/commerce/normalizers/DemandwareNormalizer';
import type { AddressRequest, SavedAddress } from '@/commerce/records/address';
import type { CustomerAccount } from '@/commerce/records/customer';
import type {
  PaymentInstrumentRequest,
  PaymentMethodRecord,
  SavedPaymentMethod,
} from '@/commerce/records/payment';
import { CommerceCloudRequestMapping } from '@/commerce/requests/CommerceCloudRequestMapping';
import { DemandwareDenormalizer } from '@/commerce/requests/DemandwareDenormalizer';
import type { CommerceToken } from '@/commerce/tokens/types';
import type { AccountChanges, CreateAccountForm } from '@/commerce/types';
import type { AddressDocument } from '@/commerce/wire/address';
import type { ListResult } from '@/commerce/wire/common';
import type { CustomerDocument } from '@/commerce/wire/customer';
import type { CustomerPaymentInstrumentDocument } from '@/commerce/wire/payment';
import { path } from '@/foundation/utils/path';
import type { OrderMixin } from './OrderMixin';

const NO_ACCOUNT = 'cannot get customer account';

/**
 * The email doubles as the login. The form's `subscribe` choice is left out of the body, because
 * createAccount sends it as a header.
 */
export const registrationBody = ({ email, password, firstName, lastName }: CreateAccountForm) => ({
  password,
  customer: { login: email, email, first_name: firstName, last_name: lastName },
});

/** The customer's profile, saved addresses and saved cards. */
export function AccountMixin(Base: ReturnType<typeof OrderMixin>) {
  abstract class Client extends Base {
    /** Makes the account without signing in to it. */
    async createAccount(
      form: CreateAccountForm,
      fromOrderConfirmation = false,
    ): Promise<CustomerAccount | undefined> {
      // Where the form was filled in picks the header's name, and the choice is its value, as
      // text. From the order confirmation with `subscribe` unset, the request carries
      // `addtoemaillistcheckout: false`.
      const subscription = fromOrderConfirmation ? 'addtoemaillistcheckout' : 'addtoemaillist';
      const response = await this.authRequest<CustomerDocument>('POST', '/customers', {
        data: registrationBody(form),
        headers: { [subscription]: String(Boolean(form.subscribe)) },
      });
      // Another status that authRequest lets through gives undefined, not an error, so callers
      // must check for an account before using it.
      return response.status === 200 ? customerAccount(documentOf(response)) : undefined;
    }

    async forgotPassword(email: string): Promise<boolean> {
      const data = { identification: email, type: 'email' };
      const answer = await this.send({ method: 'POST', url: '/customers/password_reset', data });
      // The shop has nothing to say to it, whatever the status.
      if (answer.data) documentOf(answer);
      // True means only that nothing above has thrown. It does not tell the caller that the email
      // belongs to an account.
      return true;
    }

    async updatePassword(currentPassword: string, password: string): Promise<boolean> {
      const { status } = await this.authRequest('POST', customerPath('/password'), {
        data: { current_password: currentPassword, password },
        headers: PUT_OVERRIDE,
      });
      return status === 204;
    }

    rawFetchAccount(shopper?: CommerceToken): Promise<CustomerDocument> {
      return this.authDocument('GET', memberPath(), { shopper });
    }

    async fetchAccount(shopper?: CommerceToken): Promise<CustomerAccount> {
      const document = await this.rawFetchAccount(shopper);
      // The record is required before the middleware runs, so a document that yields no account
      // ends here with the message in NO_ACCOUNT.
      return this.middleware.fetchAccount(document, required(customerAccount(document), NO_ACCOUNT));
    }

    editAccountDetails(customerId: string, changes: AccountChanges): Promise<CustomerAccount> {
      // Only these three fields are treated by name. The others go out under their own keys, so a
      // field added to AccountChanges reaches the backend unchanged.
      const { firstName, lastName, c_mystore, ...others } = changes;
      return withPlainFailure(async () => {
        // An empty `c_mystore` becomes undefined, so that no empty string is sent as the store.
        const document = await this.authDocument<CustomerDocument>('PATCH', path`customers/${customerId}`, {
          data: { first_name: firstName, last_name: lastName, c_mystore: c_mystore || undefined, ...others },
          headers: changes.c_styleQuizData ? { 'x-style-quiz-request': 'true' } : {},
        });
        const account = required(customerAccount(document), NO_ACCOUNT);
        // Runs only once the backend has answered with an account, and is not awaited, so the
        // caller does not wait for the reporter.
        if (changes.c_styleQuizData) void report((reporter) => reporter.styleQuizSubmitted?.(account));
        return account;
      });
    }

    async fetchSavedAddresses(): Promise<SavedAddress[]> {
      const data = await this.authList<AddressDocument>(customerPath('/addresses'));
      return DemandwareNormalizer.customerAddresses({ data });
    }

    async addSavedAddress(address: AddressRequest): Promise<SavedAddress> {
      // Checked before the request, so an address that cannot be mapped is never sent.
      const data = required(DemandwareDenormalizer.customerAddress(address), 'Unable to add address');
      const document = await this.authDocument<AddressDocument>('POST', customerPath('/addresses'), { data });
      return required(DemandwareNormalizer.customerAddress(document), 'cannot get customer address');
    }

    async deleteSavedAddress(addressId: string): Promise<boolean> {
      const { status } = await this.authRequest('DELETE', customerPath(path`/addresses/${addressId}`));
      // Another status gives false without a reason, so a caller that needs the cause cannot get
      // it from here.
      return status === 204;
    }

    async fetchSavedPayments(methodId?: string): Promise<SavedPaymentMethod[]> {
      // An empty `methodId` becomes undefined instead of an empty filter value. The whole answer,
      // not just its list, is kept, since both the normalizer and the middleware take it.
      const answer = await this.authDocument<ListResult<CustomerPaymentInstrumentDocument>>(
        'GET',
        customerPath('/payment_instruments'),
        { params: { payment_method_id: methodId || undefined } },
      );
      return this.middleware.fetchSavedPayments(answer, DemandwareNormalizer.paymentMethods(answer));
    }

    async addSavedPayment(payment: PaymentInstrumentRequest): Promise<PaymentMethodRecord> {
      // Both mappings read the same payment. Where they give the same key the second one wins, so
      // their order matters.
      const data = {
        ...DemandwareDenormalizer.paymentMethod(payment),
        ...CommerceCloudRequestMapping.paymentMethod(payment),
      };
      return DemandwareNormalizer.paymentMethod(
        await this.authDocument<CustomerPaymentInstrumentDocument>(
          'POST',
          customerPath('/payment_instruments'),
          { data },
        ),
      );
    }

    async deleteSavedPayment(instrumentId: string): Promise<boolean> {
      const { status } = await this.authRequest(
        'DELETE',
        customerPath(path`/payment_instruments/${instrumentId}`),
      );
      return status === 204;
    }

    async setDefaultPaymentInstrument(instrumentId: string): Promise<void> {
      // The chosen instrument travels in the header and the body stays empty. The answer is
      // dropped, so the new default shows only after another fetch.
      await this.authDocument('PATCH', customerPath(), {
        data: {},
        headers: { 'x-customer-paymentinstrumentid': instrumentId },
      });
    }
  }
  return Client;
}
