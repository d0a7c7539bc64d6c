/*
 * Shows a try-on button once the camera is available and the feature flag has come back as on. A
 * press reports the use to analytics and to Braze, then starts the camera.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { BrazeFeatureFlags, brazeFeatureEnabled } from '@/analytics/braze/brazeFeatureEnabled';
import { pdpViewInARAnalyticsEvent } from '@/analytics/events/product';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { fontTextMedium } from '@/foundation/theme/fonts';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { textSize } from '@/foundation/theme/textSize';
import { recordFailure } from '@/platform/failures/recordFailure';
import { arCamera } from '@/platform/vendors/arCamera/arCamera';

interface Props {
  snapSKU: string;
  arButtonText?: string;
}

/** Opens the try-on camera. It shows only for shoppers whose feature flag is on. */
export function SnapARButton({ snapSKU, arButtonText }: Props) {
  // Starts as off, so nothing appears while the answer is pending.
  const [isEnabled, setEnabled] = useState(false);

  // Asks once per mount, so a later change of the flag shows only after mounting again. Without a
  // camera the flag is not requested, and a failed request is recorded and leaves the button
  // hidden.
  useEffect(() => {
    if (arCamera.isAvailable)
      brazeFeatureEnabled(BrazeFeatureFlags.AR_BUTTON).then(setEnabled, recordFailure);
  }, []);

  if (!isEnabled) return null;

  // Opening does not wait for the analytics event, and the Braze report is skipped if there is no
  // instance. The result of starting the camera goes back to the button.
  const openCamera = () => {
    void pdpViewInARAnalyticsEvent(snapSKU);
    BrazeAnalyticsSingleton.getInstance()?.logArUse();
    return arCamera.start();
  };

  return (
    <CTAButton
      type={CTAButtonTypes.secondary}
      text={arButtonText}
      icon={assetsImages.arIcon}
      iconStyle={styles.icon}
      handleOnPress={openCamera}
      style={styles.button}
      styleText={styles.text}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    bottom: 20,
    alignSelf: 'center',
    width: 141,
    height: 36,
    borderRadius: 18,
    borderWidth: 0,
  },
  icon: { width: 16, height: 16, marginRight: 8 },
  text: {
    fontFamily: fontTextMedium,
    fontSize: textSize.label,
    lineHeight: 18,
    letterSpacing: 0,
    textTransform: 'none',
  },
});
