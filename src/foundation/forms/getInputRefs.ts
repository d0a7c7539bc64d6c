import { createRef, useState } from 'react';
import type { TextInput } from 'react-native';
import type { Focusable, FormInputDescriptor, InputRefs } from './types';

function useInputRefs<Name extends string, Field extends Focusable = TextInput>(
  fields: Record<string, FormInputDescriptor<Name>>,
): InputRefs<Name, Field> {
  const [refs] = useState(() =>
    Object.fromEntries(Object.values(fields).map(({ fieldName }) => [fieldName, createRef<Field>()])),
  );
  return refs as InputRefs<Name, Field>;
}

/** A hook: call it on every render of the form, with the same field table. */
export const getInputRefs = useInputRefs;
