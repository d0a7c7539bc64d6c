import type { ReactNode } from 'react';
import { View } from 'react-native';
import { FullScreenModalTopBar } from '@/components/FullScreenModal/FullScreenModalTopBar';
import { AuthBackground } from '@/features/signIn/AuthBackground';
import { useLeaveAction } from '@/features/signIn/monitoring';
import { SignInAndCreateAccountModalStyles as styles } from '@/features/signIn/SignInAndCreateAccountStyles';
import type { AuthModalOptions, FormLayoutProps } from '@/features/signIn/types';
import { TOP_BAR_HEIGHT } from '@/foundation/constants/layout';
import { useHeaderOpacityAnimation } from '@/foundation/hooks/useHeaderOpacityAnimation';
import { isIos } from '@/foundation/utils/os';
import { KeyboardFrame } from '@/platform/keyboard/KeyboardFrame';
import { getRootInsets, useSafeAreaInsets } from '@/platform/safeArea/safeArea';

/** How far below the status bar iOS starts a page sheet. */
const SHEET_GAP = 10;

interface AuthModalFrameProps {
  title: string;
  options: AuthModalOptions;
  /** Lies over the whole modal, and hides the form from screen readers. */
  cover?: ReactNode;
  onClose: () => void;
  children: (layout: FormLayoutProps) => ReactNode;
}

/** The backdrop and the fading top bar of the sign-in and create-account modals. */
export function AuthModalFrame({ title, options, cover, onClose, children }: AuthModalFrameProps) {
  // A page sheet starts below the status bar, where the top inset is 0.
  const { top, bottom } = useSafeAreaInsets();
  // The keyboard is measured in the window, and the form in its sheet.
  const sheetTop = top === 0 ? getRootInsets().top + SHEET_GAP : 0;
  const { handleScrollContent, customTopBarBg, headerOpacity } = useHeaderOpacityAnimation(
    options.currentScreenRoutePath,
  );
  useLeaveAction(options.openModalDtAction);

  return (
    <AuthBackground>
      <View aria-hidden={Boolean(cover)} style={styles.wrapper}>
        <FullScreenModalTopBar
          useOverlayLayout
          title={title}
          titleMode="reveal"
          animatedHeaderStyles={{ backgroundColor: customTopBarBg, paddingTop: top }}
          animatedTextStyles={{ opacity: headerOpacity }}
          closeButtonHandler={onClose}
        />
        <KeyboardFrame keyboardVerticalOffset={sheetTop} style={styles.wrapper}>
          {children({
            useModalLayout: true,
            mainContentProps: {
              coveredTop: top + TOP_BAR_HEIGHT,
              contentContainerStyle: [styles.mainContent, { paddingTop: top + TOP_BAR_HEIGHT }],
              onScroll: handleScrollContent,
            },
            formStyles: { footerContentWrapper: { paddingBottom: bottom + (isIos ? 10 : 20) } },
          })}
        </KeyboardFrame>
      </View>
      {cover}
    </AuthBackground>
  );
}
