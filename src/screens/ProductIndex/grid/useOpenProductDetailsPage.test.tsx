/*
 * Presses a picture inside a route and an overlay context and checks what the overlay is told to
 * open. The cases differ in how the product was found and in which fields the press event carries
 * its position.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable } from 'react-native';
import { AnimatedScreenContext } from '@/features/tiles/AnimatedScreenContext';
import { ActivatedRouteProvider } from '@/framework/navigator/ActivatedRouteProvider';
import { aProduct } from '@/testing/records';
import { useOpenProductDetailsPage } from './useOpenProductDetailsPage';

/**
 * The colour passed is empty, so the expected Navy has to come from the product's preselected
 * colour.
 */
function Picture() {
  const open = useOpenProductDetailsPage();
  const image = { uri: 'https://images.example/p1?$qmapp$', groupType: 'lifestyle' };
  return <Pressable role="button" onPress={open(aProduct({ preselectedColor: 'Navy' }), image, '')} />;
}

// The press lies 5 and 100 inside the picture, given once as location and once as offset fields;
// both must lead to the same corner.
test.each([
  ['browse', {}, { locationX: 5, locationY: 100 }],
  ['search', { fromSearch: true }, { offsetX: 5, offsetY: 100 }],
])("opens the overlay from the picture's corner, found by %s", (productFindingMethod, data, place) => {
  const openProduct = jest.fn();
  render(
    <ActivatedRouteProvider route={{ id: 'listing', params: {}, query: {}, matchedPath: '/pindex', data }}>
      <AnimatedScreenContext value={{ openProduct }}>
        <Picture />
      </AnimatedScreenContext>
    </ActivatedRouteProvider>,
  );
  fireEvent.press(screen.getByRole('button'), { nativeEvent: { pageX: 200, pageY: 400, ...place } });

  // The corner is the page position less the position inside the picture: 200 - 5 = 195 and 400 -
  // 100 = 300. The image address must also have its preset replaced.
  expect(openProduct.mock.lastCall[0]).toMatchObject({
    productId: 'P1',
    image: { uri: 'https://images.example/p1?$qm_df_pdp_4_5_mob$' },
    imagePosition: { x: 195, y: 300 },
    preselectedProductData: { colorValue: 'Navy', imageSceneGroupType: 'lifestyle', productFindingMethod },
  });
});
