import { constants, createDecipheriv, privateDecrypt } from 'node:crypto';
import { date, object, string } from 'yup';
import { getCardKey } from './cardKey';

export type CardField = 'number' | 'expiryMonth' | 'expiryYear' | 'cvc';

const FORMAT = 'adyenjs_0_1_25';
const KEY_BYTES = 32;
const NONCE_BYTES = 12;
const TAG_BYTES = 8;

// Node no longer removes PKCS#1 v1.5 padding itself: 0, 2, non-zero bytes, 0, then the key.
function unwrapKey(wrapped: Buffer) {
  const block = privateDecrypt({ key: getCardKey().privateKey, padding: constants.RSA_NO_PADDING }, wrapped);
  const keyStart = block.length - KEY_BYTES;
  if (block[0] !== 0 || block[1] !== 2 || block.indexOf(0, 2) !== keyStart - 1) {
    throw new Error('Bad padding');
  }
  return block.subarray(keyStart);
}

function open(key: Buffer, sealed: Buffer) {
  const ciphertext = sealed.subarray(NONCE_BYTES, -TAG_BYTES);
  const decipher = createDecipheriv('aes-256-ccm', key, sealed.subarray(0, NONCE_BYTES), {
    authTagLength: TAG_BYTES,
  });
  decipher.setAuthTag(sealed.subarray(-TAG_BYTES));
  return Buffer.concat([decipher.update(ciphertext), decipher.final()]).toString();
}

/** The field's text, or nothing when the value is not that field under the sandbox's key. */
export function decryptCardField(field: CardField, value = ''): string | undefined {
  const [format, wrappedKey, sealed] = value.split('$');
  if (format !== FORMAT || !wrappedKey || !sealed) return undefined;
  try {
    const key = unwrapKey(Buffer.from(wrappedKey, 'base64'));
    const content: Record<string, unknown> = object({ generationtime: date().required() }).validateSync(
      JSON.parse(open(key, Buffer.from(sealed, 'base64'))),
    );
    return string().required().validateSync(content[field]);
  } catch {
    // Every failure gets the same answer, so that the padding cannot be probed.
    return undefined;
  }
}
