/*
 * Supplies the saved payments screen with its cards, error text and confirmed actions. The cards
 * live in the store and are loaded by a read; only the id of a failed delete is kept locally. Both
 * actions first go through the confirmation sheet and then dispatch the change.
 */
import { useState } from 'react';
import { useFreshRead } from '@/components/ReadState/useFreshRead';
import { useConfirmation } from '@/features/account/saved/useConfirmation';
import { keys, string } from '@/foundation/i18n/i18n';
import { sayRemoved } from '@/foundation/utils/sayRemoved';
import { announce } from '@/platform/accessibility/announce';
import { recordFailure } from '@/platform/failures/recordFailure';
import { deleteSavedPayment, fetchSavedPayments, setDefaultPaymentCard } from '@/state/account/savedPayments';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  getAccount,
  getDefaultPaymentInstrument,
  getSavedPaymentInstruments,
} from '@/state/selectors/account';

const texts = keys.account.payments;

export function useAccountPayments() {
  const dispatch = useAppDispatch();
  const cards = useAppSelector((state) => getAccount(state)?.paymentInstruments);
  const read = useFreshRead('savedPayments', cards, () => fetchSavedPayments(dispatch));
  const defaultCard = useAppSelector(getDefaultPaymentInstrument);
  const otherCards = useAppSelector(getSavedPaymentInstruments);
  const [undeletedId, setUndeletedId] = useState<string>();
  // Looked up among the current cards, so the error goes away by itself once that card is gone
  // from the store. The test on id keeps a card without one from matching when nothing has failed.
  const undeleted = cards?.find(({ id }) => id && id === undeletedId);
  const { ask, sheet } = useConfirmation();

  // Clears the previous failure first, so an old message does not stand during a new attempt. The
  // removal is announced only after the request succeeds.
  async function deleteCard(cardId: string, name: string) {
    setUndeletedId(undefined);
    try {
      await deleteSavedPayment(dispatch, cardId);
      sayRemoved(name);
    } catch (error) {
      recordFailure(error);
      setUndeletedId(cardId);
    }
  }

  async function makeDefault(cardId: string, name: string) {
    // A rejection is not caught here: it skips the announcement and passes to whoever called run.
    await setDefaultPaymentCard(dispatch, cardId);
    announce(`${string(texts.defaultPayment)}: ${name}`);
  }

  // A failed delete takes precedence over a failed read, so one message is shown at a time.
  return {
    read,
    defaultCard,
    otherCards,
    undeletedId: undeleted?.id,
    problem:
      (undeleted && string(keys.errors.paymentDelete)) ||
      (read.error ? string(keys.errors.paymentsSaved) : undefined),
    sheet,
    // Nothing is deleted at the press; the work is handed over as run, along with the question.
    onDelete: (id: string, name: string) =>
      ask({ text: string(texts.deleteCreditCard), run: () => deleteCard(id, name) }),
    handleSelectDefaultCard: (id: string, name: string) =>
      ask({ text: string(texts.makeDefaultCreditCard), run: () => makeDefault(id, name) }),
  };
}
