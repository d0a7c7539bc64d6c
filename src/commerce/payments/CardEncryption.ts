/*
 * Turns the typed card fields into encrypted ones under the names that a payment request uses.
 * Each field is encrypted on its own with the public key from the environment, and all of it runs
 * inside withPlainFailure, so a throw during encryption passes through that wrapper.
 */
import { withPlainFailure } from '@/commerce/client/errors';
import type { EncryptedCardData } from '@/commerce/records/payment';
import { env } from '@/framework/env/env';
import { type CardField, encryptField } from '@/platform/cardEncryption/encryptField';

export interface CardData {
  number?: string;
  expiryMonth?: string;
  /** Four digits. */
  expiryYear?: string;
  cvv?: string;
}

/**
 * An absent field stays undefined, which lets a saved card send its cvv alone. An empty string is
 * not absent and is still encrypted.
 */
const encrypt = (field: CardField, value?: string) =>
  value === undefined ? undefined : encryptField(env.app.adyen.publicKey, field, value);

export const CardEncryption = {
  /** Encrypts the fields that are given, so that only the payment provider can read them. */
  encryptCardData: (card: CardData): Promise<Partial<EncryptedCardData>> =>
    withPlainFailure(async () => ({
      encryptedCardNumber: encrypt('number', card.number),
      encryptedExpiryMonth: encrypt('expiryMonth', card.expiryMonth),
      encryptedExpiryYear: encrypt('expiryYear', card.expiryYear),
      encryptedSecurityCode: encrypt('cvc', card.cvv),
    })),
};
