import { useEffect, useState } from 'react';
import { useConfirmation } from '@/features/account/saved/useConfirmation';
import { keys, string } from '@/foundation/i18n/i18n';
import { followRequest } from '@/foundation/utils/followRequest';
import { recordFailure } from '@/platform/failures/recordFailure';
import { deleteSavedPayment, fetchSavedPayments, setDefaultPaymentCard } from '@/state/account/savedPayments';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getDefaultPaymentInstrument, getSavedPaymentInstruments } from '@/state/selectors/account';

const texts = keys.account.payments;

interface Problem {
  message: string;
  /** The card that it is about. */
  cardId?: string;
}

export function useAccountPayments() {
  const dispatch = useAppDispatch();
  const defaultCard = useAppSelector(getDefaultPaymentInstrument);
  const otherCards = useAppSelector(getSavedPaymentInstruments);
  const [isLoading, setLoading] = useState(true);
  const [problem, setProblem] = useState<Problem>();
  const { ask, sheet } = useConfirmation();

  useEffect(() => {
    const load = fetchSavedPayments(dispatch).then(
      () => undefined,
      () => ({ message: string(keys.errors.paymentsSaved) }),
    );
    return followRequest(load, (failure) => {
      setProblem(failure);
      setLoading(false);
    });
  }, [dispatch]);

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
    defaultCard,
    otherCards,
    isLoading,
    problem,
    sheet,
    onDelete: (id: string) => ask({ text: string(texts.deleteCreditCard), run: () => deleteCard(id) }),
    handleSelectDefaultCard: (id: string) =>
      ask({ text: string(texts.makeDefaultCreditCard), run: () => setDefaultPaymentCard(dispatch, id) }),
  };
}
