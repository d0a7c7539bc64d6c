import { concatBytes, utf8ToBytes } from '@noble/ciphers/utils.js';
import { base64 } from '@scure/base';
import { randomBytes } from '@/platform/random/random';
import { aesCcm, NONCE_BYTES } from './aesCcm';
import { parsePublicKey, rsaEncrypt } from './rsa';

/** The payment provider's names for the fields of a card. */
export type CardField = 'number' | 'expiryMonth' | 'expiryYear' | 'cvc';

const FORMAT = 'adyenjs_0_1_25';
const KEY_BYTES = 32;

/** Seals one field under a fresh key, and that key under the payment provider's public key. */
export function encryptField(publicKey: string, field: CardField, value: string): string {
  const key = randomBytes(KEY_BYTES);
  const nonce = randomBytes(NONCE_BYTES);
  const content = utf8ToBytes(JSON.stringify({ [field]: value, generationtime: new Date().toISOString() }));

  const wrappedKey = rsaEncrypt(parsePublicKey(publicKey), key);
  const sealed = concatBytes(nonce, aesCcm(key, nonce, content));
  return [FORMAT, base64.encode(wrappedKey), base64.encode(sealed)].join('$');
}
