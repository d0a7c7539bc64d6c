import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { palette } from '@/foundation/theme/palette';
import type { ModalOptions } from '@/framework/modals/makeModal';
import { SafeAreaView } from '@/platform/safeArea/safeArea';
import {
  CustomModalTopBar,
  type CustomModalTopBarProps,
} from '@/src/components/FullScreenModal/CustomModalTopBar';

export const providerModalOptions = (accessibilityLabel: string): ModalOptions => ({
  presentationStyle: 'fullScreen',
  accessibilityLabel,
});

/** A payment provider's page under a top bar. */
export const ProviderModalFrame = ({
  children,
  ...bar
}: CustomModalTopBarProps & { children: ReactNode }) => (
  <SafeAreaView style={styles.modal}>
    <CustomModalTopBar showBottomBorder {...bar} />
    {children}
  </SafeAreaView>
);

const styles = StyleSheet.create({
  modal: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
});
