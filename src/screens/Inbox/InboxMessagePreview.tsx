import { formatDistanceToNowStrict } from 'date-fns/formatDistanceToNowStrict';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { InboxContentCard } from '@/analytics/braze/BrazeHelper';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { toInboxMessage } from '@/foundation/destinations/account';
import { useOneAtATime } from '@/foundation/hooks/useOneAtATime';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { Image } from '@/platform/image/Image';
import { usePromoCode } from './usePromoCode';

const ageOf = (seconds: number) =>
  Number.isFinite(seconds) ? formatDistanceToNowStrict(seconds * 1000, { addSuffix: true }) : '';

export function InboxMessagePreview({ inboxContentCard }: { inboxContentCard: InboxContentCard }) {
  const { image, title, shortCardDescription, created, viewed, extras } = inboxContentCard;
  const navigator = useNavigator();
  const applyPromoCode = usePromoCode(extras.promo_code);
  const { runAlone } = useOneAtATime();

  function openInboxMessage() {
    applyPromoCode();
    return navigator.open(...toInboxMessage({ inboxContentCard }));
  }

  return (
    <Pressable
      role="button"
      onPress={() => void runAlone('open', openInboxMessage)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Image source={image} contentFit="cover" style={styles.image} />
      <View style={styles.texts}>
        <Text style={[styles.title, viewed && styles.muted]}>{title}</Text>
        <Text style={[styles.small, viewed && styles.muted]}>{shortCardDescription.trim()}</Text>
        <Text style={[styles.small, styles.muted, styles.age]}>{ageOf(created)}</Text>
      </View>
    </Pressable>
  );
}

const look = getBrandObject<{ alignItems: 'flex-start' | 'center'; underTitle: number; overAge: number }>({
  vevozadurodu: { alignItems: 'flex-start', underTitle: 2, overAge: 4 },
  tamsel: { alignItems: 'center', underTitle: 5, overAge: 10 },
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: look.alignItems, gap: 15, padding: 20 },
  pressed: { opacity: 0.7 },
  image: { width: 100, height: 100, backgroundColor: palette.imageBackground },
  texts: { flex: 1 },
  title: fontStyle('large', {
    fontSize: 20,
    lineHeight: 24,
    letterSpacing: 0,
    marginBottom: look.underTitle,
  }),
  small: fontStyle('small', { fontSize: 13, lineHeight: 18, letterSpacing: 0.2 }),
  muted: { color: palette.textSecondary },
  age: { marginTop: look.overAge },
});
