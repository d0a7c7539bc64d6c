import { neverThrowing } from '@/analytics/neverFailing';
import { commerceDataSource } from '@/commerce/dataSource';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductListItem } from '@/commerce/records/productList';
import type { ProductDocument } from '@/commerce/wire/product';
import { recordFailure } from '@/platform/failures/recordFailure';
import { Braze } from '@/platform/vendors/braze/braze';
import { getAccount } from '@/state/selectors/account';
import type { AppState } from '@/state/types';
import {
  type BrazeAccount,
  createEditAccountAnalyticsInfo,
  getRelevantAccountAttributes,
  logAccountWithSDK,
} from './accountAttributes';
import {
  getBagImage,
  getProductProperties,
  getPurchaseProperties,
  getUnitPriceText,
  IMAGE_PROPERTY,
} from './productProperties';

const POLL_INTERVAL = 1000;

type Timer = ReturnType<typeof setInterval>;

const startPoll = (tick: () => void): Timer => setInterval(neverThrowing(tick), POLL_INTERVAL);

/**
 * Reports the member's profile and the main shopping events to Braze.
 * The operations that fetch return a promise, which rejects when the fetch fails.
 */
export class BrazeAnalyticsSingleton {
  private static instance?: BrazeAnalyticsSingleton;
  private static getStore?: () => AppState;

  static createInstance(customerNumber?: string): BrazeAnalyticsSingleton {
    BrazeAnalyticsSingleton.instance = new BrazeAnalyticsSingleton(customerNumber);
    return BrazeAnalyticsSingleton.instance;
  }

  static makeNewInstance(customerNumber?: string): void {
    setTimeout(() => BrazeAnalyticsSingleton.createInstance(customerNumber), 0);
  }

  static saveStoreReference(getState: () => AppState): void {
    BrazeAnalyticsSingleton.getStore = getState;
  }

  /** Nothing until start-up has handed over the store; callers then skip their report. */
  static getInstance(): BrazeAnalyticsSingleton | null {
    return (BrazeAnalyticsSingleton.getStore && BrazeAnalyticsSingleton.instance) ?? null;
  }

  static setSFCCCustomerNumber(customerNumber: string | undefined): void {
    BrazeAnalyticsSingleton.instance?.setSFCCCustomerNumber(customerNumber);
  }

  private stashedAccount?: BrazeAccount;

  private createAccountTimeout?: Timer;
  // These handles stay set after their poll has ended: each runs once for an instance.
  private loginTimeout?: Timer;
  private logoutTimeout?: Timer;

  private constructor(private sfccCustomerNumber?: string) {}

  setSFCCCustomerNumber(customerNumber: string | undefined) {
    this.sfccCustomerNumber = customerNumber;
  }

  getSFCCCustomerNumber() {
    return this.sfccCustomerNumber;
  }

  logAppIconChange() {
    Braze.setCustomUserAttribute('homepage_icon', true);
  }

  logArUse() {
    Braze.setCustomUserAttribute('AR_engaged', true);
  }

  initAppFeedback() {
    Braze.logCustomEvent('Feedback CTA');
  }

  plpView() {
    Braze.logCustomEvent('View PLP');
  }

  async pdpView(variantId: string, variantData?: ProductDocument) {
    const product = variantData?.variants?.length
      ? variantData
      : await commerceDataSource.rawFetchProduct(variantId);
    Braze.logCustomEvent('View PDP', {
      ...getProductProperties(product, variantId),
      [IMAGE_PROPERTY]: variantData?.image_groups,
    });
  }

  async addToCart(productId: string) {
    const cart = await commerceDataSource.fetchCart();
    const product = await commerceDataSource.rawFetchProduct(productId);
    Braze.logCustomEvent('Add to Cart', {
      ...getProductProperties(product, productId),
      [IMAGE_PROPERTY]: getBagImage(cart, productId),
      'SFCC Customer Number': this.sfccCustomerNumber,
    });
  }

  async addToWishlist(productId: string, item: ProductListItem, knownProduct?: NormalizedProduct) {
    const product = knownProduct ?? (await commerceDataSource.rawFetchProduct(productId));
    Braze.logCustomEvent('Add to Wishlist', {
      ...getProductProperties(product, productId),
      [IMAGE_PROPERTY]: item.product?.images[0]?.uri ?? '',
      'SFCC Customer Number': this.sfccCustomerNumber,
    });
  }

  /** Reports a placed order, from the bag as it was read before the order used it up. */
  async makesPurchase(cart: NormalizedCart) {
    const responses = await commerceDataSource.rawFetchProducts(cart.items.map((line) => line.productId));
    for (const product of responses.flatMap((response) => response.data.data ?? [])) {
      Braze.logCustomEvent('Makes Purchase', {
        ...getPurchaseProperties(product, cart),
        data: getBagImage(cart, product.id),
      });
    }
    // A line whose product cannot be read must not hold up the others.
    for (const line of cart.items) this.logLinePurchase(line, cart).catch(recordFailure);
  }

  submitStyleQuiz({ c_vorerozivoroStyleQuiz: answers }: CustomerAccount) {
    if (!answers) return;

    const preferences = {
      'Division Preference': answers.division,
      'Style Preference': answers.style,
      'Brand Preference': answers.brand,
      'Interest Preference': answers.interests,
    };
    for (const [name, values] of Object.entries(preferences)) Braze.setCustomUserAttribute(name, values);
    Braze.logCustomEvent('Style Quiz Submit', { ...preferences, 'Customer ID': this.sfccCustomerNumber });
  }

  /**
   * Reports the new account once it is signed in to, which can take the shopper another try.
   * `subscribeEmail` is their answer in the sign-up form; nothing else subscribes them.
   */
  logCreateAccount(customerNumber: string | undefined, subscribeEmail: boolean) {
    clearInterval(this.createAccountTimeout);
    if (!customerNumber) return;
    this.createAccountTimeout = startPoll(() => {
      if (this.account.customerNumber !== customerNumber) return;
      clearInterval(this.createAccountTimeout);
      this.finishCreateAccount(subscribeEmail);
      this.uploadBrazeUserData();
    });
  }

  finishCreateAccount(subscribeEmail: boolean) {
    const attributes = getRelevantAccountAttributes(this.account);
    logAccountWithSDK(attributes, subscribeEmail);
    Braze.logCustomEvent('Account Create', attributes);
  }

  logLogin() {
    this.loginTimeout ??= startPoll(() => this.waitTillLoginIsComplete());
    Braze.logCustomEvent('Account Login');
  }

  logOut() {
    this.logoutTimeout ??= startPoll(() => this.completeLogout());
  }

  uploadBrazeUserData() {
    // After a sign-out the SDK still holds the member, whose profile an empty account would clear.
    if (!this.account.customerNumber) return;
    this.setSFCCCustomerNumber(this.account.customerNumber);
    logAccountWithSDK(getRelevantAccountAttributes(this.account));
  }

  editAccountStart() {
    this.stashedAccount = this.account;
  }

  editAccountFinish() {
    if (!this.stashedAccount || this.stashedAccount.customerNumber !== this.account.customerNumber) return;

    const changes = createEditAccountAnalyticsInfo(this.stashedAccount, this.account);
    logAccountWithSDK(changes);
    Braze.logCustomEvent('Account Edit', changes);
  }

  private get account(): BrazeAccount {
    const state = BrazeAnalyticsSingleton.getStore?.();
    return (state && getAccount(state)) ?? {};
  }

  private waitTillLoginIsComplete() {
    if (!this.account.customerNumber) return;

    clearInterval(this.loginTimeout);
    this.uploadBrazeUserData();
  }

  /** Waits for the next customer, whose profile is uploaded and who gets an instance with fresh polls. */
  private completeLogout() {
    const { customerNumber } = this.account;
    const isNewCustomer = customerNumber && customerNumber !== this.sfccCustomerNumber;
    if (!isNewCustomer && !BrazeAnalyticsSingleton.getStore?.().account.data?.error) return;

    clearInterval(this.logoutTimeout);
    if (isNewCustomer) this.uploadBrazeUserData();
    BrazeAnalyticsSingleton.makeNewInstance(customerNumber);
  }

  private async logLinePurchase(line: CartItem, cart: NormalizedCart) {
    const product = await commerceDataSource.rawFetchProduct(line.productId);
    Braze.logPurchase(line.productId, getUnitPriceText(line), 'USD', line.quantity, {
      ...getPurchaseProperties(product, cart),
      'SFCC Customer Number': this.sfccCustomerNumber,
    });
  }
}

export function styleQuizSubmitBrazeEvent(): void {
  Braze.logCustomEvent('Style Quiz Submit');
}
