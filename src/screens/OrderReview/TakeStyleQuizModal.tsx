/*
 * Shows a low sheet that offers the style quiz, and remembers in its own state that the shopper
 * has answered. Starting the quiz, pressing the cross and the system's request to close all set
 * that state, so the sheet stays away for as long as this component is mounted. Starting also
 * opens a Dynatrace action and passes it on to the quiz.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CloseIconButton } from '@/components/IconButton/CloseIconButton';
import { useShowStyleQuiz } from '@/features/styleQuiz/useShowStyleQuiz';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { useLowSheet } from '@/foundation/hooks/useLowSheet';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { BalancedText } from '@/platform/text/BalancedText';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { ModalHalfScreen } from '@/qvcomponents/ModalHalfScreen';

const texts = keys.takeStyleQuizModal;

interface TakeStyleQuizModalProps {
  bottomBarHeight: number;
  showModal: boolean;
}

/** Invites the shopper to the style quiz, once. */
export function TakeStyleQuizModal({ bottomBarHeight, showModal }: TakeStyleQuizModalProps) {
  // There may be no function to start the quiz. The sheet then stays hidden, as its button would
  // have nothing to do.
  const takeStyleQuiz = useShowStyleQuiz();
  // Kept apart from showModal, which comes from the route data and stays true after the answer.
  const [isAnswered, setIsAnswered] = useState(false);
  const { height, paddingBottom } = useLowSheet(bottomBarHeight);

  const close = () => setIsAnswered(true);

  function onPressTakeStyleQuiz() {
    // A second press can arrive while the sheet is still on its way out, and must not start
    // another quiz or another action.
    if (isAnswered) return;
    // The action is entered before the sheet closes and the quiz starts, so its time covers both.
    const openModalDtAction = Dynatrace.enterManualAction('Take My Style');
    close();
    void takeStyleQuiz?.({ openModalDtAction });
  }

  return (
    <ModalHalfScreen
      accessibilityLabel={string(texts.title)}
      visible={showModal && !isAnswered && Boolean(takeStyleQuiz)}
      height={height}
      style={styles.sheet}
      onRequestClose={close}
    >
      <View style={[styles.panel, { paddingBottom }]}>
        <View style={styles.texts}>
          <BalancedText role="heading" maxFontSizeMultiplier={maxGrowth.bar} style={styles.title}>
            {string(texts.title)}
          </BalancedText>
          <BalancedText maxFontSizeMultiplier={maxGrowth.bar} style={styles.subtitle}>
            {string(texts.subtitle)}
          </BalancedText>
        </View>
        <CTAButton
          text={string(texts.ctaTitle)}
          maxFontSizeMultiplier={maxGrowth.bar}
          handleOnPress={onPressTakeStyleQuiz}
        />
        <CloseIconButton hitSlop={HIT_SLOP} onPress={close} style={styles.close} size={14} />
      </View>
    </ModalHalfScreen>
  );
}

/**
 * The texts take the height that is left and push the button to the bottom. As the sheet has a set
 * height, the text's growth is capped above. The cross is placed out of the flow and takes no room
 * from the title.
 */
const styles = StyleSheet.create({
  sheet: {
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  panel: { flex: 1, paddingHorizontal: 20 },
  texts: { flex: 1, justifyContent: 'center', gap: 8, paddingTop: 8 },
  title: fontStyle('large', { fontSize: textSize.title, textAlign: 'center' }),
  subtitle: fontStyle('small', { fontSize: textSize.body, lineHeight: 20, textAlign: 'center' }),
  close: { position: 'absolute', top: 8, right: 8, padding: 12 },
});
