/*
 * Shows a link that opens and closes a tooltip with the store's opening hours, given as one ready
 * text. Whether it is open is each card's own state, so opening one store's hours does not close
 * another's.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CloseIconButton } from '@/components/IconButton/CloseIconButton';
import { Tooltip } from '@/components/Tooltip/Tooltip';
import { StoreLink } from '@/features/stores/StoreLink';
import { storeStyles } from '@/features/stores/storeStyles';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { textSize } from '@/foundation/theme/textSize';
import { isAndroid } from '@/foundation/utils/os';

/** A link that shows the week's hours in a tooltip above itself. */
export function StoreHours({ openHours }: { openHours: string }) {
  const [isOpen, setOpen] = useState(false);

  return (
    <View>
      <StoreLink
        aria-expanded={isOpen}
        text={string(keys.stores.storeHours)}
        onPress={() => setOpen(!isOpen)}
      />
      <Tooltip show={isOpen} positionX="left" positionY="bottom" style={styles.tooltip}>
        <Text style={[storeStyles.text, styles.hours]}>{openHours}</Text>
        <CloseIconButton
          size={12}
          label={string(keys.accessibilityLabels.closeStoreHoursTooltip)}
          hitSlop={HIT_SLOP}
          style={styles.close}
          onPress={() => setOpen(false)}
        />
      </Tooltip>
    </View>
  );
}

/**
 * `bottom: '100%'` sets the tooltip's lower edge at the top of the view around the link, and the
 * margin lifts it 12 further. The close button is taken out of the flow, so it does not narrow the
 * text; its 28 by 28 box is larger than its icon of 12 to make it easier to hit.
 */
const styles = StyleSheet.create({
  tooltip: { bottom: '100%', width: isAndroid ? 175 : 200, marginBottom: 12, padding: 12 },
  hours: { fontSize: textSize.fine, lineHeight: 15 },
  close: { position: 'absolute', top: 0, right: 0, width: 28, height: 28 },
});
