/**
 * @brand tamsel
 */
import { render, screen } from '@testing-library/react-native';
import { PureComponent } from 'react';
import { Text } from 'react-native';
import { isClassComponent } from './isClassComponent';
import { isTamsel } from './isTamsel';
import { withBrandStyles } from './withBrandStyles';

/**
 * Puts the styles it is handed straight on the text, where the test can read them back.
 */
const Label = ({ brandStyles }: { brandStyles: { fontSize: number } }) => (
  <Text style={brandStyles}>label</Text>
);

it('tells the second brand', () => {
  expect(isTamsel()).toBe(true);
});

it('hands over its own styles', () => {
  // The two sets differ in size, so 14 can only come from the second brand's.
  const Styled = withBrandStyles<object, { fontSize: number }>({
    BrandComponent: Label,
    TamselStyles: { fontSize: 14 },
    VevozaDuroduStyles: { fontSize: 12 },
  });
  render(<Styled />);
  expect(screen.getByText('label')).toHaveStyle({ fontSize: 14 });
});

it('tells a class component from a function', () => {
  // An arrow function has no `prototype`, and the check must answer false for it instead of
  // throwing.
  expect([class extends PureComponent {}, () => null].map(isClassComponent)).toEqual([true, false]);
});
