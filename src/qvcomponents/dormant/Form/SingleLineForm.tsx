/*
 * Draws a form with its submit button beside the fields, or below them when the labels stand
 * above. A press goes through `useFormSubmit`, which reads the form and passes a value on to
 * `onSubmit`. The field setup is frozen at mount, while value, texts and button styles follow the
 * props.
 */
import { memo, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { PlainButton } from '@/qvcomponents/dormant/PlainButton';
import { Form, type FormProps } from './Form';
import { FormLabelPosition } from './FormField';
import { type SubmitProps, useFormSubmit } from './useFormSubmit';

/** The fields' types, options, styles and label position are read once. */
export interface SingleLineFormProps extends SubmitProps, Omit<FormProps, 'ref'> {
  submitText?: string;
  submitButtonStyle?: StyleProp<ViewStyle>;
  submitTextStyle?: StyleProp<TextStyle>;
}

export const SingleLineForm = memo(function SingleLineForm(props: SingleLineFormProps) {
  const { form, submit } = useFormSubmit(props.onSubmit);
  // State without a setter keeps the first props for the life of the component. `value` is left
  // out on purpose of this set and goes to the form on each render.
  const [fields] = useState({
    fieldsTypes: props.fieldsTypes,
    fieldsOptions: props.fieldsOptions,
    fieldsStyleConfig: props.fieldsStyleConfig,
    labelPosition: props.labelPosition ?? FormLabelPosition.Inline,
  });
  const isStacked = fields.labelPosition === FormLabelPosition.Above;

  // Built once here and placed in one of two spots below. The owner's style comes last in the
  // array and so wins over the default size and colour.
  const submitControl = (
    <PlainButton
      title={props.submitText ?? 'Submit'}
      onPress={submit}
      style={[styles.submit, isStacked && styles.submitBelow, props.submitButtonStyle]}
      titleStyle={props.submitTextStyle}
    />
  );

  // `props.style` applies to the row only, so a stacked button lies outside it.
  return (
    <View>
      <View style={[styles.row, props.style]}>
        <Form ref={form} {...fields} value={props.value} style={styles.form} />
        {!isStacked && submitControl}
      </View>
      {isStacked && submitControl}
    </View>
  );
});

/**
 * The form takes the width that the 100-wide button leaves; the negative top margin pulls a
 * stacked button up towards the fields.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline' },
  form: { flex: 1 },
  submit: { width: 100, height: 38, backgroundColor: '#EEE' },
  submitBelow: { marginLeft: 10, marginTop: -12 },
});
