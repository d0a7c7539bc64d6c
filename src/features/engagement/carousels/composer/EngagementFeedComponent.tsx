import { memo, useMemo } from 'react';
import type { EngagementJSON, StoryItem, Tab } from '@/commerce/records/engagement';
import type { Read } from '@/components/ReadState/ReadState';
import { EngagementComp, type EngagementScreenProps } from '@/features/engagement/renderer/EngagementComp';
import { FOR_YOU_SCREEN_PATH_NAME } from '@/foundation/constants/texts';
import { EDITORIAL_PATH } from '@/foundation/destinations/stories';
import { useShallowMemo } from '@/foundation/hooks/useShallowMemo';
import { keys, string } from '@/foundation/i18n/i18n';
import { PageNotice } from '@/foundation/navigation/PageNotice';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { type ComposerOptions, composeBlocks } from './composeBlocks';
import { DiscoverGhost } from './DiscoverGhost';

const FOR_YOU_PATH = `/${FOR_YOU_SCREEN_PATH_NAME}`;

const emptyNotice = (color: string | undefined) => ({
  message: 'No Content Found',
  textStyle: fontStyle('large', color ? { color } : undefined),
});

type RendererProps = Pick<
  EngagementScreenProps,
  'isLoading' | 'setBackgroundImage' | 'renderInfo' | 'renderFooterInfo' | 'fromOnboarding'
>;

interface Props extends RendererProps {
  content: readonly StoryItem[];
  /** The tab whose categories say how their stories are shown. */
  tab?: Tab;
  /** How the load of the stories goes. A pull repeats it. */
  read?: Read<unknown>;
  /** The colour of what is written on the page itself. */
  color?: string;
  forYou?: boolean;
  /** A card inside the For You tab: it does not scroll, and says nothing when there is no content. */
  isWishlist?: boolean;
  /** With `benefits`, `stores` or `customCategoryId` there is no tab, and the carousels do not scroll. */
  benefits?: boolean;
  stores?: boolean;
  customCategoryId?: string;
  /** Laid over every carousel's options. */
  carouselOptions?: ComposerOptions;
}

/** Draws a list of stories as carousels, one for each category. */
export const EngagementFeedComponent = memo(function EngagementFeedComponent(props: Props) {
  const { content, tab, forYou, read } = props;
  const hasFixedCategory = Boolean(props.benefits || props.stores || props.customCategoryId);
  const hideEmpty = forYou ? props.isWishlist : props.benefits || props.stores;
  const carouselOptions = useShallowMemo({ ...props.carouselOptions });

  const json: EngagementJSON = useMemo(
    () => ({
      private_type: 'feed',
      private_blocks: composeBlocks({ content, tab, hasFixedCategory, carouselOptions }),
      empty: emptyNotice(carouselOptions.headerColor),
      hideEmpty,
    }),
    [content, tab, hasFixedCategory, carouselOptions, hideEmpty],
  );

  const isMissing = read !== undefined && read.data === undefined && !json.private_blocks?.length;
  if (isMissing && !read.error) return <DiscoverGhost />;

  // Inside the list, so that a pull helps as well.
  const renderFailure = () => (
    <>
      {props.renderInfo?.()}
      <PageNotice
        message={string(keys.errors.common)}
        color={props.color}
        onRetry={() => void read?.refetch()}
      />
    </>
  );
  return (
    <EngagementComp
      json={json}
      discoverPath={forYou ? FOR_YOU_PATH : EDITORIAL_PATH}
      isForYou={forYou}
      isLoading={props.isLoading}
      noScrollView={forYou ? props.isWishlist : hasFixedCategory}
      refreshControl={read?.refetch}
      setBackgroundImage={props.setBackgroundImage}
      renderInfo={isMissing ? renderFailure : props.renderInfo}
      renderFooterInfo={props.renderFooterInfo}
      fromOnboarding={props.fromOnboarding}
    />
  );
});
