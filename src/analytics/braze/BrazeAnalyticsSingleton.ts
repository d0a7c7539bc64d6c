/*
 * Sends profile attributes and shopping events to the Braze SDK. An instance and a store getter
 * must both be set before `getInstance` hands out the reporter. The member's data is read from the
 * store at the moment of a report, while two things are held between calls: the account as an edit
 * began, and a new account waiting for its first sign-in. Product events are built from a product
 * document, fetched where the caller has none, and helpers shape the properties.
 */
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
  uploadBrazeProfile,
} from './accountAttributes';
import {
  getBagImage,
  getProductProperties,
  getPurchaseProperties,
  getUnitPriceText,
  IMAGE_PROPERTY,
} from './productProperties';

/**
 * Reports the member's profile and the main shopping events to Braze.
 * The operations that fetch return a promise, which rejects when the fetch fails.
 */
export class BrazeAnalyticsSingleton {
  private static instance?: BrazeAnalyticsSingleton;
  private static getStore?: () => AppState;

  /**
   * Replaces any earlier instance, and with it an edit that was begun and a new account still
   * waiting.
   */
  static createInstance(): BrazeAnalyticsSingleton {
    BrazeAnalyticsSingleton.instance = new BrazeAnalyticsSingleton();
    return BrazeAnalyticsSingleton.instance;
  }

  static saveStoreReference(getState: () => AppState): void {
    BrazeAnalyticsSingleton.getStore = getState;
  }

  /** Nothing until start-up has handed over the store; callers then skip their report. */
  static getInstance(): BrazeAnalyticsSingleton | null {
    return (BrazeAnalyticsSingleton.getStore && BrazeAnalyticsSingleton.instance) ?? null;
  }

  /**
   * The account as it was when the edit began, the base for finding changes.
   */
  private stashedAccount?: BrazeAccount;
  /**
   * Waits for a login with the same customer number and is then cleared, so later logins do not
   * report the account again.
   */
  private newAccount?: { customerNumber?: string; subscribeEmail: boolean };

  private constructor() {}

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

  /**
   * A document without variants, or with an empty list of them, is not enough, so the product is
   * fetched by `variantId`.
   */
  async pdpView(variantId: string, variantData?: ProductDocument) {
    const product = variantData?.variants?.length
      ? variantData
      : await commerceDataSource.rawFetchProduct(variantId);
    Braze.logCustomEvent('View PDP', {
      ...getProductProperties(product, variantId),
      [IMAGE_PROPERTY]: variantData?.image_groups,
    });
  }

  /**
   * The image is looked up among the bag's lines, so `cart` must be the bag after the product was
   * added.
   */
  async addToCart(productId: string, cart: NormalizedCart) {
    const product = await commerceDataSource.rawFetchProduct(productId);
    Braze.logCustomEvent('Add to Cart', {
      ...getProductProperties(product, productId),
      [IMAGE_PROPERTY]: getBagImage(cart, productId),
      'SFCC Customer Number': this.account.customerNumber,
    });
  }

  /**
   * A product the caller already has saves the fetch, as `getProductProperties` takes either
   * shape. The customer number is read after the wait, so it belongs to whoever is signed in by
   * then.
   */
  async addToWishlist(productId: string, item: ProductListItem, knownProduct?: NormalizedProduct) {
    const product = knownProduct ?? (await commerceDataSource.rawFetchProduct(productId));
    Braze.logCustomEvent('Add to Wishlist', {
      ...getProductProperties(product, productId),
      [IMAGE_PROPERTY]: item.product?.images[0]?.uri ?? '',
      'SFCC Customer Number': this.account.customerNumber,
    });
  }

  /** Reports a placed order, from the bag as it was read before the order used it up. */
  async makesPurchase(cart: NormalizedCart) {
    const responses = await commerceDataSource.rawFetchProducts(cart.items.map((line) => line.productId));
    // The products come spread over several responses; one without a list adds no event.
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
    // Without answers, neither the attributes nor the event are sent.
    if (!answers) return;

    const preferences = {
      'Division Preference': answers.division,
      'Style Preference': answers.style,
      'Brand Preference': answers.brand,
      'Interest Preference': answers.interests,
    };
    // The same names and values go to the profile and into the event.
    for (const [name, values] of Object.entries(preferences)) Braze.setCustomUserAttribute(name, values);
    Braze.logCustomEvent('Style Quiz Submit', { ...preferences, 'Customer ID': this.account.customerNumber });
  }

  /**
   * Reports the new account once it is signed in to, which can take the shopper another try.
   * `subscribeEmail` is their answer in the sign-up form; nothing else subscribes them.
   */
  logCreateAccount(customerNumber: string | undefined, subscribeEmail: boolean) {
    // A second sign-up replaces one that has not been signed in to yet.
    this.newAccount = { customerNumber, subscribeEmail };
  }

  /** To be called once the account is in the store. */
  logLogin() {
    Braze.logCustomEvent('Account Login');
    const { customerNumber } = this.account;
    // The first check keeps two missing numbers from passing as a match, as when nobody is signed
    // in and no new account is waiting.
    if (customerNumber && customerNumber === this.newAccount?.customerNumber) this.finishCreateAccount();
  }

  uploadBrazeUserData() {
    // Without a customer number there is nobody to describe, and the upload would write empty
    // fields to the SDK's current user.
    if (this.account.customerNumber) uploadBrazeProfile(this.account);
  }

  editAccountStart() {
    this.stashedAccount = this.account;
  }

  editAccountFinish() {
    // Stops when no edit was begun, or when another member or nobody is signed in by now, since
    // the differences would then be between two people.
    if (!this.stashedAccount || this.stashedAccount.customerNumber !== this.account.customerNumber) return;

    // The changes go to the profile and into the event alike. An edit that changed nothing writes
    // no attribute but still logs the event, with an empty object.
    const changes = createEditAccountAnalyticsInfo(this.stashedAccount, this.account);
    logAccountWithSDK(changes);
    Braze.logCustomEvent('Account Edit', changes);
  }

  /**
   * Gives an empty object while there is no store or nobody is signed in, so callers can read a
   * field without a check of their own.
   */
  private get account(): BrazeAccount {
    const state = BrazeAnalyticsSingleton.getStore?.();
    return (state && getAccount(state)) ?? {};
  }

  private finishCreateAccount() {
    // A declined offer sends nothing, rather than an unsubscribe.
    if (this.newAccount?.subscribeEmail) {
      Braze.setEmailNotificationSubscriptionType('subscribed');
      Braze.setCustomUserAttribute('email_subscribe', true);
    }
    Braze.logCustomEvent('Account Create', getRelevantAccountAttributes(this.account));
    this.newAccount = undefined;
  }

  /**
   * Braze takes the price of one unit beside the quantity, so two units at '110.00' stand for
   * 220.00. A failed fetch rejects, and the caller records it for this line alone.
   */
  private async logLinePurchase(line: CartItem, cart: NormalizedCart) {
    const product = await commerceDataSource.rawFetchProduct(line.productId);
    Braze.logPurchase(line.productId, getUnitPriceText(line), 'USD', line.quantity, {
      ...getPurchaseProperties(product, cart),
      'SFCC Customer Number': this.account.customerNumber,
    });
  }
}
