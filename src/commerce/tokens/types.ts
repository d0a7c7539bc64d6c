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

export interface CommerceToken {
  token: CommerceTokenBody;
  /** A text once the token has been through the secure store. */
  expiresAt: Date | string;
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
