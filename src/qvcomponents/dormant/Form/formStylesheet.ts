/*
 * Supplies the style sheet for form fields, with a normal and an error variant for the group,
 * label and text box. An owner's partial config is merged deeply over the defaults, so it need
 * name only what differs.
 */
import { toMerged } from 'es-toolkit/object/toMerged';
import type { TextStyle, ViewStyle } from 'react-native';
import { border, grays, padding, palette } from '@/qvcomponents/theme/theme';

type ByState<Style> = Record<'normal' | 'error', Style>;

export interface FormStylesheet {
  formGroup: ByState<ViewStyle>;
  controlLabel: ByState<TextStyle>;
  textbox: ByState<TextStyle>;
  errorBlock: TextStyle;
}

/**
 * Both the elements and their two states may be left out, but `errorBlock` has no states and takes
 * style properties directly.
 */
export type FieldsStyleConfig = { [Element in keyof FormStylesheet]?: Partial<FormStylesheet[Element]> };

const formGroup = { marginBottom: padding.base };
/**
 * `as const` keeps `fontWeight` as the literal '500'; widened to string it would not fit
 * `TextStyle`.
 */
const controlLabel = { fontSize: 14, fontWeight: '500', marginVertical: padding.narrow } as const;
const textbox = {
  minHeight: 38,
  paddingHorizontal: padding.base,
  paddingVertical: padding.narrow,
  borderWidth: 1,
  borderRadius: border.radius,
  fontSize: 16,
  color: palette.onBackground,
};

/**
 * Both states of `formGroup` share one object, which is fine because merging works on a clone. For
 * example, `{ textbox: { error: { borderWidth: 2 } } }` keeps the error border colour and leaves
 * the normal state at width 1.
 */
const defaultStylesheet: FormStylesheet = {
  formGroup: { normal: formGroup, error: formGroup },
  controlLabel: {
    normal: { ...controlLabel, color: palette.onBackground },
    error: { ...controlLabel, color: palette.error },
  },
  textbox: {
    normal: { ...textbox, borderColor: grays.four },
    error: { ...textbox, borderColor: palette.error },
  },
  errorBlock: { marginTop: 2, fontSize: 13, color: palette.error },
};

/** A copy of the default style sheet with `config` laid over it. */
export const makeFormStylesheet = (config: FieldsStyleConfig = {}): FormStylesheet =>
  toMerged(defaultStylesheet, config);
