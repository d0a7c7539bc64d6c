/*
 * Shows a heading, a line of text and a carousel of stories below them. The stories come from the
 * store through a selector, while the state of reading them comes from useStories and goes to
 * ReadState. The carousel is handed over as a function, so it is created only when ReadState calls
 * it.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReadState } from '@/components/ReadState/ReadState';
import { useStories } from '@/features/engagement/useStories';
import { keys, string } from '@/foundation/i18n/i18n';
import { BalancedText } from '@/platform/text/BalancedText';
import { WardrobeCarouselComponent } from '@/screens/Wardrobe/content/WardrobeCarouselComponent';
import { getWardrobeMessages, landingStories } from '@/screens/Wardrobe/content/wardrobeStories';
import { LIGHT, lettering } from '@/screens/Wardrobe/wardrobeLook';
import { useAppSelector } from '@/state/hooks';

const texts = keys.wardrobe;

/**
 * hasItems changes the heading and nothing else.
 */
export function YourDreamWardrobeCarousel({ hasItems }: { hasItems: boolean }) {
  const read = useStories();
  const messages = useAppSelector(getWardrobeMessages);
  // Worked out again only when the selector returns another object, so other renders pass the
  // carousel the same stories.
  const stories = useMemo(() => landingStories(messages), [messages]);

  return (
    <View style={styles.panel}>
      <BalancedText role="heading" style={lettering.title}>
        {string(hasItems ? texts.buildYourDreamWardrobe : texts.startBuildingYourWardrobe)}
      </BalancedText>
      <BalancedText style={[lettering.text, styles.subtext]}>
        {string(texts.startBuildingSubtext)}
      </BalancedText>
      <ReadState read={read} color={LIGHT}>
        {() => <WardrobeCarouselComponent wardrobe={stories} type="landing" carouselType="card-medium" />}
      </ReadState>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { marginTop: 24 },
  subtext: { alignSelf: 'center', maxWidth: 317, marginTop: 8, marginBottom: 24, paddingHorizontal: 20 },
});
