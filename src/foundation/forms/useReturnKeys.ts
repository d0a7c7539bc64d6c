import { createRef, type RefObject, useState } from 'react';
import type { TextInput } from 'react-native';
import { focusNextField } from './focusNextField';

/** Gives what each of a form's text fields needs, so that its return key leads to the next one, and the last one's ends the typing. */
export function useReturnKeys<Name extends string>(names: readonly Name[]) {
  const [refs] = useState(
    () =>
      Object.fromEntries(names.map((name) => [name, createRef<TextInput>()])) as Record<
        Name,
        RefObject<TextInput | null>
      >,
  );

  return (name: Name) => ({
    ref: refs[name],
    ...(name === names.at(-1)
      ? { returnKeyType: 'done' as const }
      : { submitBehavior: 'submit' as const, onSubmitEditing: () => focusNextField(refs, name) }),
  });
}
