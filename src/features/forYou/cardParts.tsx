/*
 * Holds the parts that the app's own cards share: their props, the gap between them, and a title
 * row, link and button that take the editors' colour. A colour that is missing or empty gives way
 * to one from the palette.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CTAButton, type CTAButtonProps } from '@/components/CTAButton/CTAButton';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { StoreLink, type StoreLinkProps } from '@/features/stores/StoreLink';
import { storeStyles } from '@/features/stores/storeStyles';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';

/** What the feed gives each of the app's own cards: the fields of the category that placed it. */
export interface CustomCardProps {
  options?: { headerColor?: string };
}

/** The space that parts one card from the next. */
export const CARD_GAP = 56;

interface Lettered {
  /** The editors' colour, which suits the picture behind the card. */
  color: string | undefined;
}

type CardLinkProps = Lettered & Pick<StoreLinkProps, 'text' | 'onPress' | 'dtActionName'>;

/**
 * The colour is taken out of the props first, so that it reaches StoreLink as a text style and not
 * as a prop.
 */
export const CardLink = ({ color, ...link }: CardLinkProps) => (
  <StoreLink {...link} textStyle={{ color: color || palette.textPrimary }} />
);

/**
 * The link is drawn only if onViewAll is given. Its colour is settled here, so without an editors'
 * colour it is textSecondary and CardLink's own textPrimary does not come into play.
 */
export function CardTitleRow({
  title,
  color,
  onViewAll,
}: Lettered & { title: string; onViewAll?: () => void }) {
  return (
    <View style={styles.titleRow}>
      <Text
        role="heading"
        style={[storeStyles.heading, styles.title, { color: color || palette.textPrimary }]}
      >
        {title}
      </Text>
      {onViewAll ? (
        <View>
          <CardLink
            text={string(keys.forYou.wishlist.viewAll)}
            color={color || palette.textSecondary}
            onPress={onViewAll}
          />
        </View>
      ) : null}
    </View>
  );
}

/**
 * Type, spinner colour and text style come after the spread, so a caller cannot replace them. The
 * caller's style is merged last instead and can override the border and the transparent ground.
 */
export function CardButton({ color, style, ...button }: Lettered & CTAButtonProps) {
  const ink = color || palette.buttonBorderSecondary;
  return (
    <CTAButton
      {...button}
      type={CTAButtonTypes.secondary}
      activityIndicatorColor={ink}
      styleText={{ color: ink }}
      style={[styles.button, { borderColor: ink }, style]}
    />
  );
}

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 16 },
  title: { flex: 1 },
  button: { backgroundColor: 'transparent' },
});
