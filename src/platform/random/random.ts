import * as Crypto from 'expo-crypto';

/** Bytes from the system's cryptographic generator. */
export const randomBytes = (length: number): Uint8Array => Crypto.getRandomValues(new Uint8Array(length));

/** A version 4 UUID. */
export const randomUUID = (): string => Crypto.randomUUID();
