/*
 * Wraps the icon chooser in a full-screen modal page with a background picture and a close button.
 * The brand decides the content: one brand gets the chooser, the other just the page around it.
 * Closing calls resolve without a value.
 */
import { StyleSheet, View } from 'react-native';
import { CloseIconButton } from '@/components/IconButton/CloseIconButton';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { useTopBarHeight } from '@/foundation/hooks/useTopBarHeight';
import { keys, string } from '@/foundation/i18n/i18n';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { palette } from '@/foundation/theme/palette';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { Image } from '@/platform/image/Image';
import { ChangeAppIcon } from './ChangeAppIcon';

function ChangeAppIconPage({ resolve }: ModalProps) {
  const top = useTopBarHeight() + 21;
  return (
    <View style={styles.page}>
      <Image source={assetsImages.changeAppIconBg} contentFit="cover" style={StyleSheet.absoluteFill} />
      {getBrandObject({ vevozadurodu: <ChangeAppIcon />, tamsel: null })}
      <CloseIconButton
        size={13}
        hitSlop={HIT_SLOP}
        style={[styles.close, { top }]}
        onPress={() => resolve()}
      />
    </View>
  );
}

/**
 * The label is looked up once, as this module loads, not at each showing.
 */
export const ChangeAppIconModal = makeModal(ChangeAppIconPage, {
  presentationStyle: 'fullScreen',
  accessibilityLabel: string(keys.changeAppIcon.banner.title),
});

/**
 * Margin and padding cancel out: the button's box grows by 12 on each side, while its content
 * stays 21 from the right edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
  close: { position: 'absolute', right: 21, margin: -12, padding: 12 },
});
