import type { SentOrder } from '@/commerce/orders/findOrderOf';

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
  /** The basket of an earlier guest, which this one has yet to take over. */
  inherits?: { token: CommerceTokenBody; basketId: string };
  /** The latest order that was sent, until its answer has arrived. */
  sentOrder?: SentOrder;
  /** On a guest's session: the member whose basket the lines may have moved to, until that is known. */
  signIn?: MemberSignIn;
}

export interface Credentials {
  email: string;
  password: string;
}

export interface MemberSignIn {
  /** The member's token. No request carries it as the shopper's until the sign-in is complete. */
  userToken: CommerceToken;
  /** Absent after a sign-in at a provider. */
  credentials?: Credentials;
  useBiometrics?: boolean;
  /** The shopper was told so, and is signed in after all only if the bag has gone. */
  hasFailed?: boolean;
}

export enum LoginType {
  Apple = 'apple',
  Google = 'google',
}

export enum AuthGrantTypes {
  PKCE = 'authorization_code_pkce',
  REFRESH = 'refresh_token',
}
