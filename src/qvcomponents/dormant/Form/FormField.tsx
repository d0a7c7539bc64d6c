/*
 * Draws one form field, either a checkbox or a text input with label and error text, according to
 * the kind of its type. It stores nothing: the entry and the error state come from the form, and
 * edits go back through `onChange`. Options come from the form's description, and `focusField`
 * lets the return key reach another field that this one knows by name alone.
 */
import { startCase } from 'es-toolkit/string/startCase';
import type { Ref } from 'react';
import { Pressable, StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';
import { AlertText } from '@/foundation/theme/AlertText';
import { CheckMark } from '@/qvcomponents/dormant/Selector/CheckMark';
import { color, padding, palette } from '@/qvcomponents/theme/theme';
import { enteredText, type FieldType, type FormValue } from './fieldTypes';
import type { FormStylesheet } from './formStylesheet';

/**
 * `Above` is 0 and thus falsy, so a default has to be applied with `??`. With `||`, an address
 * form asked for `Above` would turn to `Inline`.
 */
export enum FormLabelPosition {
  Above = 0,
  Inline = 1,
}

export interface FieldOptions
  extends Pick<
    TextInputProps,
    | 'placeholder'
    | 'keyboardType'
    | 'returnKeyType'
    | 'autoCorrect'
    | 'autoCapitalize'
    | 'secureTextEntry'
    | 'multiline'
    | 'onSubmitEditing'
    | 'onChangeText'
  > {
  label?: string;
  error?: string;
  /** The field to which the return key moves the cursor. */
  nextField?: string;
  /** Takes the place of the form's style sheet. */
  stylesheet?: FormStylesheet;
  /** A field with neither label nor placeholder is labelled with its name, unless this is "none". */
  auto?: 'labels' | 'none';
}

export type FieldsOptions = Record<string, FieldOptions>;

interface Props {
  name: string;
  type: FieldType;
  options?: FieldOptions;
  entry: FormValue[string];
  hasError: boolean;
  stylesheet: FormStylesheet;
  labelPosition: FormLabelPosition;
  inputRef: Ref<TextInput>;
  onChange: (entry: string | boolean) => void;
  focusField: (name: string) => void;
}

export function FormField({ name, type, options = {}, entry, hasError, onChange, ...props }: Props) {
  // What remains in `input` goes straight to the `TextInput`, so options meant for this component
  // have to be taken out here.
  const { label, error, nextField, stylesheet = props.stylesheet, auto, ...input } = options;
  const state = hasError ? 'error' : 'normal';
  // Without a label or placeholder, "firstName" is shown as "First Name". A placeholder or "none"
  // suppresses that, but an explicit label is shown in any case.
  const shownLabel = label ?? (auto === 'none' || input.placeholder ? undefined : startCase(name));
  // Screen readers still get a name where no label is visible, even with "none".
  const spokenLabel = label ?? input.placeholder ?? startCase(name);

  // This branch registers no input, so the form cannot focus a checkbox. An error changes its
  // styles but draws no text. A missing entry counts as unchecked, and the first press reports
  // true.
  if (type.kind === 'boolean')
    return (
      <Pressable
        role="checkbox"
        aria-label={spokenLabel}
        aria-checked={Boolean(entry)}
        onPress={() => onChange(!entry)}
        style={stylesheet.formGroup[state]}
      >
        <Text style={stylesheet.controlLabel[state]}>{shownLabel}</Text>
        <View style={styles.checkbox}>{entry ? <CheckMark style={styles.tick} /> : null}</View>
      </Pressable>
    );

  // Undefined stands for no entry and puts the type's own message first. The input gets an empty
  // string instead, which keeps it controlled.
  const text = enteredText(entry);
  // A fixed text describes a wrong entry; only the type's message can tell that there is none.
  const errorText = text === undefined ? (type.message?.(text) ?? error) : (error ?? type.message?.(text));
  const isInline = props.labelPosition === FormLabelPosition.Inline;

  // The place of the `input` spread matters: options may override the keyboard type chosen for
  // numbers, but not the ref, the value or the change handlers set after it. With a `nextField`,
  // the 'submit' behaviour keeps the input from blurring before the cursor moves on.
  return (
    <View style={stylesheet.formGroup[state]}>
      <View style={isInline && styles.inlineRow}>
        {shownLabel ? (
          <Text style={[isInline && styles.inlineLabel, stylesheet.controlLabel[state]]}>{shownLabel}</Text>
        ) : null}
        <TextInput
          keyboardType={type.kind === 'number' ? 'numeric' : undefined}
          {...input}
          ref={props.inputRef}
          aria-label={spokenLabel}
          aria-invalid={hasError}
          placeholderTextColor={color.gray}
          value={text ?? ''}
          submitBehavior={nextField ? 'submit' : undefined}
          onChangeText={(changed) => {
            // The option's listener is told first and cannot stop the change from reaching the
            // form.
            input.onChangeText?.(changed);
            onChange(changed);
          }}
          onSubmitEditing={(event) => {
            input.onSubmitEditing?.(event);
            // Runs after the option's own handler, so the cursor ends in `nextField` even if that
            // handler focused something else.
            if (nextField) props.focusField(nextField);
          }}
          style={[stylesheet.textbox[state], isInline && styles.inlineInput, input.multiline && styles.lines]}
        />
      </View>
      {hasError && errorText ? <AlertText style={stylesheet.errorBlock}>{errorText}</AlertText> : null}
    </View>
  );
}

/**
 * The fixed label width lines up the inline inputs of successive fields. The form's label style is
 * applied after it and may change it, whereas `inlineInput` comes after the form's textbox style
 * and wins.
 */
const styles = StyleSheet.create({
  inlineRow: { flexDirection: 'row', alignItems: 'center', columnGap: padding.base },
  inlineLabel: { width: 90 },
  inlineInput: { flex: 1, minWidth: 0 },
  lines: { minHeight: 100, textAlignVertical: 'top' },
  checkbox: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: palette.secondary,
  },
  tick: { width: 12, height: 7, marginTop: -3 },
});
