/*
 * Draws the quiz's main button and, below it, an optional link back. Each has its own running
 * state from `useRunning`, which disables it while its handler is at work: the button then shows a
 * spinner and the link fades. `vorerozivoroDataUpdating` comes from the owner and blocks both
 * together.
 */
import {
  ActivityIndicator,
  Image,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { getMyStyleQuizColor, quizText } from '@/features/styleQuiz/quizStyles';
import { useRunning } from '@/foundation/hooks/useRunning';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { buttonRadius } from '@/foundation/theme/styles/buttonStyles';
import { QuizLink } from './QuizLink';

const texts = keys.vorerozivoro;

interface Props {
  handlePressPrimaryButton: () => Promise<unknown>;
  /** "Go back" is offered when this is given. */
  handlePressSecondaryButton?: () => Promise<unknown>;
  /**
   * Disables and dims the main button alone; the link back can still be pressed.
   */
  disablePrimaryButton?: boolean;
  /** Disables both buttons without dimming them. */
  vorerozivoroDataUpdating?: boolean;
  /**
   * Wins over `primaryButtonText`, so a caller may pass both.
   */
  isCompleteButtonSkip?: boolean;
  primaryButtonText?: string;
  containerStyles?: StyleProp<ViewStyle>;
}

export function VorerozivoroActionButtons(props: Props) {
  const { handlePressSecondaryButton, disablePrimaryButton, vorerozivoroDataUpdating } = props;
  // The two states are independent: while one handler runs, the other control is held back only by
  // `vorerozivoroDataUpdating`.
  const [isGoingOn, goOn] = useRunning();
  const [isGoingBack, goBack] = useRunning();
  // `||` rather than `??` makes an empty text fall back to the standard label as well.
  const label = props.isCompleteButtonSkip
    ? string(texts.skipThisStep)
    : props.primaryButtonText || string(texts.continue);

  // The label is also set on the button itself, so it keeps its accessible name while the spinner
  // stands in for the text.
  return (
    <View style={[styles.buttons, props.containerStyles]}>
      <Pressable
        role="button"
        aria-label={label}
        aria-busy={isGoingOn}
        disabled={disablePrimaryButton || vorerozivoroDataUpdating || isGoingOn}
        onPress={() => goOn(props.handlePressPrimaryButton)}
        style={[styles.primary, disablePrimaryButton && styles.dimmed]}
      >
        {isGoingOn ? (
          <ActivityIndicator aria-hidden color={getMyStyleQuizColor()} />
        ) : (
          <>
            <Text style={quizText.caption}>{label}</Text>
            <Image source={assetsImages.arrowLight} resizeMode="contain" style={styles.arrow} />
          </>
        )}
      </Pressable>
      {handlePressSecondaryButton ? (
        <QuizLink
          text={string(texts.goBack)}
          disabled={vorerozivoroDataUpdating || isGoingBack}
          onPress={() => goBack(handlePressSecondaryButton)}
          style={{ opacity: isGoingBack ? 0.4 : 0.75 }}
        />
      ) : null}
    </View>
  );
}

/**
 * In a parent 320 wide the buttons take 86%, about 275; from about 340 on, the cap of 292 holds.
 * The arrow is positioned absolutely and so takes no room from the label, and `minHeight` keeps
 * the button from shrinking around the spinner.
 */
const styles = StyleSheet.create({
  buttons: { width: '86%', maxWidth: 292, alignSelf: 'center', alignItems: 'center', gap: 24 },
  primary: {
    alignSelf: 'stretch',
    minHeight: 52,
    justifyContent: 'center',
    paddingHorizontal: 32,
    borderWidth: 1,
    borderColor: getMyStyleQuizColor(),
    borderRadius: buttonRadius,
  },
  dimmed: { opacity: 0.5 },
  arrow: { position: 'absolute', right: 14, width: 16, height: 16, transform: [{ rotate: '180deg' }] },
});
