import { useRef } from 'react';
import {
  type LoginBarChoice,
  LoginBarModal,
  type LoginBarModalHandle,
} from '@/features/signIn/LoginBarModal';
import { useBottomBarHeight } from '@/foundation/hooks/useBottomBarHeight';
import { useDebouncedOpening } from '@/foundation/hooks/useDebouncedOpening';
import type { DynatraceAction } from '@/platform/vendors/dynatrace/types';

/** iOS cannot present a modal while a sheet is still leaving. */
export const SHEET_LEAVING_MS = 800;

interface Options {
  title: string;
  subTitle: string;
  openSignInModal: (action: DynatraceAction) => void;
  openJoinNowModal: (action: DynatraceAction) => void;
}

/** The sheet that stands between a guest and the quiz. */
export function useLoginBar({ openSignInModal, openJoinNowModal, ...texts }: Options) {
  const sheet = useRef<LoginBarModalHandle>(null);
  const bottomBarHeight = useBottomBarHeight();
  const onPressLoginBarCta = useDebouncedOpening(
    (choice: LoginBarChoice, action: DynatraceAction) =>
      choice === 'sign-in' ? openSignInModal(action) : openJoinNowModal(action),
    SHEET_LEAVING_MS,
  );

  return {
    openLoginBar: () => sheet.current?.openModal(),
    loginBar: (
      <LoginBarModal
        {...texts}
        ref={sheet}
        bottomBarHeight={bottomBarHeight}
        handlePressLoginBarCta={onPressLoginBarCta}
      />
    ),
  };
}
