import { useState } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import { keys, string } from '@/foundation/i18n/i18n';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import { recordFailure } from '@/platform/failures/recordFailure';
import { type BalanceCheck, GiftBalanceForm, type GiftBalanceFormValues } from './GiftBalanceForm';

async function checkBalance({ cardNumber, cardPin }: GiftBalanceFormValues): Promise<BalanceCheck> {
  try {
    const answer = await commerceDataSource.checkGiftCardBalance(cardNumber, cardPin);
    if (!answer) return { error: string(keys.errors.common) };
    if (answer.Status === 'error') return { error: string(keys.errors.giftCardBalanceIncorrect) };
    const value = answer.Balance ?? undefined;
    return value === undefined ? {} : { giftBalance: makeCurrency({ value }) };
  } catch (error) {
    recordFailure(error);
    // This says nothing about the card, which may well be good.
    return { error: string(keys.errors.common) };
  }
}

export function GiftBalanceComponent() {
  const [check, setCheck] = useState<BalanceCheck>({});

  const handleSubmit = async (values: GiftBalanceFormValues) => {
    setCheck({ loading: true });
    setCheck(await checkBalance(values));
  };

  return <GiftBalanceForm {...check} onSubmit={handleSubmit} />;
}
