/*
 * Draws one release as a tall card for the calendar's list: the engagement block at the bottom, a
 * countdown strip over its top and, for a release with a survey, a button to be notified. The
 * block's own layout is overridden so that every card has the same size and its text stays clear
 * of the button. Cards overlap like a stack, which ties the strip's height to the negative margin.
 */
import { StyleSheet, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { CountdownTimer } from '@/features/engagement/blocks/CountdownTimer';
import { Block } from '@/features/engagement/renderer/Block';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { textSize } from '@/foundation/theme/textSize';
import { getTextColor, pollIdOf, type Release } from './releases';
import { useNotifyMe } from './useNotifyMe';

/** By as much, each card lies over the foot of the one above. */
const HEADER_HEIGHT = 68;
/**
 * Seven tenths of the screen, but at least 420. A screen 844 high gives 591; one 568 high would
 * give 398 and so gets 420.
 */
const CARD_HEIGHT = Math.max(420, Math.round(0.7 * SCREEN_HEIGHT));
/**
 * Has to stay above the button, which starts 100 from the foot and is at least 48 high, so it
 * reaches 148.
 */
const TEXT_LIFT = 190;

export function RenderCalendarItem({ item, imageOverlay, isLastItem }: Release & { isLastItem: boolean }) {
  // The id is empty for a release without a survey. The hook below is still called then, as hooks
  // must run in the same order on each render; only the button is left out.
  const pollId = pollIdOf(item);
  const { isSubscribed, toggle } = useNotifyMe(pollId);
  const color = getTextColor(imageOverlay);
  const { textOverlay } = imageOverlay;
  // The card's own options come first, so that these two replace its vertical placing and the rest
  // is kept.
  const raised = {
    ...textOverlay?.options,
    verticalAlignment: 'bottom',
    verticalDistanceFromEdge: TEXT_LIFT,
  };

  return (
    <View role="group" aria-label={item.title} style={!isLastItem && styles.overlapped}>
      <Block
        block={imageOverlay}
        overrides={{
          useRatio: false,
          containerStyle: undefined,
          imageStyle: styles.card,
          textOverlay: { ...textOverlay, options: raised },
        }}
      />
      <CountdownTimer
        eventInfo={item.eventInfo}
        containerStyle={[styles.countdown, { borderColor: isSubscribed ? 'transparent' : color }]}
        textStyle={[styles.date, { color }]}
      />
      {pollId ? (
        <CTAButton
          enableLoading
          type={isSubscribed ? CTAButtonTypes.primary : CTAButtonTypes.secondary}
          text={string(keys.calendar.notifyMe)}
          accessibilityHint={item.title}
          isChecked={isSubscribed}
          icon={isSubscribed ? assetsImages.whiteCheck : undefined}
          iconStyle={styles.check}
          handleOnPress={toggle}
          style={styles.button}
        />
      ) : null}
    </View>
  );
}

/**
 * The negative margin equals the height of the countdown strip, so the next card's strip lies
 * exactly over this card's foot. A card 591 high has the next one start 523 below its top. The
 * last card has none above its foot and keeps its full height.
 */
const styles = StyleSheet.create({
  overlapped: { marginBottom: -HEADER_HEIGHT },
  card: {
    width: SCREEN_WIDTH,
    height: CARD_HEIGHT,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
  },
  countdown: {
    position: 'absolute',
    top: 0,
    left: 29,
    right: 29,
    height: HEADER_HEIGHT,
    marginTop: 0,
    justifyContent: 'center',
    borderBottomWidth: 1,
    pointerEvents: 'none',
  },
  date: { fontSize: textSize.pageTitle },
  button: { position: 'absolute', left: 20, bottom: 100, width: 166, minHeight: 48, borderWidth: 0 },
  check: { width: 10, height: 10 },
});
