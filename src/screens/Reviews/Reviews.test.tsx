import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { ReviewsList } from '@/features/reviews/ReviewsList';
import { samples } from '@/sandbox/catalogue/samples';
import { requestsTo } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { useReviewPages } from './useReviewPages';

async function openPages(productId: string = samples.polo.id) {
  const { result } = renderHook(() => useReviewPages(productId));
  await waitFor(() => expect(result.current.loading).toBe(false));
  return result;
}

test('a page that failed to load is not skipped', async () => {
  const pages = await openPages();
  sandbox().breakRequest('reviews.json', { status: 500 });
  act(() => pages.current.turnPage(1));
  await waitFor(() => expect(requestsTo('reviews.json')[1]?.status).toBe(500));
  expect(pages.current).toMatchObject({ page: 1, pageCount: 3 });

  act(() => pages.current.turnPage(1));
  await waitFor(() => expect(pages.current.page).toBe(2));
});

test('reviews show without their statistics, and end with their last page', async () => {
  sandbox().breakRequest('products.json', { status: 500 });
  const pages = await openPages();
  expect(pages.current.statistics).toBeUndefined();
  expect(pages.current.reviews).toHaveLength(10);
  expect(pages.current.pageCount).toBe(3);
});

test('a product that the service does not know is no failure; a service that is down is', async () => {
  expect((await openPages('unknown')).current.hasFailed).toBe(false);
  sandbox().breakRequest('/reviews/', { status: 503 }, { times: 2 });
  expect((await openPages()).current.hasFailed).toBe(true);
});

test('a review shows what it has, its text even without a title', () => {
  const badges = { verifiedPurchaser: {} };
  const onHelpful = jest.fn();
  render(
    <ReviewsList
      onHelpful={onHelpful}
      reviews={[
        { id: '1', rating: 4, text: 'Wears well.', user: {}, badges },
        {
          id: '2',
          rating: 5,
          title: 'Fine',
          created: '2025-03-07T12:00:00',
          user: { name: 'Ada', location: 'Bath' },
          badges,
          dimensions: [{ id: 'Fit', value: 7 }],
        },
      ]}
    />,
  );
  for (const text of ['Wears well.', 'Fine', '3/7/2025', 'Ada from Bath', 'Verified Buyer']) {
    expect(screen.getAllByText(text)).toHaveLength(1);
  }
  expect(screen.getAllByRole('img', { name: 'Fit: 3/5' })).toHaveLength(1);

  fireEvent.press(screen.getAllByRole('button', { name: 'Helpful review' })[1] ?? screen.root);
  expect(onHelpful).toHaveBeenCalledWith(expect.objectContaining({ id: '2' }));
});
