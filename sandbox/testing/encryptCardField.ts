/*
 * Seals one card field for tests: a fresh AES key encrypts a small JSON text, the RSA public key
 * wraps that key, and both are joined in one string.
 */
import { constants, createCipheriv, createPublicKey, publicEncrypt, randomBytes } from 'node:crypto';
import { getCardKey } from '@/sandbox/payments/cardKey';
import type { CardField } from '@/sandbox/payments/decryptCardField';

/**
 * Hex needs whole bytes, so an odd length gets a leading zero: "10001" becomes "010001", then
 * "AQAB".
 */
const toBase64Url = (hex: string) =>
  Buffer.from(hex.length % 2 ? `0${hex}` : hex, 'hex').toString('base64url');

/** Encrypts as a client does, knowing only the published key. */
export function encryptCardField(field: CardField, value: string) {
  const [e, n] = getCardKey().publicKey.split('|').map(toBase64Url);
  const publicKey = createPublicKey({ key: { kty: 'RSA', e, n }, format: 'jwk' });
  const key = randomBytes(32);
  const nonce = randomBytes(12);
  const cipher = createCipheriv('aes-256-ccm', key, nonce, { authTagLength: 8 });
  const content = JSON.stringify({ [field]: value, generationtime: new Date().toISOString() });
  // The nonce leads and the tag ends the bytes; the tag exists only after final().
  const sealed = Buffer.concat([nonce, cipher.update(content), cipher.final(), cipher.getAuthTag()]);
  const wrappedKey = publicEncrypt({ key: publicKey, padding: constants.RSA_PKCS1_PADDING }, key);
  return `adyenjs_0_1_25$${wrappedKey.toString('base64')}$${sealed.toString('base64')}`;
}
