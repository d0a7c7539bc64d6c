/*
 * Pairs the login sheet with a function that opens it, joined by a ref, so a screen has to render
 * loginBar for openLoginBar to have an effect. The guest's choice on the sheet leads to one of two
 * callbacks.
 */
import { useRef } from 'react';
import { LoginBarModal, type LoginBarModalHandle } from '@/features/signIn/LoginBarModal';
import { useBottomBarHeight } from '@/foundation/hooks/useBottomBarHeight';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';

interface Options {
  title: string;
  subTitle: string;
  openSignInModal: (action: DynatraceAction) => void;
  openJoinNowModal: (action: DynatraceAction) => void;
}

/** The sheet that stands between a guest and the quiz. */
export function useLoginBar({ openSignInModal, openJoinNowModal, ...texts }: Options) {
  // Empty until the sheet is mounted, and opening it before then does nothing.
  const sheet = useRef<LoginBarModalHandle>(null);
  const bottomBarHeight = useBottomBarHeight();

  // Any choice other than sign-in leads to joining.
  return {
    openLoginBar: () => sheet.current?.openModal(),
    loginBar: (
      <LoginBarModal
        {...texts}
        ref={sheet}
        bottomBarHeight={bottomBarHeight}
        handlePressLoginBarCta={(choice, action) =>
          choice === 'sign-in' ? openSignInModal(action) : openJoinNowModal(action)
        }
      />
    ),
  };
}
