/*
 * Renders a title, a sentence with two inline links, and an info mark that opens a sheet with the
 * terms. The links run callbacks supplied by `MicroSignin`, which prepares the sign-in and join
 * modals, whereas the sheet is opened and closed by state held here. Reading the terms therefore
 * never touches the sign-in.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { HalfSheetModal } from '@/components/HalfSheetModal/HalfSheetModal';
import { ModalBody, ModalTitle } from '@/components/HalfSheetModal/modalParts';
import { InlineLink } from '@/components/TextLink/InlineLink';
import { keys, string } from '@/foundation/i18n/i18n';
import { BalancedText } from '@/platform/text/BalancedText';
import { LimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { microSigninStyles as styles } from './microSigninStyles';

interface Props {
  openSignInModal: () => void;
  openJoinNowModal: () => void;
}

/** The free-shipping offer above a guest's bag. */
export function FromCartMicroSignin({ openSignInModal, openJoinNowModal }: Props) {
  // Starts false, so the sheet stays hidden until the info mark is pressed. `onCloseModal` has to
  // set it back: left at true, a later press would change nothing.
  const [showsTerms, setShowsTerms] = useState(false);
  // Read in three places: as the label of the info mark, whose visible text is a mere badge, as
  // the label of the sheet, and as its heading.
  const termsTitle = string(keys.microSignin.modalTitle);

  return (
    <View style={[styles.box, styles.filledBox]}>
      <BalancedText style={styles.title}>{string(keys.microSignin.title)}</BalancedText>
      <BalancedText style={styles.subtitle}>
        <InlineLink onPress={openSignInModal}>{string(keys.microSignin.signIn)}</InlineLink>{' '}
        {string(keys.microSignin.or)}{' '}
        <InlineLink onPress={openJoinNowModal}>{string(keys.microSignin.createAccount)}</InlineLink>{' '}
        {string(keys.microSignin.signInText)}
      </BalancedText>
      <Pressable
        role="button"
        aria-label={termsTitle}
        style={styles.info}
        onPress={() => setShowsTerms(true)}
      >
        <LimitedText maxFontSizeMultiplier={maxGrowth.badge} style={styles.infoMark}>
          {string(keys.microSignin.infoButton)}
        </LimitedText>
      </Pressable>
      <HalfSheetModal
        isVisible={showsTerms}
        accessibilityLabel={termsTitle}
        mainContentStyles={styles.sheet}
        onCloseModal={() => setShowsTerms(false)}
      >
        <ModalTitle style={styles.sheetTitle}>{termsTitle}</ModalTitle>
        <ModalBody style={styles.sheetBody}>{string(keys.microSignin.modalText)}</ModalBody>
      </HalfSheetModal>
    </View>
  );
}
