/*
 * Draws the monogram row of a bag line, with a link that opens a bubble of details above it. One
 * state flag decides whether the bubble and its arrow are drawn, and the link and the close button
 * share the toggle. The texts are put together from the line while the bubble is open. The bubble
 * belongs to the row and the arrow to the link, so their offsets must be kept in step.
 */
import { compact } from 'es-toolkit/array/compact';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { CartItem } from '@/commerce/records/cart';
import { CloseIconButton } from '@/components/IconButton/CloseIconButton';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { CART_ITEM_OPTIONS_ID_KEYS, MONOGRAMMING_TYPE_ID } from '@/foundation/constants/lineAttributes';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { parseJson } from '@/foundation/utils/parseJson';

/**
 * Both the line height of the link's text and a part of the bubble's offset, so changing it moves
 * the two together.
 */
const LINK_HEIGHT = 18;
/**
 * The bubble's bottom edge lies 18 + 13 = 31 above the bottom of the row.
 */
const TOOLTIP_GAP = 13;

/**
 * The type of monogramming is itself among the option ids, but is not shown as a detail.
 */
const DESCRIBED_OPTIONS = new Set<string>(
  CART_ITEM_OPTIONS_ID_KEYS.filter((id) => id !== MONOGRAMMING_TYPE_ID),
);

/** What the shopper chose for a monogram: its colour, style and placement, then the initials. */
function getMonogramTexts({ optionItems = [], c_cyoAttributeSets }: CartItem): string[] {
  // Reflect.get throws on anything but an object, so Object() turns null or undefined into an
  // empty one, and the initials are then undefined. A first set that parses to an object with TX
  // "ABC" gives "ABC".
  const initials: unknown = Reflect.get(Object(parseJson(c_cyoAttributeSets?.[0])), 'TX');
  // Options keep the order that they have in the line. Empty texts and missing initials are
  // dropped, so they leave no blank row.
  return compact([
    ...optionItems.filter(({ id }) => DESCRIBED_OPTIONS.has(id)).map(({ text }) => text),
    Boolean(initials) && `${string(keys.cart.initials)}: ${initials}`,
  ]);
}

export function MonogramDetails({ item }: { item: CartItem }) {
  const [isOpen, setIsOpen] = useState(false);
  // The close button exists just while the bubble is open, so there the toggle can but close it.
  const onToggleMonogrammedTooltip = () => setIsOpen(!isOpen);

  return (
    <View style={styles.row}>
      <BrandText style={styles.label}>{string(keys.cart.monogrammed)}</BrandText>
      <Pressable
        role="button"
        aria-label={string(keys.accessibilityLabels.monogramDetails)}
        aria-expanded={isOpen}
        hitSlop={HIT_SLOP}
        onPress={onToggleMonogrammedTooltip}
        style={styles.link}
      >
        <Text style={styles.linkText}>{string(keys.cart.details)}</Text>
        {isOpen && <View style={styles.arrow} />}
      </Pressable>
      {isOpen && (
        <View style={styles.tooltip}>
          <Text style={styles.tooltipText}>{getMonogramTexts(item).join('\n')}</Text>
          <CloseIconButton
            label={string(keys.accessibilityLabels.closeMonogramDetailsTooltip)}
            hitSlop={HIT_SLOP}
            onPress={onToggleMonogrammedTooltip}
            style={styles.close}
            size={10}
          />
        </View>
      )}
    </View>
  );
}

/**
 * Without "as const" the position would widen to string, which the style types do not accept.
 */
const bubble = {
  position: 'absolute',
  borderColor: palette.separatorPrimary,
  backgroundColor: palette.systemBackgroundPrimary,
} as const;

/**
 * The arrow is a square of 11 turned by 45 degrees, so its right and bottom borders form a tip
 * that points down. It starts 5 below the bubble's edge, at 26, which puts about half of it inside
 * the bubble. The zIndex of the link lifts the arrow over the bubble's border, and its alignItems
 * centres the arrow on the link.
 */
const styles = StyleSheet.create({
  row: { marginTop: TOOLTIP_GAP, flexDirection: 'row', alignItems: 'center', gap: 10 },
  label: { fontSize: textSize.small, letterSpacing: 0.5, textTransform: 'uppercase' },
  link: { zIndex: 1, alignItems: 'center' },
  linkText: fontStyle('small', { lineHeight: LINK_HEIGHT, textDecorationLine: 'underline' }),
  tooltip: {
    ...bubble,
    left: 0,
    bottom: LINK_HEIGHT + TOOLTIP_GAP,
    width: 240,
    padding: 12,
    paddingRight: 32,
    borderWidth: 1,
  },
  tooltipText: fontStyle('small', { lineHeight: 18 }),
  arrow: {
    ...bubble,
    bottom: LINK_HEIGHT + TOOLTIP_GAP - 5,
    width: 11,
    height: 11,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    transform: [{ rotate: '45deg' }],
  },
  close: { position: 'absolute', top: 0, right: 0, width: 32, height: 32 },
});
