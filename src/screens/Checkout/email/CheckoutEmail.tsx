/*
 * Shows either a form for the e-mail address or a card with the saved one. `CheckoutEmail` decides
 * between them from the saved address and the edit state, and `EmailForm` validates the input and
 * passes it to the caller's save function. The component does not close the form itself: that
 * follows from the props after a save.
 */
import { useFormik } from 'formik';
import { Text, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { formikField } from '@/components/FormTextInput/formikField';
import { reportFailure } from '@/foundation/errors/reportFailure';
import { keys, string } from '@/foundation/i18n/i18n';
import { defineSchema } from '@/foundation/validation/fieldRules';
import { regexSchemaPresets } from '@/foundation/validation/regexSchemaPresets';
import { checkoutStyles } from '@/screens/Checkout/checkoutStyles';
import { EditLink } from '@/screens/Checkout/EditLink';
import type { StepEdit } from '@/screens/Checkout/types';

/**
 * Built once when the module loads, so every render of the form shares one schema.
 */
const validationSchema = defineSchema({ email: regexSchemaPresets().email });

interface EmailFormProps {
  /** What the field starts with. */
  email: string;
  setCustomerInfo: (email: string) => Promise<void>;
}

function EmailForm({ email: initialEmail, setCustomerInfo }: EmailFormProps) {
  // Formik reads the initial values on mount and by default ignores later ones, so a new `email`
  // prop does not overwrite what is being typed.
  const form = useFormik({
    initialValues: { email: initialEmail },
    validationSchema,
    // The promise is returned so that Formik knows when submitting has ended. Because the failure
    // is caught here, it is reported and the typed address stays in the field.
    onSubmit: ({ email }) => setCustomerInfo(email).catch(reportFailure),
  });

  return (
    <>
      <FormTextInput
        {...formikField(form, 'email')}
        title={string(keys.inputTitles.email)}
        required
        kind="email"
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
      />
      <CTAButton text={string(keys.checkout.saveContinue)} enableLoading handleOnPress={form.submitForm} />
    </>
  );
}

interface CheckoutEmailProps extends EmailFormProps {
  /** The e-mail that the order goes by. Absent until the step is finished. */
  savedEmail?: string;
  /**
   * Without it there is no edit link, and a saved address can only be looked at.
   */
  edit?: StepEdit;
}

/** The first step of a checkout in which nothing is shipped. */
export function CheckoutEmail({ savedEmail, edit, ...form }: CheckoutEmailProps) {
  // An empty saved address counts as none and shows the form. Closing the edit unmounts the form,
  // so unsaved typing is dropped.
  return (
    <View>
      {edit && (
        <EditLink
          label={string(keys.accessibilityLabels.editEmail)}
          isOpen={edit.isOpen}
          onPress={edit.toggle}
        />
      )}
      {!savedEmail || edit?.isOpen ? (
        <EmailForm {...form} />
      ) : (
        <View style={checkoutStyles.card}>
          <Text style={checkoutStyles.strong}>{savedEmail}</Text>
        </View>
      )}
    </View>
  );
}
