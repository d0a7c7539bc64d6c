/** @os android */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Picker } from '@/platform/picker/Picker';
import { SelectPickerField } from './SelectPickerField';

/**
 * The label and the value differ, so the test can tell which of them is read out.
 */
const items = [
  { label: '10 miles', value: '10' },
  { label: '50 miles', value: '50' },
];

test('the unseen picker can be found by TalkBack, which skips views of no opacity, and tells the choice', () => {
  render(
    <SelectPickerField
      title="Radius"
      items={items}
      selectedValue="50"
      formFieldName="radius"
      setFormField={jest.fn()}
    />,
  );
  expect(screen.getByLabelText('Radius, 50 miles')).toBeOnTheScreen();
  // The opacity has to be set outright: were it left undefined, the matcher would fail as well,
  // since it compares numbers only.
  expect(StyleSheet.flatten(screen.UNSAFE_getByType(Picker).props.style)?.opacity).toBeGreaterThan(0);
});
