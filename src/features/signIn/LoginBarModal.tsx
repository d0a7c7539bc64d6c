/*
 * Shows a low sheet with a title, a subtitle and two buttons. Whether it is visible is its own
 * state: the parent opens it through the ref, and it closes by itself on a choice, on the close
 * button or when the modal asks to be closed. A choice goes to the parent together with a
 * monitoring action, and what happens next is up to the parent.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { CloseIconButton } from '@/components/IconButton/CloseIconButton';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { useLowSheet } from '@/foundation/hooks/useLowSheet';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontFamilyDisplay, fontText } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { BalancedText } from '@/platform/text/BalancedText';
import { maxGrowth } from '@/platform/text/maxGrowth';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';
import { ModalHalfScreen } from '@/qvcomponents/ModalHalfScreen';
import { enterCreateAccountAction, enterSignInAction } from './monitoring';

type LoginBarChoice = 'sign-in' | 'join';

/**
 * Opening is all that a parent can do. It has no method or prop to close the sheet.
 */
export interface LoginBarModalHandle {
  openModal(): void;
}

interface LoginBarModalProps {
  ref?: Ref<LoginBarModalHandle>;
  /**
   * Doubles as the accessibility label of the whole sheet.
   */
  title: string;
  subTitle: string;
  /**
   * `useLowSheet` works out the sheet's height and the padding below its content from this.
   */
  bottomBarHeight: number;
  /** The caller opens the chosen modal, and hands it the monitoring action. */
  handlePressLoginBarCta: (choice: LoginBarChoice, action: DynatraceAction) => void;
}

/** Asks a guest to sign in or join before a feature that needs a member. */
export function LoginBarModal({
  ref,
  title,
  subTitle,
  bottomBarHeight,
  handlePressLoginBarCta,
}: LoginBarModalProps) {
  const [visible, setVisible] = useState(false);
  const { height, paddingBottom } = useLowSheet(bottomBarHeight);
  // A state setter keeps its identity, so the handle needs no dependencies and is not rebuilt at
  // each render. Calling `openModal` on an open sheet changes nothing.
  useImperativeHandle(ref, () => ({ openModal: () => setVisible(true) }), []);

  const hide = () => setVisible(false);

  function choose(choice: LoginBarChoice, action: DynatraceAction) {
    // This only asks for the closing. The parent's callback runs within the same press, so a modal
    // it opens there does not have to wait for this one to go.
    hide();
    handlePressLoginBarCta(choice, action);
  }

  // Each monitoring action is entered inside its button's press handler. Entered during render, it
  // would start with no choice made, and again at every render. Closing the sheet without a choice
  // enters none and does not call the parent.
  return (
    <ModalHalfScreen accessibilityLabel={title} visible={visible} onRequestClose={hide} height={height}>
      <View style={[styles.content, { paddingBottom }]}>
        <BalancedText role="heading" maxFontSizeMultiplier={maxGrowth.bar} style={styles.title}>
          {title}
        </BalancedText>
        <BalancedText maxFontSizeMultiplier={maxGrowth.bar} style={styles.subTitle}>
          {subTitle}
        </BalancedText>
        <View style={styles.buttons}>
          <CTAButton
            dtActionIgnore
            type={CTAButtonTypes.secondary}
            text={string(keys.account.loginBar.signIn)}
            maxFontSizeMultiplier={maxGrowth.bar}
            style={styles.button}
            handleOnPress={() => choose('sign-in', enterSignInAction())}
          />
          <CTAButton
            dtActionIgnore
            text={string(keys.account.loginBar.register)}
            maxFontSizeMultiplier={maxGrowth.bar}
            style={styles.button}
            handleOnPress={() => choose('join', enterCreateAccountAction())}
          />
        </View>
        <CloseIconButton hitSlop={HIT_SLOP} onPress={hide} style={styles.close} size={14} />
      </View>
    </ModalHalfScreen>
  );
}

/**
 * In `content` the negative `top` must follow the spread, which sets it to 0. The rise of 12
 * equals the corner radius, so the curves lie wholly above the sheet. The buttons share the width
 * evenly: on a sheet 390 wide, each gets (390 - 2 * 20 - 12) / 2 = 169.
 */
const styles = StyleSheet.create({
  content: {
    // Rises above the sheet's square corners, so that its own round ones show.
    ...StyleSheet.absoluteFill,
    top: -12,
    justifyContent: 'flex-end',
    paddingHorizontal: 20,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  title: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.sheetTitle,
    lineHeight: 26,
    textAlign: 'center',
    color: palette.textPrimary,
  },
  subTitle: {
    marginTop: 8,
    fontFamily: fontText,
    fontSize: textSize.label,
    lineHeight: 18,
    textAlign: 'center',
    color: palette.textPrimary,
  },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 36 },
  button: { flex: 1 },
  close: {
    position: 'absolute',
    top: 18,
    right: 18,
    width: 18,
    height: 18,
  },
});
