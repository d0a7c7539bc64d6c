import { CartCommerceCloudNormalized } from '@/commerce/normalizers/cart/CartCommerceCloudNormalized';
import { DemandwareNormalizer } from '@/commerce/normalizers/DemandwareNormalizer';
import type { AddressRequest } from '@/commerce/records/address';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import type { CustomerAccount } from '@/commerce/records/customer';
import { CommerceCloudRequestMapping } from '@/commerce/requests/CommerceCloudRequestMapping';
import { getToken } from '@/commerce/storage/credentials';
import { isGuestWithToken } from '@/commerce/tokens/tokenState';
import type { CommerceToken } from '@/commerce/tokens/types';
import type { AddressDocument } from '@/commerce/wire/address';
import type { BasketsResult } from '@/commerce/wire/basket';
import { path } from '@/foundation/utils/path';
import { required } from './answers';
import { designAttributes } from './designAttributes';
import { NoMemberError, withPlainFailure } from './errors';
import { OrderHistoryMixin } from './mixins/OrderHistoryMixin';
import { ShopperTokenMixin } from './mixins/ShopperTokenMixin';
import { plainFetch } from './plainFetch';
import { repeatOnFailure } from './repeatOnFailure';
import { ShopApiClient } from './ShopApiClient';

const NO_WEB_LINE = 'Error while adding item to cart';

/** The app's commerce client: the shop API behind the request pipeline, and the storefront's order history. */
export class DataSource extends OrderHistoryMixin(ShopperTokenMixin(ShopApiClient)) {
  /** Reads the account of whoever is signed in, or of the shopper who is about to be. */
  override async fetchAccount(shopper?: CommerceToken): Promise<CustomerAccount> {
    try {
      if (!shopper) await this.checkAndGetRefreshedToken();
      // Tested after the check, which may have put a guest in a lapsed member's place.
      if (isGuestWithToken(shopper ?? (await getToken()))) throw new NoMemberError('No member is signed in');
      // A member whose account cannot be read is shown as a guest.
      return await repeatOnFailure(() => super.fetchAccount(shopper));
    } catch (cause) {
      throw new Error('Cannot get customer account!', { cause });
    }
  }

  /** Ends a token's session at the backend, by default the stored one's. Clearing the device is the caller's. */
  override async logout(token?: CommerceToken): Promise<boolean> {
    const headers = { Authorization: (token ?? (await getToken()))?.token.authorization };
    // With its query apart, the pipeline leaves this address the token that it is given.
    await this.send({ method: 'DELETE', url: '/customers/auth', params: { locale: 'en-US' }, headers });
    return true;
  }

  /** An address that was renamed is found by its `oldId`. */
  async editSavedAddress(address: AddressRequest, customerId: string): Promise<AddressDocument> {
    const addressId = required(address.oldId || address.id, 'Unable to edit address');
    return this.authDocument('PATCH', path`/customers/${customerId}/addresses/${addressId}`, {
      data: CommerceCloudRequestMapping.address(address),
    });
  }

  /** Brings what the shopper designed in the web view into the app's basket. */
  async addFromWebViewCart(cookies: string, productId?: string): Promise<NormalizedCart> {
    const { token: visitor } = await this.obtainJWT(cookies);
    // A member's storefront session is their own, so the design is in this basket already.
    if (visitor.customer_id === (await getToken())?.token.customer_id) return this.fetchCart();

    const webLine = await this.lastWebLine(visitor);
    return withPlainFailure(async () => {
      const { items } = await this.fetchCart({ noNewRequest: true });
      const product = await this.fetchProduct(webLine.productId);

      const isAddable = product.available && !items.some((line) => line.productId === webLine.productId);
      const fallbackId = isAddable ? undefined : productId;
      const replaced = items.find((line) => line.productId === fallbackId);
      if (replaced) await this.removeCartItem(replaced.itemId);

      return this.addToCart(
        fallbackId || webLine.productId,
        1,
        product,
        undefined,
        designAttributes(webLine, product),
      );
    });
  }

  /** The basket of another customer than the app's, so it is read outside the pipeline. */
  private async lastWebLine(visitor: CommerceToken['token']): Promise<CartItem> {
    const answer = await plainFetch(this.endpoint + path`customers/${visitor.customer_id ?? ''}/baskets`, {
      headers: {
        'x-dw-client-id': this.clientId,
        'Content-Type': 'application/json',
        Authorization: visitor.authorization,
      },
    });
    const basket = answer.ok ? answer.json<BasketsResult>().baskets?.[0] : undefined;
    const cart = basket && DemandwareNormalizer.cart(basket, this.storeCurrencyCode);
    const line = basket && cart && CartCommerceCloudNormalized.items(basket, cart).at(-1);
    if (!line) throw new Error(NO_WEB_LINE);
    return line;
  }
}
