/*
 * Tests the carousel on two levels: the paging arithmetic by itself, and the mounted component
 * driven by simulated layout and scroll events. The component tests rely on a width of 375, set by
 * `layOut`, where two items of 175 make a page of 350.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { sumBy } from 'es-toolkit/math/sumBy';
import { Profiler } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { MultiCarousel, type MultiCarouselProps } from './MultiCarousel';
import { getPaging, type PagingOptions, pageAt, pagesDragged } from './paging';

// Each row expects an item width, a page width and a page count. In the first, two items of 175
// fit into 375, so five items need three pages. A peek of 95 leaves 280, or 185 when centred, as
// it then counts on both sides.
it.each<[number, PagingOptions, number[]]>([
  [375, {}, [175, 350, 3]],
  [100, {}, [175, 175, 5]],
  [375, { itemsPerPage: 1, peekSize: 95 }, [280, 280, 5]],
  [375, { itemsPerPage: 1, peekSize: 95, centerMode: true }, [185, 185, 5]],
  [300, { itemsPerPage: 1.5 }, [200, 200, 5]],
  [300, { itemsPerPage: -1 }, [300, 300, 5]],
])('pages five items in a width of %d with %j', (width, options, expected) => {
  const { itemWidth, pageWidth, pageCount } = getPaging(width, 5, options);
  expect([itemWidth, pageWidth, pageCount]).toEqual(expected);
});

// At page 4 the view ends 1e-5 short of the content's end, which must still count as the last
// page, while page 3 must not.
it('tells the last page from the one before where a phone measures less than the item width', () => {
  const itemWidth = 1080 / 2.625;
  const paging = getPaging(itemWidth - 1e-5, 5, { itemWidth });
  expect([3, 4].map((page) => pageAt(page * itemWidth, 5 * itemWidth, paging))).toEqual([3, 4]);
});

// A distance of 81 turns the page but 80 does not. Forward is a positive distance but a negative
// velocity, so -0.6 turns one page ahead even after a drag of 5.
it('turns a page for a long or a fast drag only', () => {
  expect([pagesDragged(81, 0), pagesDragged(5, -0.6), pagesDragged(-81, 0), pagesDragged(80, 0.5)]).toEqual([
    1, 1, -1, 0,
  ]);
});

describe('MultiCarousel', () => {
  const onRender = jest.fn();
  const carousel = (letters: string, props?: MultiCarouselProps<string>) => (
    <Profiler id="carousel" onRender={onRender}>
      <MultiCarousel
        data={[...letters]}
        renderItem={({ item }) => <Text>{item}</Text>}
        renderPageIndicator={(page) => <Text>page {page}</Text>}
        {...props}
      />
    </Profiler>
  );
  const list = () => screen.UNSAFE_getByType(ScrollView);
  const layOut = () => fireEvent(list(), 'layout', { nativeEvent: { layout: { width: 375 } } });
  const scrollTo = (x: number) =>
    fireEvent.scroll(list(), { nativeEvent: { contentOffset: { x }, contentSize: { width: 5 * 175 } } });

  it('sets state only when its page changes, and takes the end for the last page', () => {
    const onSlideChange = jest.fn();
    render(carousel('abcde', { onSlideChange, showArrow: true }));
    layOut();
    expect(screen.queryByLabelText('Show previous')).toBeNull();

    // Mounting and layout have rendered already; only renders caused by scrolling should count.
    onRender.mockClear();
    for (const x of [10, 80, 170]) scrollTo(x);
    expect(onRender).not.toHaveBeenCalled();

    // 200 is past half a page of 350, so page 1 begins, and 300 stays there. 500 would round to
    // page 1 as well, but 500 + 375 reaches the content's end at 875, so it is page 2.
    for (const x of [200, 300, 500]) scrollTo(x);
    expect(onSlideChange.mock.calls.flat()).toEqual([
      { currentIndex: 0, nextIndex: 1 },
      { currentIndex: 1, nextIndex: 2 },
    ]);
    expect(screen.queryByLabelText('Show next')).toBeNull();
  });

  it('leaves room for what it has not drawn yet, whose beginning is not the end', () => {
    render(carousel('abcdefghijklmnopqrstuvwxyz'));
    layOut();
    const widthOf = ({ props }: ReactTestInstance) => StyleSheet.flatten(props.style)?.width ?? 0;
    // Adds up the slides and the spacer for the undrawn rest, as a real list would measure its
    // content.
    const width = sumBy(list().findAllByType(View), widthOf);
    const drawn = screen.getAllByText(/^.$/).length * 175;
    // With 17 letters drawn the offset is 2975 - 375 = 2600, which rounds to page 7. Without the
    // spacer this would be the content's end and so the last page.
    fireEvent.scroll(list(), {
      nativeEvent: { contentOffset: { x: drawn - 375 }, contentSize: { width } },
    });
    expect(screen.getByText('page 7')).toBeOnTheScreen();
  });

  it('falls back to the last page when its items shrink', () => {
    render(carousel('abcde'));
    layOut();
    scrollTo(500);
    // Three items make two pages, so page 2 no longer exists.
    screen.rerender(carousel('abc'));
    expect(screen.getByText('page 1')).toBeOnTheScreen();
  });

  it('draws no item for an empty list, and a single item without a list', () => {
    const renderItem = jest.fn(() => null);
    render(carousel('', { renderItem }));
    expect(renderItem).not.toHaveBeenCalled();

    screen.rerender(carousel('a'));
    expect(screen.getByText('a')).toBeOnTheScreen();
    expect(screen.queryByText(/page/)).toBeNull();
  });
});
