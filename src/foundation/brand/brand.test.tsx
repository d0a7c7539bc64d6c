/**
 * @brand tamsel
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { assetsImages, tamselImages } from '@/foundation/theme/images/assetsImages';
import { getBrandObject } from './getBrandObject';
import { withBrand } from './withBrand';

/**
 * The two components differ in their first word, so the text on screen tells which one was drawn.
 */
const Second = ({ name }: { name: string }) => <Text>second {name}</Text>;
const Main = ({ name }: { name: string }) => <Text>main {name}</Text>;

describe('as the second brand', () => {
  it('picks its own values and never the main brand’s', () => {
    // Holds only while `env.app.name` is `tamsel`; the other brand would give 2.
    expect(getBrandObject({ tamsel: 1, vevozadurodu: 2 })).toBe(1);
    // `arrayContaining` lets further keys pass and asks only for `close` and the tamsel names.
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
    // Covers both wrappers: `Paired` must leave out `Main`, and `MainOnly`, with null for this
    // brand, must draw nothing.
    expect(screen.queryByText(/main/)).toBeNull();
  });
});
