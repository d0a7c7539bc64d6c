import { ApplePayController, type ApplePayControllerProps } from './ApplePayController';
import { ApplePayErrorSheet } from './ApplePayErrorSheet';
import { type ApplePayOptions, useApplePay } from './useApplePay';

type ApplePayContainerProps = ApplePayOptions & Omit<ApplePayControllerProps, 'applePay'>;

/** The button with its flow and its error sheet, for a place that stays on the screen throughout. */
export function ApplePayContainer({
  toggleModal,
  runAlone,
  addChanges,
  smsOptIn,
  ...button
}: ApplePayContainerProps) {
  const applePay = useApplePay({ toggleModal, runAlone, addChanges, smsOptIn });

  return (
    <>
      <ApplePayController applePay={applePay} {...button} />
      <ApplePayErrorSheet applePay={applePay} />
    </>
  );
}
