/*
 * Draws a form's text field with its label, icon, buttons, counter, keyboard toolbar and error
 * line. A change goes from the native input to `handleChange`, where `useTyping` reads the text
 * into a value for the form, and the form passes its new value back as a prop. The input displays
 * `shown`, which can differ from that value while somebody types. Focus and typed text come from
 * `useTyping`; the label's state is kept here.
 */
import { useId, useState } from 'react';
import { StyleSheet, Text, TextInput, type TextStyle, View } from 'react-native';
import type { FieldKind } from '@/foundation/forms/fieldKinds';
import { useRevealOnRefusal } from '@/foundation/forms/reveal';
import { palette } from '@/foundation/theme/palette';
import { textInputStyles } from '@/foundation/theme/styles/textInputStyles';
import { keepCursor } from '@/platform/text/keepCursor';
import { FieldIcon, InnerButton } from './FieldButtons';
import { FloatingLabel } from './FloatingLabel';
import { getNativeProps } from './getNativeProps';
import { createInputAccessoryNativeID, TextInputAccessoryView } from './TextInputAccessoryView';
import { TextInputError } from './TextInputError';
import type { FormTextInputProps } from './types';
import { useFieldGrowth } from './useFieldGrowth';
import { useTyping } from './useTyping';

/**
 * An explicit `kind` wins over the name, and the name over `secureTextEntry`: a secure field named
 * `zipCode` is still a zip field.
 */
function kindOf({ kind, formFieldName, secureTextEntry }: FormTextInputProps): FieldKind {
  if (kind) return kind;
  if (formFieldName === 'postalCode' || formFieldName === 'zipCode') return 'zip';
  return secureTextEntry ? 'password' : 'text';
}

/** The text field of every form. The form owns the value, the error and the touched flag. */
export function FormTextInput({ ref, ...props }: FormTextInputProps) {
  const { value, formFieldName, errorsMessage, maxLength, placeholder } = props;
  const { isFocused, shown, nativeLimit, ...typing } = useTyping(kindOf(props), props);
  const id = useId();
  const growth = useFieldGrowth();
  // Flattened only to learn the final height and top padding, which the input then enlarges. Both
  // have to be numbers for the sums: a height of 50 with a `growth.line` of 4 becomes 58.
  const box = StyleSheet.flatten<TextStyle>([
    textInputStyles.textInput,
    props.multiline && styles.multiline,
    props.textInputStyles,
  ]);

  // The label rises with the focus, and from then on follows each change of the text.
  const [label, setLabel] = useState({ shown, isRaised: !!shown });
  // Setting state while rendering makes React render again before anything is drawn, so the label
  // never lags behind the text. The stored `shown` ends the loop. Emptying a focused field lowers
  // the label too, as only the text counts here.
  if (label.shown !== shown) setLabel({ shown, isRaised: !!shown });

  // `errorsStatus` marks the field as wrong without needing a message. Either kind of error waits
  // for `touched`, unless `disabledValidateOnTouch` is set.
  const hasError = Boolean(
    (errorsMessage || props.errorsStatus) && (props.disabledValidateOnTouch || props.touched),
  );
  const container = useRevealOnRefusal(hasError, props.endedSubmits);
  const showsErrorLine = hasError && !props.hideErrorsMessage;
  const errorId = `${id}error`;
  // Two mounted forms may each have a field of this name, and iOS gives a toolbar to one field only.
  const accessoryId = props.disableAccessoryView
    ? undefined
    : createInputAccessoryNativeID(`${formFieldName ?? ''}${id}`);

  // The clear button comes through here as well, with an empty text. The owner's error is cleared
  // even if `overwriteHandleChange` then stops the rest.
  const handleChange = (changed: string) => {
    props.clearErrorMessage?.();
    if (props.overwriteHandleChange) return;
    const read = typing.read(changed);
    // `setWholeText` is used only for a text that was read as whole; otherwise, or if the owner
    // gave none, `setFormField` takes the value.
    const setText = (read.isWhole && props.setWholeText) || props.setFormField;
    setText?.(formFieldName ?? '', read.value);
  };

  // Stores the current `shown` with the raised state, or the check during rendering would lower
  // the label of an empty field again.
  const handleFocus = () => {
    typing.followFocus(true);
    setLabel({ shown, isRaised: true });
    props.onFocus?.();
  };

  // The return key runs this too, and a blur may follow it, so `props.onBlur` has to bear being
  // called twice. The label goes by the form's `value`, because `shown` may still be the typed
  // text: spaces that were trimmed to nothing lower it.
  const handleBlur = () => {
    typing.followFocus(false);
    setLabel({ shown, isRaised: !!value });
    props.onBlur?.();
  };

  // The hint carries the message even when `hideErrorsMessage` removes the line.
  // `aria-describedby` is set only while there is a line with that id.
  const validity = {
    'aria-required': props.required,
    'aria-invalid': hasError,
    'aria-describedby': showsErrorLine ? errorId : undefined,
    accessibilityHint: hasError ? errorsMessage : undefined,
  };

  // The order of the input's props counts. `getNativeProps` comes after defaults such as
  // `returnKeyType` and may replace them, but `value`, `maxLength` and the handlers come later and
  // win. In the style, the enlarged height likewise follows the owner's styles. The inner button
  // is disabled by any `errorsMessage`, touched or not, except in the field named `password`.
  return (
    <View ref={container} collapsable={false} style={[textInputStyles.container, props.containerStyles]}>
      {props.showCounter && maxLength !== undefined && (
        <Text style={[textInputStyles.counter, styles.counter]}>{`${value?.length ?? 0}/${maxLength}`}</Text>
      )}
      <View style={[textInputStyles.textInputContainer, props.textInputContainerStyles]}>
        <TextInput
          ref={ref}
          aria-label={props.accessibilityLabel ?? props.title}
          keyboardType="default"
          returnKeyType="next"
          selectionColor={palette.preferredText}
          inputAccessoryViewID={accessoryId}
          onSubmitEditing={handleBlur}
          style={[
            textInputStyles.textInput,
            props.multiline && styles.multiline,
            (!!props.iconUrl || props.showHelpIcon || props.isClearable) && styles.besideIcon,
            props.innerButton && styles.besideButton,
            isFocused && textInputStyles.activeInput,
            props.activeInputStyles,
            props.textInputStyles,
            {
              height: Number(box.height) + 2 * growth.line,
              paddingTop: Number(box.paddingTop) + growth.line,
            },
            hasError && [textInputStyles.textInputError, props.textInputErrorStyles],
          ]}
          {...validity}
          {...getNativeProps(props)}
          value={shown}
          maxLength={nativeLimit}
          onChangeText={(text) => {
            keepCursor(text);
            handleChange(text);
          }}
          onFocus={handleFocus}
          onBlur={handleBlur}
        />
        <FloatingLabel {...props} isRaised={label.isRaised} hasError={hasError} />
        {shown === '' && !!placeholder && (
          <Text
            style={[
              textInputStyles.placeholder,
              styles.hint,
              { marginTop: growth.line / 2 },
              props.placeholderStyles,
            ]}
          >
            {placeholder}
          </Text>
        )}
        <FieldIcon {...props} isFocused={isFocused} onClear={() => handleChange('')} />
        {props.innerButton && (
          <InnerButton
            {...props}
            disabled={!!errorsMessage && formFieldName !== 'password'}
            text={value ?? props.defaultValue ?? ''}
          />
        )}
      </View>
      {accessoryId && (
        <TextInputAccessoryView nativeId={accessoryId} onPressButton={props.onPressButtonAccessoryView} />
      )}
      {showsErrorLine && (
        <TextInputError {...props} id={errorId} errorContainerStyle={props.errorContainer} />
      )}
    </View>
  );
}

/**
 * The 50 matches the least width of the area in which `FieldIcon` draws. With both an icon and an
 * inner button, `besideButton` comes later in the style list, so its 70 applies.
 */
const styles = StyleSheet.create({
  counter: { alignSelf: 'flex-end' },
  hint: { pointerEvents: 'none' },
  multiline: { textAlignVertical: 'top', paddingTop: 24, paddingBottom: 9 },
  besideIcon: { paddingRight: 50 },
  besideButton: { paddingRight: 70 },
});
