/*
 * Shows the quiz full screen and settles the modal's result when the shopper leaves. The quiz is
 * mounted at once, but a spinner covers it for the first second. A close from within the quiz and
 * the system back share one function, which runs `leaveQuizModal` and hands the outcome to
 * `resolve`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoopingSpinner } from '@/components/Loading/LoopingSpinner';
import { logError } from '@/foundation/errors/logError';
import { useOneAtATime } from '@/foundation/hooks/useOneAtATime';
import { useSystemBack } from '@/foundation/hooks/useSystemBack';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { Vorerozivoro } from './engine/Vorerozivoro';
import { leaveQuizModal } from './leaveQuizModal';
import type { VorerozivoroModalProps, VorerozivoroModalResult } from './types';

/**
 * Times the spinner here and is also given to the quiz as `externalLoaderTimeout`, so both count
 * on the same wait.
 */
const LOADER_MS = 1000;

function QuizModal(props: VorerozivoroModalProps & ModalProps<VorerozivoroModalResult>) {
  const { componentId, openModalDtAction, resolve } = props;
  const [isOpening, setIsOpening] = useState(true);
  const { isRunning, runAlone } = useOneAtATime();

  // The tracked opening ends together with the spinner, so it includes the wait. Unmounting sooner
  // clears the timer.
  useEffect(() => {
    const timer = setTimeout(() => {
      setIsOpening(false);
      openModalDtAction?.leaveAction();
    }, LOADER_MS);
    return () => clearTimeout(timer);
  }, [openModalDtAction]);

  // A failure to leave is logged and becomes an empty result, so `resolve` is still called.
  // `catch` stands before `then` for that reason.
  function onCloseStyleQuiz(skipped = false) {
    const stayPut = (error: unknown) => {
      logError(error);
      return {};
    };
    void runAlone(() => leaveQuizModal(props, skipped).catch(stayPut).then(resolve));
  }

  // Going back counts as skipping; a close without an argument does not.
  useSystemBack(componentId, () => onCloseStyleQuiz(true));

  return (
    <View style={styles.modal}>
      <Vorerozivoro
        currentScreenRoutePath={props.currentScreenRoutePath}
        handleCompleteStyleQuiz={props.handleCompleteStyleQuiz}
        userName={props.userName}
        externalLoaderTimeout={LOADER_MS}
        closeStyleQuiz={onCloseStyleQuiz}
      />
      {isOpening || (isRunning && props.navigator) ? (
        <LoopingSpinner style={styles.loader} spinnerStyle={styles.spinner} />
      ) : null}
    </View>
  );
}

export const VorerozivoroModal = makeModal<VorerozivoroModalResult, VorerozivoroModalProps>(QuizModal, {
  presentationStyle: 'fullScreen',
  navigationOptions: { statusBar: { style: 'light', backgroundColor: 'black' } },
  accessibilityLabel: string(keys.vorerozivoro.theStyleQuiz),
});

const styles = StyleSheet.create({
  modal: { flex: 1 },
  loader: { ...StyleSheet.absoluteFill, backgroundColor: palette.systemBackgroundPrimary },
  spinner: { width: 80, height: 80 },
});
