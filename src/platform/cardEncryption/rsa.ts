/*
 * Encrypts a short message under an RSA public key, with plain bigint arithmetic. The key is
 * parsed and checked first; the message is then padded to the modulus's length, read as one number
 * and raised to the exponent.
 */
import { bytesToNumberBE, concatBytes, hexToNumber, numberToBytesBE } from '@noble/ciphers/utils.js';
import { randomBytes } from '@/platform/random/random';

export interface RsaPublicKey {
  exponent: bigint;
  modulus: bigint;
}

const MIN_MODULUS_BYTES = 256;

/**
 * Rounds up for an odd number of digits: 0x10001 has five and takes 3 bytes.
 */
const byteLength = (value: bigint) => Math.ceil(value.toString(16).length / 2);

/** Reads "exponent|modulus", both in hexadecimal. */
export function parsePublicKey(text: string): RsaPublicKey {
  const [, exponent = '', modulus = ''] = /^([\da-f]+)\|([\da-f]+)$/i.exec(text) ?? [];
  const key = { exponent: hexToNumber(exponent), modulus: hexToNumber(modulus) };
  // Under such a key the result could be read by anyone.
  if (key.exponent < 3n || byteLength(key.modulus) < MIN_MODULUS_BYTES) {
    throw new Error('Malformed public key');
  }
  return key;
}

/**
 * A zero marks the end of the padding, so one inside it would make the reader cut the message in
 * the wrong place. Dropped zeros are replaced by drawing as many bytes again.
 */
function nonZeroRandomBytes(length: number): Uint8Array {
  const bytes = randomBytes(length).filter((byte) => byte !== 0);
  return bytes.length === length ? bytes : concatBytes(bytes, nonZeroRandomBytes(length - bytes.length));
}

/**
 * Squares for each bit from the highest down, and multiplies where it is 1. Exponent 5 is 101, so
 * the result goes from base to base² to base⁵.
 */
function power(base: bigint, { exponent, modulus }: RsaPublicKey): bigint {
  let result = 1n;
  for (const bit of exponent.toString(2)) {
    result = (result * result) % modulus;
    if (bit === '1') result = (result * base) % modulus;
  }
  return result;
}

/** RSAES-PKCS1-v1_5 (RFC 8017, 7.2.1), for a message as short as a symmetric key. */
export function rsaEncrypt(key: RsaPublicKey, message: Uint8Array): Uint8Array {
  const length = byteLength(key.modulus);
  // The 3 are the bytes 0 and 2 in front and the 0 behind. A 256-byte modulus and a 32-byte key
  // leave 221 bytes of padding.
  const padding = nonZeroRandomBytes(length - message.length - 3);
  const padded = concatBytes(Uint8Array.of(0, 2), padding, Uint8Array.of(0), message);
  return numberToBytesBE(power(bytesToNumberBE(padded), key), length);
}
