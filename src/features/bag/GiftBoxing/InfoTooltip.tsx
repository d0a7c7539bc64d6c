/*
 * Shows an icon button and, beside it, a half sheet that the button opens. A single visibility
 * flag joins the two: a press sets it and the sheet's close callback clears it. The caller
 * supplies the words and may restyle the button and icon, while the sheet's own layout is fixed
 * here.
 */
import { useState } from 'react';
import {
  type ImageSourcePropType,
  type ImageStyle,
  type Insets,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { HalfSheetModal } from '@/components/HalfSheetModal/HalfSheetModal';
import { ModalBody, ModalTitle } from '@/components/HalfSheetModal/modalParts';
import { IconButton } from '@/components/IconButton/IconButton';
import { assetsImages } from '@/foundation/theme/images/assetsImages';

export interface TooltipLook {
  /**
   * Placed after the default style in the array, as iconStyles is, so the caller wins where both
   * set a property: a width given here replaces the 40.
   */
  containerStyles?: StyleProp<ViewStyle>;
  iconSource?: ImageSourcePropType;
  iconStyles?: StyleProp<ImageStyle>;
  tooltipHitSlop?: Insets;
}

interface InfoTooltipProps extends TooltipLook {
  label: string;
  /**
   * Without a title the sheet has no heading, and the label serves as its accessibility name.
   */
  title?: string;
  body: string;
}

/** An information icon that opens its explanation in a half sheet. */
export function InfoTooltip({ label, title, body, ...look }: InfoTooltipProps) {
  const [isVisible, setIsVisible] = useState(false);

  return (
    <>
      <IconButton
        label={label}
        source={look.iconSource ?? assetsImages.exclamationMarkLight}
        hitSlop={look.tooltipHitSlop}
        onPress={() => setIsVisible(true)}
        style={[styles.button, look.containerStyles]}
        iconStyle={[styles.icon, look.iconStyles]}
      />
      <HalfSheetModal
        isVisible={isVisible}
        accessibilityLabel={title ?? label}
        onCloseModal={() => setIsVisible(false)}
        mainContentStyles={styles.sheet}
      >
        {!!title && <ModalTitle>{title}</ModalTitle>}
        <ModalBody>{body}</ModalBody>
      </HalfSheetModal>
    </>
  );
}

const styles = StyleSheet.create({
  button: { width: 40, height: 40 },
  icon: { width: 20, height: 20 },
  sheet: { minHeight: 210, paddingHorizontal: 30 },
});
