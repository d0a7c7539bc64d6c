import { cbc, ctr } from '@noble/ciphers/aes.js';
import { concatBytes, numberToBytesBE } from '@noble/ciphers/utils.js';

export const NONCE_BYTES = 12;
const BLOCK_BYTES = 16;
const TAG_BYTES = 8;
/** What a block leaves beside its flags and the nonce: room for the message's length, or for the counter. */
const COUNT_BYTES = BLOCK_BYTES - 1 - NONCE_BYTES;
const COUNTER_FLAGS = COUNT_BYTES - 1;
const MAC_FLAGS = (((TAG_BYTES - 2) / 2) << 3) | COUNTER_FLAGS;

const block = (flags: number, nonce: Uint8Array, count: number) =>
  concatBytes(Uint8Array.of(flags), nonce, numberToBytesBE(count, COUNT_BYTES));

function cbcMac(key: Uint8Array, nonce: Uint8Array, message: Uint8Array): Uint8Array {
  const blocks = new Uint8Array((1 + Math.ceil(message.length / BLOCK_BYTES)) * BLOCK_BYTES);
  blocks.set(block(MAC_FLAGS, nonce, message.length));
  blocks.set(message, BLOCK_BYTES);
  return cbc(key, new Uint8Array(BLOCK_BYTES), { disablePadding: true })
    .encrypt(blocks)
    .subarray(-BLOCK_BYTES);
}

/** AES-CCM (RFC 3610) without associated data. Gives the ciphertext, followed by an 8-byte tag. */
export function aesCcm(key: Uint8Array, nonce: Uint8Array, message: Uint8Array): Uint8Array {
  // The key stream's first block masks the tag, and the others the message.
  const masked = ctr(key, block(COUNTER_FLAGS, nonce, 0)).encrypt(
    concatBytes(cbcMac(key, nonce, message), message),
  );
  return concatBytes(masked.subarray(BLOCK_BYTES), masked.subarray(0, TAG_BYTES));
}
