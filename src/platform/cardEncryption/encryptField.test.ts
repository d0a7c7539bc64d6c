/*
 * Checks the card encryption from both ends: aesCcm against Node's own cipher, and encryptField
 * against the sandbox's decryption with the matching private key. Some tests spy on the rsa and
 * random modules, to see the keys being wrapped or to choose the random bytes.
 */
import { createCipheriv, randomBytes } from 'node:crypto';
import * as random from '@/platform/random/random';
import { getCardKey } from '@/sandbox/payments/cardKey';
import { decryptCardField } from '@/sandbox/payments/decryptCardField';
import { aesCcm } from './aesCcm';
import { encryptField } from './encryptField';
import * as rsa from './rsa';

const { publicKey } = getCardKey();

// Without this, the fixed bytes of one test would reach the next.
afterEach(() => jest.restoreAllMocks());

// The lengths lie on both sides of the 16-byte block, and 5000 needs more than one byte of the
// length field.
test.each([1, 15, 16, 17, 64, 5000])("seals %i bytes exactly as Node's AES-CCM does", (length) => {
  const [key, nonce, message] = [randomBytes(32), randomBytes(12), randomBytes(length)];
  const cipher = createCipheriv('aes-256-ccm', key, nonce, { authTagLength: 8 });
  const expected = Buffer.concat([cipher.update(message), cipher.final(), cipher.getAuthTag()]);

  const sealed = aesCcm(Uint8Array.from(key), Uint8Array.from(nonce), Uint8Array.from(message));
  expect(Buffer.from(sealed)).toEqual(expected);
});

test('the holder of the private key reads the field, which never looks the same twice', () => {
  const values = Array.from({ length: 20 }, () => encryptField(publicKey, 'cvc', '737'));

  for (const value of values) {
    // 342 characters and "==" are the Base64 of 256 bytes, the length of the modulus.
    expect(value).toMatch(/^adyenjs_0_1_25\$[\w+/]{342}==\$[\w+/=]+$/);
    expect(decryptCardField('cvc', value)).toBe('737');
  }
  // Without the format's name, each value has two parts, so 20 values must give 40 different ones.
  expect(new Set(values.flatMap((value) => value.split('$').slice(1))).size).toBe(40);
});

test('each field is sealed under a key of its own', () => {
  const wrapKey = jest.spyOn(rsa, 'rsaEncrypt');
  for (const code of ['737', '737']) encryptField(publicKey, 'cvc', code);

  expect(new Set(wrapKey.mock.calls.map(([, key]) => key.join())).size).toBe(2);
});

test('zero bytes from the generator are kept out of the padding', () => {
  // The bytes run 1, 2, 0, 1, 2, 0, so about a third of the padding has to be drawn again.
  jest
    .spyOn(random, 'randomBytes')
    .mockImplementation((length) => Uint8Array.from({ length }, (_, index) => (index + 1) % 3));

  expect(decryptCardField('expiryYear', encryptField(publicKey, 'expiryYear', '2031'))).toBe('2031');
});

test.each([
  ['missing', ''],
  ['not hexadecimal', publicKey.replace('|', '|X')],
  ['too short', publicKey.slice(0, 200)],
  ['of exponent 1', publicKey.replace(/^\w+/, '1')],
])('refuses a key that is %s', (_, key) => {
  expect(() => encryptField(key, 'cvc', '737')).toThrow('Malformed public key');
});
