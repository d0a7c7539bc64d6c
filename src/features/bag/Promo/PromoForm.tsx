/*
 * Takes a promo code, validates it with Formik and applies it through usePromo. Success empties
 * the field and swaps the form for a button that brings it back. A refusal is kept with the code
 * it concerns, and is withdrawn on an edit, on a new attempt, or when the bag turns out to hold
 * that code.
 */
import { useFormik } from 'formik';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { object, string as text } from 'yup';
import { findByCode, hasCode, isInEffect } from '@/commerce/cart/coupons';
import { faultOf } from '@/commerce/client/errors';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { formikField } from '@/components/FormTextInput/formikField';
import { useDebouncedChange } from '@/foundation/hooks/useDebouncedChange';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { announce } from '@/platform/accessibility/announce';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { countFromPress } from '@/state/cart/changeBasket';
import { usePromo } from './usePromo';

const validationSchema = object({ promoCode: text().required(string(keys.errors.promoCode)) });

/**
 * A fault that carries a couponCode argument is about the code itself, so it gets the invalid-code
 * message. Other errors, such as a failed connection, say nothing about the code's validity and
 * get the message that merely names it as not applied.
 */
const describeRefusal = (error: unknown, code: string) =>
  faultOf(error)?.arguments?.couponCode
    ? string(keys.errors.promoInvalid)
    : string(keys.errors.promoNotApplied, { code });

export function PromoForm({ formFieldContainerStyle }: { formFieldContainerStyle?: StyleProp<ViewStyle> }) {
  const { activePromos, isLoading, handleApplyPromo } = usePromo();
  // Set by a success and cleared by the button for another code. It starts false, so a bag that
  // already has a coupon still opens with the field showing.
  const [isApplied, setIsApplied] = useState(false);
  // Kept beside the form's own errors, which leaving the field would work out anew.
  const [refusal, setRefusal] = useState<{ code: string; message: string }>();

  // The promise of apply is dropped here, so Formik cannot tell when the work ends. Apply has to
  // end the submission itself on both of its paths, or the button would stay busy.
  const applyAfterBurst = useDebouncedChange(() => void apply());
  const form = useFormik({ initialValues: { promoCode: '' }, validationSchema, onSubmit: applyAfterBurst });

  // Serves both a normal success and a late discovery in the bag. Resetting the form empties the
  // field and also ends Formik's submitting state.
  const finish = useEffectEvent(() => {
    setRefusal(undefined);
    setIsApplied(true);
    form.resetForm();
  });
  // A code whose answer was lost can turn out to be in the bag.
  const isThereAfterAll = Boolean(refusal && findByCode(activePromos, refusal.code));
  // Runs when the flag changes, not on each new bag. Finishing clears the refusal, which turns the
  // flag false again, so one lost answer is settled once.
  useEffect(() => {
    if (isThereAfterAll) finish();
  }, [isThereAfterAll]);

  async function apply() {
    const { promoCode } = form.values;
    setRefusal(undefined);
    try {
      const promo = await handleApplyPromo(promoCode);
      // Where it takes nothing off, the list says so.
      if (promo && isInEffect(promo)) announce(string(keys.cart.appliedPromoCode));
      finish();
    } catch (error) {
      // The code is stored as it was submitted, because the field may change while the message
      // must go on naming the code that failed. The field is not reset, so the shopper can correct
      // it.
      setRefusal({ code: promoCode, message: describeRefusal(error, promoCode) });
      form.setSubmitting(false);
    }
  }

  const button = {
    type: CTAButtonTypes.secondary,
    icon: assetsImages.plus,
    iconStyle: styles.plus,
    loading: isLoading || form.isSubmitting,
  };

  // The flag alone is not enough: once the last promotion with a code is removed, the field
  // returns without a press.
  if (isApplied && activePromos.some(hasCode)) {
    return (
      <CTAButton
        {...button}
        text={string(keys.promoForm.addAnotherPromo)}
        handleOnPress={() => setIsApplied(false)}
      />
    );
  }

  const field = formikField(form, 'promoCode');
  return (
    <View>
      <FormTextInput
        {...field}
        title={string(keys.promoForm.inputTitle)}
        errorsMessage={field.errorsMessage ?? refusal?.message}
        clearErrorMessage={() => setRefusal(undefined)}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        onSubmitEditing={() => !button.loading && form.handleSubmit()}
        containerStyles={formFieldContainerStyle}
      />
      <CTAButton
        {...button}
        text={string(keys.promoForm.innerButtonText)}
        accessibilityLabel={string(keys.cart.applyPromoCode)}
        enableDebounce
        handleOnPress={() => countFromPress(form.submitForm())}
      />
    </View>
  );
}

const styles = StyleSheet.create({ plus: { width: 11, height: 11 } });
