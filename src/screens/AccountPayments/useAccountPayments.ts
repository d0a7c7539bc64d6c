import { useState } from 'react';
import { useFreshRead } from '@/components/ReadState/useFreshRead';
import { useConfirmation } from '@/features/account/saved/useConfirmation';
import { keys, string } from '@/foundation/i18n/i18n';
import { recordFailure } from '@/platform/failures/recordFailure';
import { deleteSavedPayment, fetchSavedPayments, setDefaultPaymentCard } from '@/state/account/savedPayments';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  getAccount,
  getDefaultPaymentInstrument,
  getSavedPaymentInstruments,
} from '@/state/selectors/account';

const texts = keys.account.payments;

interface Problem {
  message: string;
  /** The card that it is about. */
  cardId?: string;
}

const LOAD_PROBLEM: Problem = { message: string(keys.errors.paymentsSaved) };

export function useAccountPayments() {
  const dispatch = useAppDispatch();
  const read = useFreshRead(
    'savedPayments',
    useAppSelector((state) => getAccount(state)?.paymentInstruments),
    () => fetchSavedPayments(dispatch),
  );
  const defaultCard = useAppSelector(getDefaultPaymentInstrument);
  const otherCards = useAppSelector(getSavedPaymentInstruments);
  const [problem, setProblem] = useState<Problem>();
  const { ask, sheet } = useConfirmation();

  async function deleteCard(cardId: string) {
    try {
      await deleteSavedPayment(dispatch, cardId);
      setProblem(undefined);
    } catch (error) {
      recordFailure(error);
      setProblem({ message: string(keys.errors.paymentDelete), cardId });
    }
  }

  return {
    read,
    defaultCard,
    otherCards,
    problem: problem ?? (read.error ? LOAD_PROBLEM : undefined),
    sheet,
    onDelete: (id: string) => ask({ text: string(texts.deleteCreditCard), run: () => deleteCard(id) }),
    handleSelectDefaultCard: (id: string) =>
      ask({ text: string(texts.makeDefaultCreditCard), run: () => setDefaultPaymentCard(dispatch, id) }),
  };
}
