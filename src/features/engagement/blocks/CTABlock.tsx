/*
 * Draws a button of text, an arrow or both, and decides what its press does from its own actions
 * and from the card around it. The card's context supplies the story, the card's actions and the
 * analytics, and the engagement context runs the chosen action. Where the button has nothing of
 * its own to do in a slide, it is drawn as a plain view.
 */
import { memo, useContext } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { quizSelectionAnalyticsEvent } from '@/analytics/events/engagement';
import type { EngagementAction } from '@/commerce/records/engagement';
import { CardContext, EngagementContext } from '@/features/engagement/renderer/EngagementContext';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { asksForStory } from './CardFrame';
import { type LocalizedText, useShownText } from './useShownText';

/**
 * Any other icon type gives no arrow, and a button with neither arrow nor text isn't drawn.
 */
const ARROWS = new Map<string | undefined, ImageSourcePropType>([
  ['rightArrow', assetsImages.rightArrowIcon],
  ['rightBlockArrow', assetsImages.rightBlockArrow],
]);

export interface CTABlockProps extends LocalizedText {
  id?: string;
  name?: string;
  textStyle?: TextStyle;
  buttonStyle?: ViewStyle;
  containerStyle?: ViewStyle;
  icon?: { type?: string; iconStyle?: ImageStyle };
  /** "story" asks for the story of the card that the button lies in. */
  action?: string;
  actions?: EngagementAction;
  /** Put into the record by the screen that prepared it. */
  handlePressCta?: () => void;
}

/** Nothing for a button that leaves the press to the slide around it. */
function useButtonPress({ id, name, text, action, actions, handlePressCta }: CTABlockProps) {
  const { handleAction, cardPosition: position } = useContext(EngagementContext);
  const { isInSlide, story, cardActions, handleStoryAction, handleAnalytics } = useContext(CardContext);
  const opensStory = story && (story.html || action === 'story' || asksForStory(actions));
  // Inside a slide, a button without a story to open or a value of its own must have no handler,
  // or it would swallow the press meant for the slide.
  if (isInSlide && !opensStory && !actions?.value) return undefined;

  const handleActionNoStory = () => {
    // Actions that are present but lack a value stop the press here; a button with no actions at
    // all goes on to the card's.
    if (actions && !actions.value) return;
    if (actions?.type && typeof handlePressCta === 'function') handlePressCta();
    // The button's own actions win only if they have a type. The name, id and position are then
    // the button's, even when the action is the card's.
    const chosen = actions?.type ? actions : cardActions;
    if (chosen) handleAction({ ...chosen, name, id, position });
  };

  // Both reports go out before anything opens. A story with html comes first and opens as a web
  // page, whatever the button's own actions say; next comes a request for the card's story, and
  // last the button's own actions.
  return function onButtonPress() {
    if (actions?.value?.includes('quiz')) quizSelectionAnalyticsEvent('discover-story', text);
    handleAnalytics?.();

    if (!story) handleActionNoStory();
    else if (story.html) handleAction({ type: 'blog-url', value: story.html.link, position });
    else if (action === 'story' || asksForStory(actions)) handleStoryAction?.(story);
    else if (actions) handleActionNoStory();
  };
}

export const CTABlock = memo(function CTABlock(props: CTABlockProps) {
  const { icon } = props;
  const text = useShownText(props);
  // Has to run before the early return below, as hooks must be called in the same order on each
  // render.
  const onPress = useButtonPress(props);
  // A button that only repeats its card is no second stop for a screen reader or a keyboard.
  const repeatsCard = useContext(CardContext).isPressable && !props.actions?.value;
  const arrow = ARROWS.get(icon?.type);
  if (!text && !arrow) return null;
  // A plain View takes no press, which lets the touchable around it receive it.
  const Box = onPress ? TouchableOpacity : View;

  return (
    <View style={[styles.box, props.containerStyle]}>
      <Box
        {...(repeatsCard || !onPress
          ? { accessible: false, focusable: false }
          : { accessibilityRole: 'button', 'aria-label': text })}
        activeOpacity={0.7}
        onPress={onPress}
        style={[styles.button, props.buttonStyle]}
      >
        <View style={styles.label}>
          <Text style={[styles.button, props.textStyle]}>{text}</Text>
          {arrow ? (
            <Image source={arrow} resizeMode="contain" style={[styles.arrow, icon?.iconStyle]} />
          ) : null}
        </View>
      </Box>
    </View>
  );
});

const styles = StyleSheet.create({
  box: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  button: { flexShrink: 1 },
  label: { flexDirection: 'row', alignItems: 'center' },
  arrow: { width: 8, height: 13, marginLeft: 10 },
});
