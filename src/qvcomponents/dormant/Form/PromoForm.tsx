/*
 * Asks for one promo code by fixing the field's type and default options and leaving layout and
 * submitting to `SingleLineForm`.
 */
import { tr, trKeys } from '@/qvcomponents/translations';
import { verbatim } from './commonFields';
import type { FieldOptions } from './FormField';
import { fieldTypes } from './fieldTypes';
import { SingleLineForm, type SingleLineFormProps } from './SingleLineForm';

const FIELDS = { promoCode: fieldTypes.text };

export function PromoForm({ fieldsOptions, ...props }: Omit<SingleLineFormProps, 'fieldsTypes'>) {
  const { enterPromo, error } = trKeys.keldane.promoForm;
  // The owner's options are spread last, so passing just `error` replaces that text and keeps the
  // translated placeholder and the other defaults.
  const promoCode: FieldOptions = {
    ...verbatim,
    placeholder: tr.string(enterPromo),
    error: tr.string(error),
    auto: 'none',
    returnKeyType: 'go',
    ...fieldsOptions?.promoCode,
  };
  return <SingleLineForm {...props} fieldsTypes={FIELDS} fieldsOptions={{ ...fieldsOptions, promoCode }} />;
}
