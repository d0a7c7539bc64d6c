/*
 * Renders one inbox row with picture, title, short text and age, and opens the full message on a
 * press. The same press first offers the card's promo code, if it has one, to the bag. Messages
 * already viewed get a muted title and text. Spacing depends on the environment name, which is
 * looked at once, when the module loads.
 */
import { formatDistanceToNowStrict } from 'date-fns/formatDistanceToNowStrict';
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { InboxContentCard } from '@/analytics/braze/BrazeHelper';
import { toInboxMessage } from '@/foundation/destinations/account';
import { logError } from '@/foundation/errors/logError';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { env } from '@/framework/env/env';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { Image } from '@/platform/image/Image';
import { LimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { applyPromo } from '@/state/cart/promos';
import { useAppStore } from '@/state/hooks';
import { getActivePromo } from '@/state/selectors/cart';

/**
 * `seconds` is a Unix time, and date-fns wants milliseconds, so 1700000000 becomes 1700000000000.
 * An undefined or NaN time gives an empty text, since date-fns throws on an invalid date.
 */
const ageOf = (seconds: number) =>
  Number.isFinite(seconds) ? formatDistanceToNowStrict(seconds * 1000, { addSuffix: true }) : '';

/** Gives a function that sends the code to a bag that lacks it, once at most and without a word to the shopper. */
function usePromoCode(code: string | undefined): () => void {
  // Takes the store itself and not a selector, so the bag is read at the moment of the press and
  // its changes don't render the row again.
  const { dispatch, getState } = useAppStore();
  // A ref outlives renders without causing any; it belongs to one mounted row, so a row mounted
  // anew starts with false.
  const wasSent = useRef(false);

  return function applyPromoCode() {
    if (!code || wasSent.current || getActivePromo(getState()).some((promo) => promo.code === code)) return;
    // Set before the request goes out, so a second press while it is pending sends nothing. It
    // stays set after a failure too, which is only logged.
    wasSent.current = true;
    applyPromo(dispatch, code).catch(logError);
  };
}

export function InboxMessagePreview({ inboxContentCard }: { inboxContentCard: InboxContentCard }) {
  const { id, image, title, shortCardDescription, created, viewed, extras } = inboxContentCard;
  const navigator = useNavigator();
  const applyPromoCode = usePromoCode(extras.promo_code);

  // The message opens at once, without waiting for the promo request, so a slow or failed one
  // doesn't hold up the shopper.
  function openInboxMessage() {
    applyPromoCode();
    void navigator.open(...toInboxMessage({ cardId: id }));
  }

  return (
    <Pressable
      role="button"
      onPress={openInboxMessage}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Image source={image} contentFit="cover" style={styles.image} />
      <View style={styles.texts}>
        <LimitedText maxFontSizeMultiplier={maxGrowth.title} style={[styles.title, viewed && styles.muted]}>
          {title}
        </LimitedText>
        <Text style={[styles.small, viewed && styles.muted]}>{shortCardDescription.trim()}</Text>
        <Text style={[styles.small, styles.muted, styles.age]}>{ageOf(created)}</Text>
      </View>
    </Pressable>
  );
}

// Only the main brand's test environments are named after it, so the shipped app has airy rows in both brands.
const isAiry = !env.app.envName.includes('qm');

/**
 * With 'qm' in the environment name the texts start at the top of the row without extra margins.
 * Otherwise they are centred against the picture, with 5 below the title and 10 above the age.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: isAiry ? 'center' : 'flex-start', gap: 15, padding: 20 },
  pressed: { opacity: 0.7 },
  image: { width: 100, height: 100, backgroundColor: palette.imageBackground },
  texts: { flex: 1 },
  title: fontStyle('large', {
    fontSize: textSize.heading,
    lineHeight: 24,
    letterSpacing: 0,
    marginBottom: isAiry ? 5 : 0,
  }),
  small: fontStyle('small', { fontSize: textSize.body, lineHeight: 18, letterSpacing: 0.2 }),
  muted: { color: palette.textSecondary },
  age: { marginTop: isAiry ? 10 : 0 },
});
