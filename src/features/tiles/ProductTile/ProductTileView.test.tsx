/*
 * Tests what a tile shows as prices and how its picture strip behaves, through the rendered
 * output. The price cases flatten the drawn tree into one marked string, so wording and styling
 * are checked together. The strip cases run on fake timers, since pictures and page changes settle
 * only after time has passed; the helpers move that clock, so read pictures through them after a
 * change.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, type TextStyle } from 'react-native';
import type { ReactTestRendererNode } from 'react-test-renderer';
import { ProductItemPrices } from '@/features/tiles/ProductItemPrices/ProductItemPrices';
import { palette } from '@/foundation/theme/palette';
import { Image } from '@/platform/image/Image';
import { aProduct, usd } from '@/testing/records';
import { adobeHits } from '@/testing/vendors';
import { ProductTileView } from './ProductTileView';

describe('prices', () => {
  /** The drawn text, with struck runs between tildes and reduced ones between stars. */
  function marked(node: ReactTestRendererNode | ReactTestRendererNode[] | null): string {
    // An empty tree becomes an empty string, and sibling roots are joined with a bar. A sale thus
    // reads ~$80.00~ *$40.00*, while a price on two separate roots reads $80.00 | *Select colors
    // $40.00*.
    if (node === null || typeof node === 'string') return node ?? '';
    if (Array.isArray(node)) return node.map(marked).join(' | ');
    const style = StyleSheet.flatten<TextStyle>(node.props.style ?? {});
    const mark = (style.textDecorationLine ? '~' : '') + (style.color === palette.textTertiary ? '*' : '');
    return mark + (node.children ?? []).map(marked).join('') + mark;
  }

  // Shared by each row below. A row's own props are spread after these, so maxPrice: usd(40) turns
  // the range into 40 to 40, which is drawn as a single $40.00.
  const amounts = { price: usd(40), maxPrice: usd(60), originalPrice: usd(80), originalPriceMax: usd(90) };

  test.each([
    [{ priceType: 'basic' }, '$40.00'],
    [{ priceType: 'sale' }, '~$80.00~ *$40.00*'],
    [{ priceType: 'sale-full' }, '$80.00 | *Select colors $40.00*'],
    [{ priceType: 'sale-partial' }, '$80.00 | *Select colors $40.00*'],
    [{ priceType: 'range' }, '$40.00 - $60.00'],
    [{ priceType: 'range', maxPrice: usd(40) }, '$40.00'],
    [{ priceType: 'sale-range-partial' }, '$80.00 - $90.00 | *Select items from $40.00*'],
    [{ priceType: 'sale-range-full' }, '~$80.00 - $90.00~ | *Select items from $40.00*'],
    [{ priceType: 'sale-range-full', originalPriceMax: undefined }, '~$80.00~ | *Select items from $40.00*'],
    [{ priceType: 'sale', isGiftCardProduct: true }, '$50.00 - $1,000.00'],
    [
      {
        isVirtualGiftCard: true,
        productGiftCardsContent: { virtual: { amounts: [200, 25] }, traditional: {} },
      },
      '$25.00 - $200.00',
    ],
    [{ isGiftCardProduct: true, customPrice: '75' }, '$75.00'],
    [{ customPrice: 'undefined' }, '$40.00'],
  ])('%j', (props, text) => {
    render(<ProductItemPrices {...amounts} {...props} />);
    expect(marked(screen.toJSON())).toBe(text);
  });

  // Strike-through is only visual, so the label has to say which amount is the old one.
  test.each([
    ['sale', 'was $80.00, now $40.00'],
    ['sale-range-full', 'was $80.00 - $90.00'],
  ])('a screen reader tells what is struck through: %s', (priceType, label) => {
    render(<ProductItemPrices {...amounts} priceType={priceType} />);
    expect(screen.getByLabelText(label)).toBeOnTheScreen();
  });
});

describe('image strip', () => {
  const WIDTH = 100;
  const onImagePress = jest.fn();
  const tile = (uris: string[], id = 'P1') => (
    <ProductTileView
      item={aProduct({ id })}
      gridItemDimensions={{ width: WIDTH, height: 125 }}
      productCarouselImages={uris.map((uri) => ({ uri }))}
      onImagePress={onImagePress}
      onTitlePress={jest.fn()}
    />
  );
  // Looks the page up by role and name and throws unless exactly one matches, so it also checks
  // that a single page is offered as the button.
  const currentPage = () => screen.getByRole('button', { name: 'Product grid image' });
  const currentImage = () => currentPage().findByType(Image);
  // The lesser pictures are asked for a frame later.
  const passFrame = () => act(() => jest.advanceTimersByTime(16));
  // Lets a frame pass first, then lists the sources of all mounted pictures in tree order,
  // including those outside the visible page.
  const drawn = () => {
    passFrame();
    return screen.UNSAFE_queryAllByType(Image).map(({ props }) => props.source);
  };
  // Scrolls to the page's offset, for example x = 300 for page 3, then waits 100 ms for the strip
  // to take the page over and one more frame for its neighbours.
  const swipeTo = (page: number) => {
    fireEvent.scroll(screen.getByTestId('image-strip'), {
      nativeEvent: { contentOffset: { x: page * WIDTH } },
    });
    act(() => jest.advanceTimersByTime(100));
    passFrame();
  };

  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('loads one picture until it is touched, swipes without end and opens the product with the lead picture', () => {
    render(tile(['a', 'b', 'c']));
    expect(drawn()).toEqual(['a']);
    expect(currentPage()).toHaveProp('accessibilityHint', aProduct().title);
    fireEvent(screen.getByTestId('image-strip'), 'scrollBeginDrag');
    expect(drawn()).toEqual(['a', 'b', 'c']);

    // Positions keep counting up while pictures repeat by remainder: with three pictures, page 3
    // shows a again and page 7 shows b.
    const seen = [1, 2, 3, 4, 5, 6, 7].map((page) => {
      swipeTo(page);
      return currentImage().props.source;
    });
    expect(seen.join('')).toBe('bcabcab');
    // Eight positions have been visited, yet only five pictures stay mounted.
    expect(drawn()).toHaveLength(5);
    expect(screen.getByTestId('image-strip').props.contentContainerStyle.width).toBeGreaterThan(8 * WIDTH);
    expect(adobeHits('PLP image swipe')).toHaveLength(7);

    // Page 7 shows b, but the press still reports a, the lead picture.
    fireEvent.press(currentPage(), 'event');
    expect(onImagePress).toHaveBeenCalledWith('event', { uri: 'a' });
  });

  test('a picture that fails leaves no gap', () => {
    render(tile(['a', 'b', 'c']));
    fireEvent(currentImage(), 'error');
    expect(drawn()).toEqual(['b']);
    expect(currentPage()).toHaveStyle({ left: 0 });

    // With a gone the cycle is b, c, so position 2 shows b, and the five drawn are positions 0 to
    // 4.
    swipeTo(2);
    expect(drawn().join('')).toBe('bcbcb');
  });

  test('keeps its page for an equal list, and starts over when recycled', () => {
    render(tile(['a', 'b']));
    swipeTo(1);
    // The array is new but its contents are equal, which must not send the strip back to its
    // start.
    screen.rerender(tile(['a', 'b']));
    expect(currentImage().props.source).toBe('b');
    const { width } = screen.getByTestId('image-strip').props.contentContainerStyle;

    screen.rerender(tile(['x', 'y', 'z'], 'P2'));
    expect(drawn()).toEqual(['x']);
    // Android would leave a shorter strip at its end.
    expect(screen.getByTestId('image-strip').props.contentContainerStyle.width).toBe(width);
    // The recycled strip already stands at page 0, so this scroll reports no swipe. The two hits
    // are the first product's move to page 1 and P2's.
    swipeTo(0);
    swipeTo(1);
    expect(adobeHits('PLP image swipe').map(({ data }) => JSON.stringify(data).includes('P2'))).toEqual([
      false,
      true,
    ]);
  });
});
