/*
 * Presets a single-line form with one email field and its translated texts.
 */
import { tr, trKeys } from '@/qvcomponents/translations';
import { emailInput } from './commonFields';
import { fieldTypes } from './fieldTypes';
import { SingleLineForm, type SingleLineFormProps } from './SingleLineForm';

const FIELDS = { email: fieldTypes.email };

export function EmailForm({ fieldsOptions, ...props }: Omit<SingleLineFormProps, 'fieldsTypes'>) {
  const { placeholder, error } = trKeys.keldane.emailForm;
  const email = { ...emailInput, placeholder: tr.string(placeholder), error: tr.string(error) };
  // The spread is shallow: a caller's own `email` entry replaces these options whole, including
  // the placeholder and the error text.
  return <SingleLineForm {...props} fieldsTypes={FIELDS} fieldsOptions={{ email, ...fieldsOptions }} />;
}
