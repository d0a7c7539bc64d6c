/**
 * @brand tamsel
 */
import { render, screen } from '@testing-library/react-native';
import { PureComponent } from 'react';
import { Text } from 'react-native';
import { isClassComponent } from '@/foundation/dormant/isClassComponent';
import { isTamsel } from '@/foundation/dormant/isTamsel';
import { withBrandStyles } from '@/foundation/dormant/withBrandStyles';
import { assetsImages, tamselImages } from '@/foundation/theme/images/assetsImages';
import { getBrandObject } from './getBrandObject';
import { withBrand } from './withBrand';

const Second = ({ name }: { name: string }) => <Text>second {name}</Text>;
const Main = ({ name }: { name: string }) => <Text>main {name}</Text>;
const Label = ({ brandStyles }: { brandStyles: { fontSize: number } }) => (
  <Text style={brandStyles}>label</Text>
);

describe('as the second brand', () => {
  it('picks its own values and never the main brand’s', () => {
    expect(isTamsel()).toBe(true);
    expect(getBrandObject({ tamsel: 1, vevozadurodu: 2 })).toBe(1);
    expect(Object.keys(assetsImages)).toEqual(
      expect.arrayContaining(['close', ...Object.keys(tamselImages)]),
    );
  });

  it('draws its own component, or nothing where it has none', () => {
    const Paired = withBrand(Second, Main);
    const MainOnly = withBrand(null, Main);
    render(
      <>
        <Paired name="paired" />
        <MainOnly name="only" />
      </>,
    );
    expect(screen.getByText('second paired')).toBeTruthy();
    expect(screen.queryByText(/main/)).toBeNull();
  });

  it('hands over its own styles', () => {
    const Styled = withBrandStyles<object, { fontSize: number }>({
      BrandComponent: Label,
      TamselStyles: { fontSize: 14 },
      VevozaDuroduStyles: { fontSize: 12 },
    });
    render(<Styled />);
    expect(screen.getByText('label')).toHaveStyle({ fontSize: 14 });
  });
});

it('tells a class component from a function', () => {
  expect([class extends PureComponent {}, () => null].map(isClassComponent)).toEqual([true, false]);
});
