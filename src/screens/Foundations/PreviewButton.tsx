/*
 * Shows a sample component in a modal of its own, opened by a button with the same title. The
 * button builds a modal around the sample once and hands it to showModal on a press. Inside, the
 * close icon and the sample's own onClose end in the same call to reject, so a sample can close
 * its modal without knowing about the modal framework.
 */
import { type ComponentType, useMemo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { CloseIconButton } from '@/components/IconButton/CloseIconButton';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontText, fontTextMedium } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { useModals } from '@/framework/modals/useModals';
import { SafeAreaView } from '@/platform/safeArea/safeArea';
import { ScrollView } from '@/platform/scroll/ScrollView';

interface Preview {
  title: string;
  Sample: ComponentType<{ onClose: () => void }>;
}

function PreviewModal({ title, Sample, reject }: Preview & ModalProps) {
  // Wrapped so that reject gets no argument; passed straight to onPress it would receive the press
  // event.
  const close = () => reject();
  return (
    <SafeAreaView style={styles.modal}>
      <View style={styles.fill}>
        <CloseIconButton style={styles.close} onPress={close} />
        <View style={styles.heading}>
          <Text style={styles.label}>{string(keys.foundations.previewModal.preview)}</Text>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
        </View>
        <ScrollView contentContainerStyle={styles.sample}>
          <Sample onClose={close} />
        </ScrollView>
      </View>
    </SafeAreaView>
  );
}

/**
 * makeModal returns a new modal on each call, so the result is kept until Sample or title changes.
 * Pass a component defined at module level as Sample: one created inline would be a new value on
 * each render and rebuild the modal.
 */
const usePreviewModal = (Sample: Preview['Sample'], title: string) =>
  useMemo(
    () =>
      makeModal((props: ModalProps) => <PreviewModal {...props} title={title} Sample={Sample} />, {
        accessibilityLabel: title,
      }),
    [Sample, title],
  );

/** A button that shows a sample on its own, in a modal of the same title. */
export function PreviewButton({ title, Sample }: Preview) {
  const { showModal } = useModals();
  const modal = usePreviewModal(Sample, title);
  return <CTAButton text={title} handleOnPress={() => void showModal(modal).catch(logError)} />;
}

/**
 * The close button is positioned absolutely and so takes no room in the column. Its zIndex keeps
 * it above the heading, which comes later in the tree and would otherwise be drawn over it where
 * they overlap.
 */
const styles = StyleSheet.create({
  modal: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
  fill: { flex: 1 },
  close: {
    position: 'absolute',
    top: 16,
    right: 16,
    zIndex: 1,
    width: 60,
    minHeight: 60,
    alignItems: 'flex-end',
  },
  heading: { width: '80%', alignSelf: 'center', gap: 4, marginTop: 60, marginBottom: 50 },
  label: { fontFamily: fontText, fontSize: textSize.label, textAlign: 'center', color: palette.textPrimary },
  title: {
    fontFamily: fontTextMedium,
    fontSize: textSize.sheetTitle,
    textAlign: 'center',
    color: palette.textPrimary,
  },
  sample: { alignItems: 'center', paddingBottom: 20 },
});
