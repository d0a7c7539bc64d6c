import { boolean, string } from 'yup';
import { FormInputsTypes } from '@/foundation/forms/types';
import { defineSchema } from '@/foundation/validation/fieldRules';
import { regexSchemaPresets } from '@/foundation/validation/regexSchemaPresets';

interface JoinFormValues {
  email: string;
  password: string;
  firstName: string;
  lastName: string;
  subscribe: boolean;
  useBiometrics: boolean;
}

/** The text fields, in the order in which the keyboard's next key walks them. */
export const formKeys = {
  email: { fieldName: 'email', type: FormInputsTypes.input },
  password: { fieldName: 'password', type: FormInputsTypes.input },
  firstName: { fieldName: 'firstName', type: FormInputsTypes.input },
} as const;

function generateFormSchema() {
  const presets = regexSchemaPresets();
  return defineSchema({
    email: presets.email,
    // Whatever passes this preset meets every rule of the checklist too.
    password: presets.createAccountPassword,
    firstName: presets.firstName.optional(),
    lastName: string(),
    subscribe: boolean(),
    useBiometrics: boolean(),
  });
}

const initialValues: JoinFormValues = {
  email: '',
  password: '',
  firstName: '',
  lastName: '',
  subscribe: true,
  useBiometrics: false,
};

export const joinFormConfig = { initialValues, validationSchema: generateFormSchema() };
