/*
 * Lays an account page out in the shared screen wrapper, with a top bar whose background and title
 * opacity follow the animation its caller passes in.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import type { useHeaderOpacityAnimation } from '@/foundation/hooks/useHeaderOpacityAnimation';
import { keys, string } from '@/foundation/i18n/i18n';
import { useCanPop } from '@/platform/navigation/hooks';

/**
 * Picked from the wrapper's own props, so the types stay in step.
 */
interface AccountFrameProps extends Pick<ComponentProps<typeof ScreenWrapper>, 'scroll' | 'scrollViewProps'> {
  componentId: string;
  animation: ReturnType<typeof useHeaderOpacityAnimation>;
}

/** A page under a top bar that fades in as the page scrolls. */
export function AccountFrame({ animation, ...props }: PropsWithChildren<AccountFrameProps>) {
  // With nothing to go back to, the back button is hidden.
  const canPop = useCanPop(props.componentId);
  // The fixed props follow the spread, so a caller cannot override them.
  return (
    <ScreenWrapper
      {...props}
      fullScreen
      skipLoader
      needInSafeArea={false}
      keyboardAvoidingViewProps={{ enabled: false }}
      screenTitle={string(keys.screenTitles.account)}
      headerComponentProps={{
        displayTitle: true,
        hideBackButton: !canPop,
        animatedStyles: { backgroundColor: animation.customTopBarBg },
        animatedTextStyles: { opacity: animation.headerOpacity },
      }}
    />
  );
}
