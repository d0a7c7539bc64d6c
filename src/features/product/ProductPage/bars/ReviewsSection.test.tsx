/*
 * Renders the reviews row against the sandbox services and follows it through a successful count,
 * a press and a failed count. The steps share one rendered tree and one request log, so their
 * order matters.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import { samples } from '@/sandbox/catalogue/samples';
import { requestsTo } from '@/testing/commerce';
import { pressButton } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { adobeHits } from '@/testing/vendors';
import { ReviewsSection } from './ReviewsSection';

test('the row opens the chosen variant’s reviews, and shows no count that the service has not told', async () => {
  const polo = await commerceDataSource.fetchProduct(samples.polo.id);
  const sweater = await commerceDataSource.fetchProduct(samples.sale.id);
  const [variant] = polo.variants;
  const { navigator, rerender } = renderWithApp(
    <ReviewsSection selectedProduct={polo} selectedVariant={variant} />,
  );
  // Waits for the count before the press, which would otherwise send an undefined reviewsCount.
  await screen.findByText('Reviews (25)');

  pressButton('Reviews');
  expect(navigator.open).toHaveBeenCalledWith(`/product/${polo.id}/reviews`, {
    productId: variant?.id,
    reviewsCount: 25,
  });
  await waitFor(() => expect(adobeHits('Reviews engagement')).toHaveLength(1));

  // Broken only after the first count has arrived, so the failure falls on the sweater's request.
  sandbox().breakRequest('statistics.json', { status: 500 });
  rerender(<ReviewsSection selectedProduct={sweater} />);
  // Index 1 is the second statistics request: the first was the polo's.
  await waitFor(() => expect(requestsTo('statistics.json')[1]?.status).toBe(500));
  // A string matches the whole text, so a row reading "Reviews (0)" would fail here.
  expect(screen.getByText('Reviews')).toBeOnTheScreen();
});
