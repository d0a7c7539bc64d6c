/*
 * Wraps a screen and passes it flags for the Apple Pay buttons plus a handler for the setup press.
 * An effect asks `ApplePay` what to offer and stores the answer in state; a successful setup
 * replaces it with `PAY`.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { Alert } from '@/qvcomponents/Alert';
import { tr, trKeys } from '@/qvcomponents/translations';
import { ApplePay } from './ApplePay';

interface WalletButtons {
  showApplePayButton?: boolean;
  showApplePaySetupButton?: boolean;
}

export interface DigitalWalletProps extends WalletButtons {
  applePaySetupPress: () => void;
}

/**
 * Both flags are set in each constant, so storing one fully replaces the other.
 */
const PAY: WalletButtons = { showApplePayButton: true, showApplePaySetupButton: false };
const SET_UP: WalletButtons = { showApplePayButton: false, showApplePaySetupButton: true };

/**
 * `isEnabled` is asked first because `hasActiveCard` may reject.
 */
async function buttonsToOffer(applePay: ApplePay): Promise<WalletButtons | undefined> {
  if (!applePay.isEnabled()) return undefined;
  if (await applePay.hasActiveCard()) return PAY;
  return applePay.canCallSetup() ? SET_UP : undefined;
}

/** Tells a screen whether to offer an Apple Pay button, or one that sets Apple Pay up. */
export function withDigitalWallet<Props extends object>(Wrapped: ComponentType<Props & DigitalWalletProps>) {
  return function DigitalWalletProvider(props: Props & { applePayMerchantIdentifier: string }) {
    // Created once per mounted screen; a later change of identifier does not replace it.
    const [applePay] = useState(() => new ApplePay(props.applePayMerchantIdentifier));
    const [buttons, setButtons] = useState<WalletButtons>();

    useEffect(() => {
      buttonsToOffer(applePay).then(setButtons, () => setButtons(undefined));
    }, [applePay]);

    const applePaySetupPress = async () => {
      // A rejected setup counts as false, so both kinds of failure end in the same alert.
      if (await applePay.setupApplePay().catch(() => false)) setButtons(PAY);
      else Alert.alert(tr.string(trKeys.keldane.cart.digitalWallet.appleError));
    };

    return <Wrapped {...props} {...buttons} applePaySetupPress={applePaySetupPress} />;
  };
}
