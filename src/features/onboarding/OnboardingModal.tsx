/*
 * Puts the brand's onboarding pages into a full-screen modal that stays until a final choice is
 * made. The handler for that choice is built here and handed down to the pages together with the
 * route path.
 */
import { useEffect } from 'react';
import { withBrand } from '@/foundation/brand/withBrand';
import { keys, string } from '@/foundation/i18n/i18n';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { backHandler } from '@/platform/backHandler/backHandler';
import { Navigation } from '@/platform/navigation/Navigation';
import { TamselOnboardingComponent } from './TamselOnboardingComponent';
import { useFinalChoice } from './useFinalChoice';
import { VevozaDuroduOnboardingComponent } from './VevozaDuroduOnboardingComponent';

/**
 * Tamsel's variant comes first, the other brand's second; swapped, the brands would show each
 * other's pages.
 */
const OnboardingComponent = withBrand(TamselOnboardingComponent, VevozaDuroduOnboardingComponent);

interface OnboardingProps extends ModalProps {
  currentScreenRoutePath: string;
}

function Onboarding({ componentId, currentScreenRoutePath, reject }: OnboardingProps) {
  // A guest's path closes the modal through reject, after a delay. Signing in and joining get a
  // callback that dismisses all modals instead.
  const handleNavTo = useFinalChoice(currentScreenRoutePath, reject);

  // Only a final choice loads the start data, so Android's back key must not lead past it.
  useEffect(() => backHandler.onPress(() => Navigation.isVisible(componentId)), [componentId]);

  return <OnboardingComponent currentScreenRoutePath={currentScreenRoutePath} handleNavTo={handleNavTo} />;
}

export const OnboardingModal = makeModal<void, OnboardingProps>(Onboarding, {
  presentationStyle: 'fullScreen',
  accessibilityLabel: string(keys.welcome.title),
  navigationOptions: {
    modal: { mustBeFinished: true },
    statusBar: { style: 'light', backgroundColor: 'black' },
    animations: { showModal: { enabled: false } },
  },
});
