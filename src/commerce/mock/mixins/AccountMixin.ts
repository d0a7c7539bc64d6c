/*
 * Adds accounts on top of the cart: registering, signing in, and the addresses, cards and wishlist
 * of whoever is signed in. The `members` map keeps each account by e-mail address, and `signedIn`
 * points at one of those same objects, so a change made through `member` is still there after
 * signing out and in again. Operations on a member's own data go through the `member` getter and
 * fail when nobody is signed in. Orders are read from the map that the cart part fills.
 */
import { addDays } from 'date-fns/addDays';
import { addressFromRequest, paymentFromRequest } from '@/commerce/mock/fromRequest';
import type { AddressRequest, SavedAddress } from '@/commerce/records/address';
import type { CustomerAccount, CustomerInfoRecord } from '@/commerce/records/customer';
import type { OrderRecord } from '@/commerce/records/order';
import type { PaymentInstrumentRequest, SavedPaymentMethod } from '@/commerce/records/payment';
import type { ProductListItemRecord, ProductListRecord } from '@/commerce/records/productList';
import type { CommerceToken } from '@/commerce/tokens/types';
import type { AccountChanges, CreateAccountForm, ProductListItemBody } from '@/commerce/types';
import { CUSTOMER_WISH_LIST_TYPE } from '@/foundation/constants/commerce';
import { uniqueId } from '@/platform/utils/uniqueId';
import type { CartMixin } from './CartMixin';

interface Member {
  info: CustomerInfoRecord;
  password: string;
  addresses: SavedAddress[];
  payments: SavedPaymentMethod[];
  wishlist: ProductListItemRecord[];
}

const WISHLIST = {
  id: 'my-wishlist',
  type: CUSTOMER_WISH_LIST_TYPE,
  name: '',
  description: '',
  public: false,
};

/**
 * `preferred` is always set on a saved address, and is false unless the request says otherwise.
 */
const toSavedAddress = (address: AddressRequest): SavedAddress => ({
  ...addressFromRequest(address),
  preferred: address.preferred ?? false,
});

/** Nobody has an account at first: members are those who registered since the app started. */
export function AccountMixin(Parent: ReturnType<typeof CartMixin>) {
  return class extends Parent {
    /**
     * Keyed by the e-mail address exactly as typed, so a different case makes a different key.
     */
    readonly members = new Map<string, Member>();
    signedIn?: Member;

    /**
     * Throws instead of returning undefined, so the methods below need no check of their own.
     * Inside async methods the error becomes a rejection.
     */
    get member(): Member {
      if (!this.signedIn) throw new Error('No member is signed in');
      return this.signedIn;
    }

    async register(form: Omit<CreateAccountForm, 'password'>, password: string): Promise<CustomerInfoRecord> {
      const { email, firstName, lastName } = form;
      // Checked before anything is stored, so a second registration cannot replace an existing
      // member.
      if (this.members.has(email)) throw new Error('The e-mail address is already registered');
      const info = { customerId: uniqueId('customer-'), email, login: email, firstName, lastName };
      // Registering also signs the member in. The map receives this very object, not a copy, and
      // later edits through `member` rely on that.
      this.signedIn = { info, password, addresses: [], payments: [], wishlist: [] };
      this.members.set(email, this.signedIn);
      return info;
    }

    async login(email: string, password: string): Promise<CommerceToken> {
      const member = this.members.get(email);
      // An unknown address and a wrong password give the same message. A failed attempt leaves
      // whoever was signed in as they were.
      if (!member || member.password !== password) throw new Error('Invalid e-mail address or password');
      this.signedIn = member;
      const token = { auth_type: 'registered', customer_id: member.info.customerId } as const;
      return { token, expiresAt: addDays(new Date(), 1) };
    }

    async logout(): Promise<boolean> {
      // The entry in `members` stays, so the account can be signed in to again.
      this.signedIn = undefined;
      return true;
    }

    async forgotPassword(): Promise<boolean> {
      throw new Error('Password resets are not supported');
    }

    async updatePassword(currentPassword: string, password: string): Promise<boolean> {
      if (this.member.password !== currentPassword) throw new Error('Invalid password');
      this.member.password = password;
      return true;
    }

    async fetchAccount(): Promise<CustomerAccount> {
      return { ...this.member.info, addresses: this.member.addresses };
    }

    async updateAccount(changes: AccountChanges): Promise<CustomerInfoRecord> {
      const { info } = this.member;
      // Only the two names can change here. A name left out keeps its old value, while an empty
      // string counts as a new one.
      const { firstName = info.firstName, lastName = info.lastName } = changes;
      // Puts a new object in place, so an `info` handed out earlier keeps its old names.
      this.member.info = { ...info, firstName, lastName };
      return this.member.info;
    }

    /** Newest first. */
    async fetchOrders(): Promise<OrderRecord[]> {
      // A map keeps the order in which keys were first set, so updating an order does not move it.
      // The copy is what gets reversed.
      return [...this.orders.values()].reverse();
    }

    async fetchOrder(id: string): Promise<OrderRecord | undefined> {
      return this.orders.get(id);
    }

    async fetchSavedAddresses(): Promise<SavedAddress[]> {
      return this.member.addresses;
    }

    async addSavedAddress(address: AddressRequest): Promise<SavedAddress> {
      // An address without an id gets a generated one, as editing and deleting find entries by id.
      const saved = toSavedAddress({ ...address, id: address.id ?? uniqueId('address-') });
      // The list is replaced, not pushed to, so an array returned by an earlier fetch does not
      // change under its reader. The other lists of a member are handled the same way.
      this.member.addresses = [...this.member.addresses, saved];
      return saved;
    }

    async editSavedAddress(address: AddressRequest): Promise<SavedAddress> {
      const { addresses } = this.member;
      // `oldId` is needed only when the id itself changes. Without it, `id` names the entry to
      // edit.
      const edited = addresses.find(({ id }) => id === (address.oldId || address.id));
      if (!edited) throw new Error('Address not found');
      // The request is spread last, so its fields win and the others keep their saved values.
      const saved = toSavedAddress({ ...edited, ...address });
      // Mapping keeps the edited address at its place in the list.
      this.member.addresses = addresses.map((entry) => (entry === edited ? saved : entry));
      return saved;
    }

    async deleteSavedAddress(addressId: string): Promise<boolean> {
      // An id that is not in the list changes nothing, and the result is still true.
      this.member.addresses = this.member.addresses.filter(({ id }) => id !== addressId);
      return true;
    }

    async fetchSavedPayments(): Promise<SavedPaymentMethod[]> {
      return this.member.payments;
    }

    async addSavedPayment(payment: PaymentInstrumentRequest): Promise<SavedPaymentMethod> {
      const { payments } = this.member;
      // The first card saved becomes the default. The full number and the security code are
      // dropped before storing.
      const saved = {
        ...paymentFromRequest(payment, uniqueId('card-')),
        defaultPaymentCard: !payments.length,
      };
      this.member.payments = [...payments, saved];
      return saved;
    }

    async deleteSavedPayment(paymentId: string): Promise<boolean> {
      this.member.payments = this.member.payments.filter(({ id }) => id !== paymentId);
      return true;
    }

    async fetchProductLists(): Promise<ProductListRecord[]> {
      return [{ ...WISHLIST, items: this.member.wishlist }];
    }

    async addItemToProductList(_listId: string, body: ProductListItemBody): Promise<ProductListItemRecord> {
      const { product_id: productId, type, quantity = 1 } = body;
      // An unknown product rejects here, before the wishlist is touched.
      const { id, title, handle, images, price } = await this.fetchProduct(productId);
      const product = { id, title, handle, images, price };
      const item = {
        id: uniqueId('item-'),
        productId,
        product,
        type,
        quantity,
        purchasedQuantity: 0,
        public: false,
      };
      // The wishlist is read after the await, so two items being added at the same time are both
      // kept.
      this.member.wishlist = [...this.member.wishlist, item];
      return item;
    }

    async deleteItemFromProductList(_listId: string, itemId: string): Promise<void> {
      // Expects the id generated for the list item, not the product's id.
      this.member.wishlist = this.member.wishlist.filter(({ id }) => id !== itemId);
    }
  };
}
