/*
 * Runs the balance check as a mutation and hands its state to the form. `checkBalance` turns
 * answers and failures alike into a `Verdict`, so the form has one shape to show.
 */
import { useMutation } from '@tanstack/react-query';
import { commerceDataSource } from '@/commerce/dataSource';
import { ExplainedError } from '@/foundation/errors/ExplainedError';
import { keys, string } from '@/foundation/i18n/i18n';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import { recordFailure } from '@/platform/failures/recordFailure';
import { GiftBalanceForm, type GiftBalanceFormValues, type Verdict } from './GiftBalanceForm';

async function checkBalance({ cardNumber, cardPin }: GiftBalanceFormValues): Promise<Verdict> {
  try {
    const answer = await commerceDataSource.checkGiftCardBalance(cardNumber, cardPin);
    if (answer.Status === 'error') return { error: string(keys.errors.giftCardBalanceIncorrect) };
    // Folds null into undefined, so that a missing balance becomes the common error while a
    // balance of 0 still counts and shows as $0.00.
    const value = answer.Balance ?? undefined;
    return value === undefined
      ? { error: string(keys.errors.common) }
      : { giftBalance: makeCurrency({ value }) };
  } catch (error) {
    recordFailure(error);
    // This says nothing about the card, which may well be good.
    return { error: error instanceof ExplainedError ? error.message : string(keys.errors.common) };
  }
}

export function GiftBalanceComponent() {
  // `variables` holds the values last submitted, which tells the form whose verdict `data` is.
  const { mutateAsync, isPending, variables, data } = useMutation({ mutationFn: checkBalance });
  return <GiftBalanceForm loading={isPending} checked={variables} verdict={data} onSubmit={mutateAsync} />;
}
