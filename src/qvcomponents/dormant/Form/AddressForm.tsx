/*
 * Builds an address form from a built-in set of fields that the caller can extend, restyle or cut
 * down. Types and options are kept apart and joined by field name: the types decide which fields
 * exist and in what order, the options how they look and where the return key leads. Both are
 * merged with the caller's props on each rendering and handed to `Form`, while `useFormSubmit`
 * ties the button to it.
 */
import { toMerged } from 'es-toolkit/object/toMerged';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { PlainButton } from '@/qvcomponents/dormant/PlainButton';
import { tr, trKeys } from '@/qvcomponents/translations';
import { emailInput, verbatim } from './commonFields';
import { Form, type FormProps } from './Form';
import { type FieldOptions, type FieldsOptions, FormLabelPosition } from './FormField';
import { type FieldsTypes, type FieldType, fieldTypes } from './fieldTypes';
import { type FormStylesheet, makeFormStylesheet } from './formStylesheet';
import { type SubmitProps, useFormSubmit } from './useFormSubmit';

const texts = trKeys.keldane.addressForm;

/**
 * `Form` draws the fields in the order of these keys. The same keys name the entries of `value`
 * and of `fieldsOptions`.
 */
const FIELDS: FieldsTypes = {
  firstName: fieldTypes.text,
  lastName: fieldTypes.text,
  address1: fieldTypes.text,
  address2: fieldTypes.optionalText,
  isPoBox: fieldTypes.boolean,
  city: fieldTypes.text,
  postalCode: fieldTypes.numericText,
  stateCode: fieldTypes.text,
  phone: fieldTypes.numericText,
  email: fieldTypes.email,
};

const textbox = { borderRadius: 0, fontSize: 14 };
/**
 * Given for both states, because a field picks its textbox style by whether it has an error.
 */
const SQUARE_FIELDS = { textbox: { normal: textbox, error: textbox } };

/**
 * `FormField` draws the label before the box, so the reversed row puts the box on the left. `flex:
 * 1` gives the label the remaining width.
 */
const PO_BOX_STYLESHEET = makeFormStylesheet({
  formGroup: { normal: { flexDirection: 'row-reverse', alignItems: 'center' } },
  controlLabel: { normal: { flex: 1, marginLeft: 10, fontSize: 14 } },
});

/**
 * These are names of translations, not of fields: `postalCode` uses "postal" and `stateCode` uses
 * "state".
 */
type RequiredField = 'firstName' | 'lastName' | 'address1' | 'city' | 'postal' | 'state' | 'phone' | 'email';

/**
 * Derives two texts from one name: "city" reads `texts.city` as placeholder and `texts.cityError`
 * as error.
 */
const required = (name: RequiredField, nextField?: string): FieldOptions => ({
  placeholder: tr.string(texts[name]),
  error: tr.string(texts[`${name}Error`]),
  returnKeyType: 'next',
  nextField,
});

/**
 * The return key leads from `firstName` through `address2`, then to `city` and on to `email`. It
 * passes over `isPoBox`, since a checkbox has no text input to focus. In `phone` and `email` the
 * later spread wins wherever both set the same option.
 */
const defaultOptions = (checkboxStylesheet = PO_BOX_STYLESHEET): FieldsOptions => ({
  firstName: { ...required('firstName', 'lastName'), autoCorrect: false },
  lastName: { ...required('lastName', 'address1'), autoCorrect: false },
  address1: required('address1', 'address2'),
  address2: { placeholder: tr.string(texts.address2), returnKeyType: 'next', nextField: 'city' },
  isPoBox: { label: tr.string(texts.poBox), stylesheet: checkboxStylesheet },
  city: required('city', 'postalCode'),
  postalCode: { ...required('postal', 'stateCode'), keyboardType: 'number-pad', autoCorrect: false },
  stateCode: { ...required('state', 'phone'), returnKeyType: undefined },
  phone: { ...verbatim, ...required('phone', 'email'), keyboardType: 'number-pad' },
  email: { ...emailInput, ...required('email') },
});

interface AddressFormProps extends SubmitProps, Omit<FormProps, 'ref' | 'fieldsTypes'> {
  /** Laid over the built-in fields. A false entry removes its field. */
  fieldsTypes?: Record<string, FieldType | false | null | undefined>;
  /**
   * Takes the place of the PO box style sheet as a whole, and so must be a complete style sheet,
   * unlike the partial `fieldsStyleConfig`.
   */
  checkboxStyleConfig?: FormStylesheet;
  submitText?: string;
  submitButtonStyle?: StyleProp<ViewStyle>;
  submitTextStyle?: StyleProp<TextStyle>;
}

export function AddressForm(props: AddressFormProps) {
  const { form, submit } = useFormSubmit(props.onSubmit);
  // A built-in name keeps its position even with a new type, and a new name goes to the end. With
  // { isPoBox: false, company: fieldTypes.text } the checkbox goes and `company` follows `email`.
  // The options are merged deeply, so a caller that removes `address2` can pass { address1: {
  // nextField: 'city' } } to rejoin the chain and keep the other texts.
  const fields = Object.entries({ ...FIELDS, ...props.fieldsTypes }).flatMap(([name, type]) =>
    type ? [[name, type] as const] : [],
  );

  return (
    <View style={props.style}>
      <Form
        ref={form}
        value={props.value}
        fieldsTypes={Object.fromEntries(fields)}
        fieldsOptions={toMerged(defaultOptions(props.checkboxStyleConfig), props.fieldsOptions ?? {})}
        fieldsStyleConfig={{ ...SQUARE_FIELDS, ...props.fieldsStyleConfig }}
        labelPosition={props.labelPosition ?? FormLabelPosition.Inline}
      />
      <PlainButton
        title={props.submitText ?? tr.string(texts.submit)}
        onPress={submit}
        style={[styles.submit, props.submitButtonStyle]}
        titleStyle={props.submitTextStyle}
      />
    </View>
  );
}

const styles = StyleSheet.create({ submit: { height: 44, backgroundColor: '#EEE' } });
