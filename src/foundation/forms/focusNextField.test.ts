import { renderHook } from '@testing-library/react-native';
import { focusNextField } from './focusNextField';
import { getInputRefs } from './getInputRefs';
import { type Focusable, FormInputsTypes } from './types';

const names = ['firstName', 'lastName', 'email', 'phone', 'hidden'];
const fields = Object.fromEntries(
  names.map((fieldName) => [fieldName.toUpperCase(), { fieldName, type: FormInputsTypes.input }]),
);

// An unknown name has index -1, so the search starts at the first field. After "phone" comes
// "hidden", whose reference is empty, and nothing is focused.
test.each([
  ['lastName', [], ['email']],
  ['lastName', ['email'], ['phone']],
  ['unknown', [], ['firstName']],
  ['phone', [], []],
  ['hidden', [], []],
])('submitting %s while skipping %j focuses %j', (current, skip, expected) => {
  const focused: string[] = [];
  const { result, rerender } = renderHook(() => getInputRefs<string, Focusable>(fields));
  for (const [name, ref] of Object.entries(result.current)) {
    if (name !== 'hidden') ref.current = { focus: () => focused.push(name) };
  }
  // The references must outlive a render; new ones would be empty and nothing could take the
  // focus.
  rerender(undefined);

  focusNextField(result.current, current, skip);

  expect(focused).toEqual(expected);
});
