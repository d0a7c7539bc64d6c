/*
 * Draws the fields of the profile form and leads the focus from one to the next. Values and
 * handlers come from the form that is passed in; small builders add the ref, title and keyboard
 * behaviour that fields have in common. A stored flag tells whether the member signs in through a
 * provider, which makes the e-mail field read-only and changes where the focus goes after the last
 * name.
 */
import { useQuery } from '@tanstack/react-query';
import { mapValues } from 'es-toolkit/object/mapValues';
import { StyleSheet, View } from 'react-native';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { formikField } from '@/components/FormTextInput/formikField';
import { SelectPickerField } from '@/components/SelectPickerField/SelectPickerField';
import { focusNextField } from '@/foundation/forms/focusNextField';
import { getInputRefs } from '@/foundation/forms/getInputRefs';
import { FormInputsTypes } from '@/foundation/forms/types';
import { keys, string } from '@/foundation/i18n/i18n';
import type { TranslationKey } from '@/foundation/i18n/types';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue } from '@/foundation/storage/storageValues';
import { keyboard } from '@/platform/keyboard/keyboard';
import { useTextGrowth } from '@/platform/text/useTextGrowth';
import { Days, Genders, Months } from './profileOptions';
import type { ProfileForm, ProfileFormField } from './useProfileForm';

const { input, picker } = FormInputsTypes;
/**
 * Gives each field its name and kind, from which the refs are made. The `satisfies` clause makes a
 * field that is missing here a compile error. Keep the order the same as that of the fields drawn
 * below.
 */
const FIELDS = mapValues(
  {
    first_name: input,
    last_name: input,
    email: input,
    c_month: picker,
    c_day: picker,
    gender: picker,
    phone: input,
  } satisfies Record<ProfileFormField, FormInputsTypes>,
  (type, fieldName) => ({ fieldName, type }),
);

const titles = keys.inputTitles;
const labels = keys.accessibilityLabels;

/** The longer one of the birthday. */
const MONTH_TITLE_WIDTH = 110;

/** The e-mail address of a member who signs in with Google or Apple is the provider's to change. */
const useIsSocialLogin = () =>
  useQuery({
    queryKey: ['isSocialLogin'],
    // The result is a boolean even when nothing is stored, as a query function must not resolve to
    // undefined. Until it resolves, the member counts as signing in without a provider.
    queryFn: async () => Boolean(await getStorageValue(AsyncStorageKeys.SocialLoginUser)),
  }).data ?? false;

export function ProfileEditForm({ form }: { form: ProfileForm }) {
  const inputs = getInputRefs(FIELDS);
  const isSocialLogin = useIsSocialLogin();

  // The e-mail field comes after the last name. When it is read-only there is nothing to type in
  // it, so the keyboard closes instead.
  const moveOn = (name: ProfileFormField) =>
    isSocialLogin && name === 'last_name' ? keyboard.dismiss() : focusNextField(inputs, name);

  const field = (name: ProfileFormField, title: TranslationKey) => ({
    ...formikField(form, name),
    ref: inputs[name],
    title: string(title),
    required: true,
  });

  // The name fields also set `submitBehavior` to "submit", which keeps the field from blurring on
  // the return key, so the keyboard need not close before the focus moves on.
  const textField = (name: ProfileFormField, title: TranslationKey) => ({
    ...field(name, title),
    autoCorrect: false,
    onSubmitEditing: () => moveOn(name),
  });

  // `selectedValue` has to equal the `value` of an item, which is a string: "3" selects March.
  const pickerField = (name: ProfileFormField, title: TranslationKey) => ({
    ...field(name, title),
    selectedValue: form.values[name],
  });

  // Under each other where a title would not fit.
  const half = [styles.half, { minWidth: 150 + useTextGrowth(MONTH_TITLE_WIDTH) }];

  // Month and day share a row as long as both minimum widths and the gap fit. With no text growth
  // that takes 150 + 150 + 12 = 312 points; with 30 points of growth it takes 180 + 180 + 12 =
  // 372, and on a narrower row the day wraps below the month.
  return (
    <View>
      <FormTextInput {...textField('first_name', titles.firstName)} submitBehavior="submit" />
      <FormTextInput {...textField('last_name', titles.lastName)} submitBehavior="submit" />
      <FormTextInput
        {...textField('email', titles.email)}
        kind="email"
        keyboardType="email-address"
        autoCapitalize="none"
        readOnly={isSocialLogin}
      />
      <View style={styles.row}>
        <SelectPickerField
          {...pickerField('c_month', titles.month)}
          items={Months}
          accessibilityLabel={string(labels.monthPicker)}
          containerStyles={half}
        />
        <SelectPickerField
          {...pickerField('c_day', titles.day)}
          items={Days}
          accessibilityLabel={string(labels.dayPicker)}
          containerStyles={half}
        />
      </View>
      <SelectPickerField
        {...pickerField('gender', titles.gender)}
        items={Genders}
        accessibilityLabel={string(labels.genderPicker)}
        onFocusNextField={() => moveOn('gender')}
      />
      <FormTextInput
        {...textField('phone', titles.mobile)}
        kind="phone"
        keyboardType="number-pad"
        maxLength={15}
      />
    </View>
  );
}

/**
 * `flex: 1` lets the two halves share the row equally, and lets one that has wrapped fill its
 * line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12 },
  half: { flex: 1, width: 'auto' },
});
