import { createPrivateKey, generateKeyPairSync, type KeyObject, randomUUID } from 'node:crypto';
import { existsSync, linkSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { once } from 'es-toolkit/function/once';

interface CardKey {
  /** The exponent and the modulus in hexadecimal, joined by a bar. */
  publicKey: string;
  privateKey: KeyObject;
}

const KEY_FILE = resolve('.sandbox/card-key.pem');

function createKeyFile() {
  const { privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  const draft = `${KEY_FILE}.${randomUUID()}`;
  mkdirSync(dirname(KEY_FILE), { recursive: true });
  writeFileSync(draft, privateKey.export({ type: 'pkcs8', format: 'pem' }), { mode: 0o600 });
  try {
    // A link appears whole and never replaces a file, so processes that race agree on one key.
    linkSync(draft, KEY_FILE);
  } catch (error) {
    if (!existsSync(KEY_FILE)) throw error;
  } finally {
    rmSync(draft);
  }
}

const toHex = (base64url = '') =>
  Buffer.from(base64url, 'base64url').toString('hex').toUpperCase().replace(/^0+/, '');

/** The key pair under which the app encrypts cards, made on first use and kept between starts. */
export const getCardKey = once((): CardKey => {
  if (!existsSync(KEY_FILE)) createKeyFile();
  const privateKey = createPrivateKey(readFileSync(KEY_FILE));
  const { e, n } = privateKey.export({ format: 'jwk' });
  return { publicKey: `${toHex(e)}|${toHex(n)}`, privateKey };
});
