import type { CommerceToken } from './types';

const REFRESH_WINDOW_MS = 5 * 60_000;
const DAY_MS = 86_400_000;
const REFRESH_TOKEN_DAYS = 29;

// An unreadable expiry gives NaN, for which every test below is false.
const timeLeft = ({ expiresAt }: CommerceToken) => new Date(expiresAt).getTime() - Date.now();

export function isTokenExpires(token: CommerceToken): boolean {
  return timeLeft(token) <= REFRESH_WINDOW_MS;
}

export function isTokenExpired(token: CommerceToken): boolean {
  return timeLeft(token) < 0;
}

export function isRefreshTokenExpired({ expiresAt }: CommerceToken): boolean {
  const end = new Date(expiresAt);
  end.setDate(end.getDate() + REFRESH_TOKEN_DAYS);
  return Date.now() > end.getTime();
}

export function isGuestWithToken(token?: CommerceToken): boolean {
  return !token || token.token.auth_type === 'guest';
}

/** Who has the bag that a guest brings along: they themselves, or the one before, whose bag they never took over. */
export const bagOwnerOf = (guest: CommerceToken): CommerceToken =>
  guest.basketId || !guest.inherits ? guest : guest.inherits;

/** Stands for "no usable token": the next request replaces it with a new guest token. */
export function createInvalidToken(): CommerceToken {
  return { token: { auth_type: 'guest' }, expiresAt: new Date(Date.now() - DAY_MS) };
}
