import { CartCommerceCloudNormalized } from '@/commerce/normalizers/cart/CartCommerceCloudNormalized';
import { DemandwareNormalizer } from '@/commerce/normalizers/DemandwareNormalizer';
import type { AddressRequest } from '@/commerce/records/address';
import type { CartItem } from '@/commerce/records/cart';
import type { CustomerAccount } from '@/commerce/records/customer';
import { CommerceCloudRequestMapping } from '@/commerce/requests/CommerceCloudRequestMapping';
import { getToken } from '@/commerce/storage/credentials';
import { isGuestWithToken } from '@/commerce/tokens/tokenState';
import type { CommerceToken } from '@/commerce/tokens/types';
import type { NewLine } from '@/commerce/types';
import type { AddressDocument } from '@/commerce/wire/address';
import type { BasketsResult } from '@/commerce/wire/basket';
import { path } from '@/foundation/utils/path';
import { required } from './answers';
import { designAttributes } from './designAttributes';
import { NoMemberError } from './errors';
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
      if (!shopper) await repeatOnFailure(() => this.checkAndGetRefreshedToken());
      // Tested after the check, which may have put a guest in a lapsed member's place.
      if (isGuestWithToken(shopper ?? (await getToken()))) throw new NoMemberError('No member is signed in');
      // A member whose account cannot be read is shown as a guest.
      return await repeatOnFailure(() => super.fetchAccount(shopper));
    } catch (cause) {
      throw new Error('Cannot get customer account!', { cause });
    }
  }

  /** Ends a token's session at the backend, by default the stored one's. Clearing the device is the caller's. */
  async logout(token?: CommerceToken): Promise<boolean> {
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

  /** The line that the shopper designed in the web view. Nothing when the page has put it into the app's own basket. */
  async readWebViewCart(cookies: string): Promise<NewLine | undefined> {
    const { token: visitor } = await this.obtainJWT(cookies);
    if (visitor.customer_id === (await getToken())?.token.customer_id) return undefined;

    const line = await this.lastWebLine(visitor);
    const product = await this.fetchProduct(line.productId);
    return { productId: line.productId, customProperties: designAttributes(line, product) };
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
