import { sha256 } from '@/platform/hash/sha256';
import { randomUUID } from '@/platform/random/random';

export interface PkcePair {
  codeVerifier: string;
  codeChallenge: string;
}

const toBase64Url = (base64: string) => base64.replace(/\+/g, '-').replace(/\//g, '_').replace(/=+$/, '');

/** A verifier and its S256 challenge, after RFC 7636. */
export async function createPkcePair(): Promise<PkcePair> {
  // One would be shorter than a verifier may be.
  const codeVerifier = randomUUID() + randomUUID();
  return { codeVerifier, codeChallenge: toBase64Url(await sha256(codeVerifier)) };
}
