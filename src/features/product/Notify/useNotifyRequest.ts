/*
 * Sends the request for a back-in-stock mail and keeps what the box shows about it. A submission
 * clears the old error, sends the address, then reports the click, raises the thanks and, for a
 * guest, stores the address. A failure skips the steps that follow it and leaves a message tied to
 * the variant.
 */
import { useState } from 'react';
import { notifyMeClickAnalyticsEvent } from '@/analytics/events/product';
import { requestBackInStockEmail } from '@/commerce/products/requestBackInStockEmail';
import type { NormalizedProduct, ProductImage, ProductVariant } from '@/commerce/records/product';
import { PDP_FOOTER_AUTO_CLOSE } from '@/foundation/constants/timing';
import { ExplainedError } from '@/foundation/errors/ExplainedError';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import { keys, string } from '@/foundation/i18n/i18n';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { setStorageValue } from '@/foundation/storage/storageValues';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useAppStore } from '@/state/hooks';
import { getIsLoggedIn } from '@/state/selectors/account';

export interface NotifySubject {
  selectedProduct?: NormalizedProduct;
  selectedVariant?: ProductVariant;
  /** The option that carries the colour, for home goods. */
  overrideColorOptionId?: string;
  /** The images on the page, of which one goes into the e-mail. */
  selectedImages?: ProductImage[];
}

/**
 * Of "front" and "lifestyle" the second is taken; without a lifestyle picture it is the first, and
 * for an empty or absent list undefined.
 */
const chooseImage = (images: ProductImage[] = []) =>
  images.find(({ uri }) => uri.includes('lifestyle')) ?? images[0];

export function useNotifyRequest(subject: NotifySubject) {
  const {
    selectedProduct: product,
    selectedVariant: variant,
    overrideColorOptionId: colorOptionId,
  } = subject;
  const { getState } = useAppStore();
  // Kept with its variant, so that the message goes from view when the shopper turns to another
  // one.
  const [failure, setFailure] = useState<{ variantId?: string; message: string }>();
  // Stays true after the first attempt, also while a second one runs.
  const [hasEnded, setEnded] = useState(false);
  const [showModal, setShowModal] = useTimedFlag(PDP_FOOTER_AUTO_CLOSE);

  async function submit(email: string) {
    setFailure(undefined);
    try {
      // Thrown inside the `try`, so it is recorded and shown like a failed request.
      if (!product || !variant) throw new Error('There is no variant to be notified about');
      const image = chooseImage(subject.selectedImages);
      await requestBackInStockEmail(email, product, variant, colorOptionId, image?.uri);
      void notifyMeClickAnalyticsEvent(product, variant, colorOptionId);
      setShowModal(true);
      // The login state is read after the request has been answered. A member's address is not
      // stored, as the next user of the device would be offered it.
      if (!getIsLoggedIn(getState())) void setStorageValue(AsyncStorageKeys.NotifyGuestEmail, email);
    } catch (error) {
      recordFailure(error);
      // An `ExplainedError` carries a text fit for the shopper; anything else gets the common
      // message.
      const message = error instanceof ExplainedError ? error.message : string(keys.errors.common);
      setFailure({ variantId: variant?.id, message });
    }
    // Reached on both paths, as the `catch` does not throw again.
    setEnded(true);
  }

  // Without a failure and without a variant the two ids are both undefined and match, but the
  // message is undefined too.
  const errorSubmitting = failure?.variantId === variant?.id ? failure?.message : undefined;

  return { submit, errorSubmitting, hasEnded, showModal, closeModal: () => setShowModal(false) };
}
