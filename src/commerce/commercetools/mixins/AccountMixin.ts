/*
 * Adds sign-in, account, address and order history operations on top of the cart's. Sign-in and
 * sign-out go to the token manager, the rest to the platform's API. A change to the customer first
 * reads the account for its current version and sends that along, because the platform refuses a
 * change made to an outdated one. Answers are normalized and then handed to the middleware
 * together with the raw data.
 */
import type * as Platform from '@commercetools/platform-sdk';
import { failWith, notCarriedOut } from '@/commerce/commercetools/failures';
import * as denormalizers from '@/commerce/commercetools/normalizers/denormalizers';
import * as Normalizers from '@/commerce/commercetools/normalizers/Normalizers';
import type { Account } from '@/commerce/commercetools/types';
import type { AddressRequest, SavedAddress } from '@/commerce/records/address';
import type { OrderRecord } from '@/commerce/records/order';
import { path } from '@/foundation/utils/path';
import type { CartMixin } from './CartMixin';

/**
 * `fetchOrders` takes an offset in orders, not in pages, so the second page starts at offset 250.
 */
const ORDERS_PER_PAGE = 250;

export const AccountMixin = (Parent: ReturnType<typeof CartMixin>) =>
  class extends Parent {
    readonly forgotPassword = notCarriedOut;
    readonly fetchSavedPayments = notCarriedOut;
    readonly addSavedPayment = notCarriedOut;
    readonly deleteSavedPayment = notCarriedOut;

    async login(username: string, password: string) {
      const token = await this.tokenManager.login(username, password);
      // A token without an expiry date is reported as expiring now.
      return { token, expiresAt: new Date(token.expires_at ?? Date.now()) };
    }

    logout(): Promise<boolean> {
      return this.tokenManager.logout();
    }

    /**
     * The new customer is posted through `client`, unlike the operations below, which go through
     * `shopper`. It does not sign in through the token manager; that is left to `login`.
     */
    async register(
      facts: denormalizers.AccountFacts & { email: string },
      password: string,
    ): Promise<Account> {
      const { customer } = await this.client
        .post<Platform.CustomerSignInResult>('/me/signup', denormalizers.account(facts, password))
        .catch(failWith('There was an issue during registration'));
      return this.runMiddleware('register', customer, Normalizers.accountNormalized(customer));
    }

    async fetchAccount(): Promise<Account> {
      const customer = await this.shopper
        .get<Platform.Customer>('/me')
        .catch(failWith('Error fetching account'));
      // This is the variant with the version, which `accountVersion` depends on. Middleware for
      // `fetchAccount` has to keep that field, or changes to the account will fail.
      return this.runMiddleware('fetchAccount', customer, Normalizers.accountNormalizedWithVersion(customer));
    }

    async updateAccount(changes: denormalizers.AccountFacts): Promise<Account> {
      // The version is awaited before the update starts, so a failure to read it keeps its own
      // text. The `catch` replaces failures of the update alone.
      const customer = await this.updateCustomer(
        await this.accountVersion(),
        ...denormalizers.updateAccount(changes),
      ).catch(failWith('An error occurred while updating the account'));
      return this.runMiddleware('updateAccount', customer, Normalizers.accountNormalized(customer));
    }

    async updatePassword(currentPassword: string, newPassword: string): Promise<boolean> {
      const version = await this.accountVersion('No Version Number!');
      const change: Platform.MyCustomerChangePassword = { version, currentPassword, newPassword };
      await this.shopper.post('/me/password', change).catch(failWith('Issue updating password'));
      return true;
    }

    async deleteAccount(): Promise<Account> {
      // Here the version is read inside the chain, so a failure to read it also ends in the text
      // below.
      const customer = await this.accountVersion()
        .then((version) => this.shopper.delete<Platform.Customer>('/me', { version }))
        .catch(failWith('An error has occurred deleting your account'));
      return this.runMiddleware('deleteAccount', customer, Normalizers.accountNormalized(customer));
    }

    async fetchSavedAddresses(): Promise<SavedAddress[]> {
      const customer = await this.shopper
        .get<Platform.Customer>('/me')
        .catch(failWith('An Error has occurred fetching saved addresses'));
      return this.runMiddleware(
        'fetchSavedAddresses',
        customer.addresses,
        Normalizers.addressesNormalized(customer),
      );
    }

    async addSavedAddress(address: AddressRequest): Promise<SavedAddress> {
      const customer = await this.updateCustomer(await this.accountVersion(), {
        action: 'addAddress',
        address: denormalizers.denormalizeAddress(address),
      });
      // The answer is the whole customer, not the new address. The platform appends an added
      // address, so the last one is taken.
      const added = customer.addresses.at(-1);
      if (!added) throw new Error('An error has occurred adding your address');
      return this.runMiddleware('addSavedAddress', added, Normalizers.addressNormalized(added, customer));
    }

    async editSavedAddress(address: AddressRequest): Promise<SavedAddress> {
      // Used twice: for a failed request, and for an answer without the address. Both give the
      // caller the same text, with the particular reason as the cause.
      const fail = failWith('An error occurred while updating a saved address');
      const customer = await this.updateCustomer(await this.accountVersion(), {
        action: 'changeAddress',
        addressId: address.id,
        address: denormalizers.denormalizeAddress(address),
      }).catch(fail);
      // `fail` throws, so `edited` is always an address after this line.
      const edited =
        customer.addresses.find(({ id }) => id === address.id) ?? fail('The answer lacks the address');
      return this.runMiddleware('editSavedAddress', edited, Normalizers.addressNormalized(edited, customer));
    }

    async deleteSavedAddress(addressId: string): Promise<boolean> {
      await this.updateCustomer(await this.accountVersion(), { action: 'removeAddress', addressId }).catch(
        failWith('An error occurred while deleting the address'),
      );
      return true;
    }

    async fetchOrder(id: string): Promise<OrderRecord> {
      const order = await this.shopper
        .get<Platform.Order>(path`/me/orders/${id}`)
        .catch(failWith('An Error has occurred fetching your order'));
      // The data source passes itself as the first argument, from which the normalizer reads what
      // it needs, such as the locale.
      return this.runMiddleware('fetchOrder', order, Normalizers.order(this, order));
    }

    async fetchOrders(offset = 0): Promise<OrderRecord[]> {
      const page = await this.shopper
        .get<Platform.OrderPagedQueryResponse>('/me/orders', { limit: ORDERS_PER_PAGE, offset })
        .catch(failWith('An error has occurred fetching orders'));
      const orders = page.results.map((order) => Normalizers.order(this, order));
      return this.runMiddleware('fetchOrders', page, orders);
    }

    /**
     * Reads the account afresh for each change, since an earlier change has raised the version. A
     * missing version stops the operation with `failure` before anything is sent.
     */
    private async accountVersion(failure = 'Version must be provided'): Promise<number> {
      const { version } = await this.fetchAccount();
      if (!version) throw new Error(failure);
      return version;
    }

    /**
     * Sends the actions in one request under one version, and resolves to the customer as it is
     * afterwards. Failures are left to the caller, which knows the fitting text.
     */
    private updateCustomer(version: number, ...actions: Platform.MyCustomerUpdateAction[]) {
      return this.shopper.post<Platform.Customer>('/me', { version, actions });
    }
  };
