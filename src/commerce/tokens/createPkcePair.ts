import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { base64urlnopad } from '@scure/base';
import { randomBytes } from '@/platform/random/random';

export interface PkcePair {
  codeVerifier: string;
  codeChallenge: string;
}

/** A verifier and its S256 challenge, after RFC 7636. */
export function createPkcePair(): PkcePair {
  const codeVerifier = base64urlnopad.encode(randomBytes(32));
  return { codeVerifier, codeChallenge: base64urlnopad.encode(sha256(utf8ToBytes(codeVerifier))) };
}
