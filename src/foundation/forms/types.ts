import type { RefObject } from 'react';
import type { TextInput } from 'react-native';

export enum FormInputsTypes {
  picker,
  input,
  accordion,
  autocomplete,
}

export interface FormInputDescriptor<Name extends string = string> {
  fieldName: Name;
  type: FormInputsTypes;
}

export interface Focusable {
  focus(): void;
}

/** One reference for each field, in the order of the fields on the screen. */
export type InputRefs<Name extends string = string, Field = TextInput> = Record<
  Name,
  RefObject<Field | null>
>;
