/*
 * Lets a member add a credit card. `useNewCard` owns the form, the saving and the failure flag,
 * and the footer button calls its `save`. This component adds the layout and brings the form back
 * to its top when saving has failed.
 */
import { useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { Banner } from '@/features/account/forms/Banner';
import { FormBody } from '@/features/account/forms/FormBody';
import { FormFooter } from '@/features/account/forms/FormFooter';
import { useNewCard } from '@/features/account/forms/useNewCard';
import { MembersOnly } from '@/features/account/MembersOnly';
import { CreditCardForm } from '@/features/payment/CreditCardForm/CreditCardForm';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { keys, string } from '@/foundation/i18n/i18n';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';

const texts = keys.account.payments;

export function AddCreditCard({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'account-add-payment', 'account');
  const { form, hasFailed, save } = useNewCard();
  const scrollView = useRef<ScrollView>(null);

  // Runs when the flag changes, so a further failure while it is still set does not scroll again.
  // The ref is null as long as the form body is not mounted, hence the optional call.
  useEffect(() => {
    if (hasFailed) scrollView.current?.scrollTo({ y: 0 });
  }, [hasFailed]);

  return (
    <ScreenWrapper componentId={componentId} screenTitle={string(texts.addNewCreditCard)} scroll={false}>
      <MembersOnly>
        {hasFailed && <Banner />}
        <FormBody ref={scrollView}>
          <CreditCardForm form={form} />
        </FormBody>
        <FormFooter text={string(texts.saveCreditCard)} enableLoading handleOnPress={save} />
      </MembersOnly>
    </ScreenWrapper>
  );
}
