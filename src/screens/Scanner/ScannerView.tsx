/*
 * Decides what the shopper sees while scanning: a spinner, a notice, a button to allow the camera,
 * or the camera itself. The state lives in two hooks, and this view joins them: what the camera
 * reads goes to the lookup, and its status goes to the camera access.
 */
import { StyleSheet, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { Spinner } from '@/components/Loading/Spinner';
import { storeStyles } from '@/features/stores/storeStyles';
import { keys, string } from '@/foundation/i18n/i18n';
import { AlertText } from '@/foundation/theme/AlertText';
import { palette } from '@/foundation/theme/palette';
import { BarcodeCamera } from '@/platform/barcodeCamera/BarcodeCamera';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { useBarcodeLookup } from './useBarcodeLookup';
import { useCameraAccess } from './useCameraAccess';

export function ScannerView() {
  const { isPermitted, onAllowCameraAccess, onCameraStatusChange } = useCameraAccess();
  const { isLoading, notice, onBarCodeRead, onScanBarcode } = useBarcodeLookup();
  const isInView = useIsInView();

  // The order of these checks matters. A lookup or a notice takes the camera off the screen, so no
  // further code is read until the shopper asks to scan again.
  if (isLoading) {
    return <Spinner size="large" color={palette.buttonPrimary} style={styles.fill} />;
  }
  if (notice) {
    return (
      <View style={styles.panel}>
        <AlertText style={[storeStyles.heading, storeStyles.centred]}>{notice}</AlertText>
        <CTAButton text={string(keys.scanner.scanBarcode)} handleOnPress={onScanBarcode} />
      </View>
    );
  }
  // The comparison is with false because undefined means that no answer has come yet; a plain
  // negation would flash the button before it does.
  if (isPermitted === false) {
    return (
      <View style={styles.panel}>
        <CTAButton text={string(keys.scanner.allowCameraAccess)} handleOnPress={onAllowCameraAccess} />
      </View>
    );
  }
  // Under the product's page the camera would go on reading the same code.
  if (!isPermitted || !isInView) return null;
  return (
    <BarcodeCamera onBarCodeRead={onBarCodeRead} onStatusChange={onCameraStatusChange} style={styles.fill} />
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  panel: { flex: 1, justifyContent: 'center', gap: 30, paddingHorizontal: 30 },
});
