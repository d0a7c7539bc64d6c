/*
 * Edits a member's first name, last name and e-mail address. The account fills `useRecordForm`,
 * which is given the schema and the `save` from `useEditAccount`; that hook also gets `onSaved`
 * and supplies the flag behind the failure banner.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { CustomerAccount } from '@/commerce/records/customer';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { formikField } from '@/components/FormTextInput/formikField';
import { InlineLink } from '@/components/TextLink/InlineLink';
import { Banner } from '@/features/account/forms/Banner';
import { FormBody } from '@/features/account/forms/FormBody';
import { useEditAccount } from '@/features/account/forms/useEditAccount';
import { useRecordForm } from '@/features/address/useRecordForm';
import { toPrivacyPolicy } from '@/foundation/destinations/web';
import { useReturnKeys } from '@/foundation/forms/useReturnKeys';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { defineSchema } from '@/foundation/validation/fieldRules';
import { regexSchemaPresets } from '@/foundation/validation/regexSchemaPresets';
import { useNavigator } from '@/framework/navigator/useNavigator';

/**
 * Titles are looked up by field name, so a new field needs a text under the same key.
 */
const texts = keys.personalDetails;
/** The backend passes over an empty address and says that all is well. */
const validationSchema = defineSchema({ email: regexSchemaPresets().email });

interface PersonalDetailsComponentProps {
  account: CustomerAccount;
  onSaved: () => void;
}

export function PersonalDetailsComponent({ account, onSaved }: PersonalDetailsComponentProps) {
  const navigator = useNavigator();
  const { hasFailed, save } = useEditAccount(onSaved);
  // Only these three go into the form, so nothing else of the account is among its values.
  const { firstName, lastName, email } = account;
  // Listed in the order in which the inputs are drawn; keep the two in step when a field is added.
  const returnKeyOf = useReturnKeys(['firstName', 'lastName', 'email']);
  const form = useRecordForm({ firstName, lastName, email }, validationSchema, save);

  // Joins the form binding, the return key handling and the shared props of an input. `name` is
  // typed from the form's own values, so a misspelt field does not compile. The e-mail input puts
  // its extra props after the spread, where they win over these.
  const field = (name: keyof typeof form.values) => ({
    ...formikField(form, name),
    ...returnKeyOf(name),
    title: string(texts[name]).toUpperCase(),
    required: true,
    autoCorrect: false,
  });

  // The button calls `form.submitForm` rather than `save`, so validation comes first: an emptied
  // address shows its message and sends nothing.
  return (
    <>
      {hasFailed && <Banner />}
      <FormBody>
        <FormTextInput {...field('firstName')} />
        <FormTextInput {...field('lastName')} />
        <FormTextInput {...field('email')} kind="email" keyboardType="email-address" autoCapitalize="none" />
        <View style={styles.bottom}>
          <CTAButton text={string(texts.buttonTitle)} enableLoading handleOnPress={form.submitForm} />
          <Text style={styles.note}>
            {string(texts.privacyPolicyInfo)}
            <InlineLink onPress={() => navigator.open(...toPrivacyPolicy())}>
              {string(texts.privacyPolicyLink)}
            </InlineLink>
          </Text>
        </View>
      </FormBody>
    </>
  );
}

/**
 * The automatic top margin takes up spare height, which pushes the button and the privacy note to
 * the foot of the form.
 */
const styles = StyleSheet.create({
  bottom: { marginTop: 'auto', gap: 16 },
  note: {
    fontFamily: fontText,
    fontSize: textSize.label,
    lineHeight: 17,
    textAlign: 'center',
    color: palette.textSecondary,
  },
});
