import type { Ref } from 'react';
import type {
  ImageSourcePropType,
  ImageStyle,
  StyleProp,
  TextInput,
  TextInputProps,
  TextStyle,
  ViewStyle,
} from 'react-native';
import type { FieldKind } from '@/foundation/forms/fieldKinds';
import type { LabelOptions } from './FloatingLabel';
import type { ErrorLineOptions } from './TextInputError';

/** The form's set-field operation. */
export type SetFormField = (fieldName: string, value: string) => unknown;

export interface FieldIconOptions {
  /** Shows a clear button, in place of the icon, while the field has the focus. */
  isClearable?: boolean;
  clearAccessibilityLabel?: string;
  /** Clearing is for typing again, so the keyboard stays up. */
  clearKeepsKeyboard?: boolean;
  /** Needs `iconPress`, and gives way to `iconUrl`. */
  showHelpIcon?: boolean;
  iconUrl?: ImageSourcePropType;
  iconPress?: () => unknown;
  iconPressDisable?: boolean;
  iconAccessibilityLabel?: string;
  imageStyles?: StyleProp<ImageStyle>;
  imageWrapperStyle?: StyleProp<ViewStyle>;
}

export interface InnerButtonOptions {
  innerButton?: boolean;
  innerButtonText?: string;
  innerButtonPress?: (text: string) => unknown;
  /** Runs after `innerButtonPress`. */
  submitForm?: () => Promise<unknown>;
  innerButtonWrapperStyle?: StyleProp<ViewStyle>;
  innerButtonTextStyle?: StyleProp<TextStyle>;
}

export interface FieldOptions extends LabelOptions, ErrorLineOptions, FieldIconOptions, InnerButtonOptions {
  /** By default a ZIP code for a field of such a name, a password for one that is hidden, and else any text. */
  kind?: FieldKind;
  formFieldName?: string;
  setFormField?: SetFormField;
  /** Gets in its place what has been pasted or filled in, unless that may as well have been typed. */
  setWholeText?: SetFormField;
  /** A hint, drawn while `value` is the empty text. */
  placeholder?: string;
  touched?: boolean;
  /** Each time this grows, a field with an error is scrolled into view. */
  endedSubmits?: number;
  /** The error look without a message. */
  errorsStatus?: boolean;
  /** Shows an error without waiting for `touched`. */
  disabledValidateOnTouch?: boolean;
  hideErrorsMessage?: boolean;
  /** Called first on every change. */
  clearErrorMessage?: () => void;
  /** Leaves a change to the owner's `onChange`: the form is not told. */
  overwriteHandleChange?: boolean;
  trimValueOnEventChangText?: boolean;
  /** Typing stops there. What is filled in and longer is left to the form's rules. */
  maxLength?: number;
  /** Called with each key once as much as `maxLength` has been typed and the form has it. `surplus` is what was typed beyond. */
  onFilled?: (surplus: string) => void;
  /** Needs `maxLength`. */
  showCounter?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
  disableAccessoryView?: boolean;
  onPressButtonAccessoryView?: () => void;
  containerStyles?: StyleProp<ViewStyle>;
  textInputContainerStyles?: StyleProp<ViewStyle>;
  textInputStyles?: StyleProp<TextStyle>;
  activeInputStyles?: StyleProp<TextStyle>;
  textInputErrorStyles?: StyleProp<TextStyle>;
  placeholderStyles?: StyleProp<TextStyle>;
  errorContainer?: StyleProp<ViewStyle>;
}

export interface FormTextInputProps
  extends FieldOptions,
    Omit<TextInputProps, keyof FieldOptions | 'onChangeText'> {
  ref?: Ref<TextInput>;
}
