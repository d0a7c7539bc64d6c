/*
 * Collects the pages shown under a chosen piece and hands them to Pagination. Two come from
 * queries about the piece, and two from engagement messages already in the store, selected by its
 * division and brand. Pages are pushed in a fixed order, so one whose data arrives late takes its
 * place among those already there. The component is memoized, so the parent's layout changes do
 * not re-render it while the piece stays the same.
 */
import { useQuery } from '@tanstack/react-query';
import { memo, useMemo } from 'react';
import type { NormalizedProduct } from '@/commerce/records/product';
import { keys, string } from '@/foundation/i18n/i18n';
import { section } from '@/screens/Wardrobe/content/section';
import { WardrobeCarouselComponent } from '@/screens/Wardrobe/content/WardrobeCarouselComponent';
import {
  brandStories,
  getWardrobeMessages,
  seasonalStories,
} from '@/screens/Wardrobe/content/wardrobeStories';
import { CompleteTheLookSuggestionCarousel } from '@/screens/Wardrobe/suggestions/CompleteTheLookSuggestionCarousel';
import { getCompleteTheLookProducts, getYouMayAlsoLikeItems } from '@/screens/Wardrobe/suggestions/lookUps';
import { YouMayAlsoLikeSuggestionCarousel } from '@/screens/Wardrobe/suggestions/YouMayAlsoLikeSuggestionCarousel';
import { useAppSelector } from '@/state/hooks';
import { type Page, Pagination } from './Pagination';

const texts = keys.wardrobe;

/** The pages under a chosen piece: each only when it has something to show. */
export const DetailPageBelowScroll = memo(function DetailPageBelowScroll({
  selectedItem,
}: {
  /**
   * Compared by reference by memo, while the queries go by its id.
   */
  selectedItem: NormalizedProduct;
}) {
  // A failure only leaves their page out.
  const { data: look } = useQuery({
    queryKey: ['completeTheLook', selectedItem.id],
    // The id in the key keeps each piece's result apart, so a newly chosen piece does not show the
    // suggestions of the last one.
    queryFn: () => getCompleteTheLookProducts(selectedItem),
  });
  const { data: recommended } = useQuery({
    queryKey: ['youMayAlsoLike', selectedItem.id],
    queryFn: () => getYouMayAlsoLikeItems(selectedItem),
  });

  const division = selectedItem.c_TamselDivision;
  // Also used as the division name in the brand page's title, so it is both a lookup key and
  // visible text.
  const segment = section(division, selectedItem.brand);
  const messages = useAppSelector(getWardrobeMessages);
  // The selection builds new story objects and handlers on each call. Memoizing keeps them the
  // same when only a query's result has changed.
  const brand = useMemo(() => brandStories(messages, segment, division), [messages, segment, division]);
  const seasonal = useMemo(() => seasonalStories(messages, division), [messages, division]);

  const pages: Page[] = [];
  // Covers a query that is loading, one that has failed without data, and an empty result. The
  // look suggestions go under the similarStyles text; completeTheLookTitle heads the seasonal
  // stories below.
  if (look?.length)
    pages.push({
      title: string(texts.similarStyles),
      component: <CompleteTheLookSuggestionCarousel data={look} />,
    });
  if (recommended)
    pages.push({
      title: string(texts.latestStyles),
      component: <YouMayAlsoLikeSuggestionCarousel data={recommended} />,
    });
  if (brand.length > 0)
    pages.push({
      title: string(texts.brandTextTitle, { divisionName: segment }),
      component: <WardrobeCarouselComponent wardrobe={brand} type="brand-content" carouselType="static" />,
    });
  if (seasonal.length > 0)
    pages.push({
      title: string(texts.completeTheLookTitle),
      subtitle: string(texts.completeTheLookSubtitle),
      component: (
        <WardrobeCarouselComponent wardrobe={seasonal} type="brand-content" carouselType="card-medium" />
      ),
    });

  // The list is rebuilt on each render and can grow while a piece is shown, so Pagination has to
  // accept a changing number of pages.
  return <Pagination pages={pages} />;
});
