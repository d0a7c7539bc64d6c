import type { SentOrder } from '@/commerce/orders/sentOrders';

/** The token service's answer, with what the app adds to it. The invalid token has only `auth_type`. */
export interface CommerceTokenBody {
  auth_type: 'guest' | 'registered';
  /** The complete value of the Authorization header. */
  authorization?: string;
  access_token?: string;
  refresh_token?: string;
  customer_id?: string;
  customer_no?: string;
  c_activeEmployee?: boolean;
  /** The shopper's id at the login service. */
  usid?: string;
  visit_id?: string;
  /** Seconds. */
  expires_in?: number;
  /** Absent in tokens of the shop API's older scheme. */
  isSLAS?: boolean;
}

/** The shopper's session: the one record of who shops on this device, and in which basket. */
export interface CommerceToken {
  token: CommerceTokenBody;
  /** A text once the token has been through the secure store. */
  expiresAt: Date | string;
  /** The basket of the token's customer, once it has been read. */
  basketId?: string;
  /** There is something in the basket. */
  isFilled?: boolean;
  /** The basket is to be packed with less. Only its lines come along to another shopper's. */
  reducesPackaging?: boolean;
  /** The codes that were entered for the basket. */
  promoCodes?: string[];
  /**
   * The guest who is owed their bag, or that it has their promo codes and is packed as they chose: an earlier one, or the one who signed in. They may
   * be owed another guest's in turn.
   */
  inherits?: CommerceToken;
  /** The orders whose confirmation has yet to show. */
  sentOrders?: SentOrder[];
}

export interface Credentials {
  email: string;
  password: string;
}

export enum LoginType {
  Apple = 'apple',
  Google = 'google',
}

export enum AuthGrantTypes {
  PKCE = 'authorization_code_pkce',
  REFRESH = 'refresh_token',
}
