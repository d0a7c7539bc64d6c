import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { transformCoreStories } from '@/commerce/engagement/stories';
import type { StoryItem } from '@/commerce/records/engagement';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { SCREEN_HEIGHT } from '@/foundation/constants/layout';
import { useAppSelector } from '@/state/hooks';
import { getDiscover } from '@/state/selectors/discover';
import type { AppState } from '@/state/types';
import type { ComposerOptions } from './composeBlocks';
import { EngagementFeedComponent } from './EngagementFeedComponent';

const INBOX = getBrandObject<'benefits' | 'stores'>({ vevozadurodu: 'benefits', tamsel: 'stores' });
const getMessages = (state: AppState) => getDiscover(state)[INBOX];

interface Props {
  /** Shown in place of the published ones. */
  benefits?: readonly StoryItem[];
  options?: ComposerOptions;
  fromOnboarding?: boolean;
}

/** What an account brings, as a deck of cards. The second brand shows its stores. */
export function BenefitsCarousel({ benefits, options, fromOnboarding }: Props) {
  const messages = useAppSelector(getMessages);
  const content = useMemo(
    () => benefits ?? transformCoreStories(messages).map((story) => ({ ...story, category: INBOX })),
    [benefits, messages],
  );
  return (
    <View style={styles.frame}>
      <EngagementFeedComponent
        benefits
        content={content}
        carouselOptions={options}
        fromOnboarding={fromOnboarding}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // On narrow, short screens the cards take more than half.
  frame: { minHeight: SCREEN_HEIGHT / 2 + (SCREEN_HEIGHT < 700 ? 20 : 10) },
});
