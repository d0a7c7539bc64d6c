import { StyleSheet, View } from 'react-native';
import { CustomModalTopBar } from '@/components/FullScreenModal/CustomModalTopBar';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { Modal } from '@/platform/modal/Modal';
import { getRootInsets } from '@/platform/safeArea/safeArea';
import { WebView } from '@/platform/webView/WebView';

interface KlarnaTermsProps {
  uri: string;
  isVisible: boolean;
  onClose: () => void;
}

export function KlarnaTerms({ uri, isVisible, onClose }: KlarnaTermsProps) {
  const label = string(keys.klarna.termsTitle);
  const { top, bottom } = getRootInsets();

  return (
    <Modal
      visible={isVisible}
      animationType="slide"
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={label}
      onRequestClose={onClose}
    >
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <CustomModalTopBar closeButtonHandler={onClose} />
        <WebView label={label} source={{ uri }} androidLayerType="software" startInLoadingState />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
});
