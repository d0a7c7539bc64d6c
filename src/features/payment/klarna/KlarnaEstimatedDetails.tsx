import {
  Image,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { HIT_SLOP } from '@/foundation/constants/layout';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { assetsImages } from '@/foundation/theme/images/assetsImages';
import { textSize } from '@/foundation/theme/textSize';
import { useModals } from '@/framework/modals/useModals';
import { useKlarnaInstalment } from './useKlarnaInstalment';

interface KlarnaEstimatedDetailsProps {
  containerStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
  linkTextStyles?: StyleProp<TextStyle>;
  /** Wraps the showing of the information page, for a host that has to make way for it. */
  makeWayFor?: (show: () => Promise<void>) => Promise<void>;
}

export function KlarnaEstimatedDetails({
  containerStyles,
  textStyles,
  linkTextStyles,
  makeWayFor = (show) => show(),
}: KlarnaEstimatedDetailsProps) {
  const value = useKlarnaInstalment();
  const modals = useModals();

  const showInfo = () => modals.showModal(import('./KlarnaInfoModal').then((code) => code.KlarnaInfoModal));

  return (
    <View style={[styles.row, containerStyles]}>
      <Text style={[styles.text, textStyles]}>{string(keys.cart.klarna, { value })}</Text>
      <Image
        source={assetsImages.klarnaLogoCropped}
        accessible
        role="img"
        aria-label={string(keys.klarna.title)}
        resizeMode="contain"
        style={styles.logo}
      />
      <Pressable role="button" hitSlop={HIT_SLOP} onPress={() => makeWayFor(showInfo).catch(logError)}>
        <Text style={[styles.text, styles.link, linkTextStyles]}>{string(keys.cart.learnMore)}</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  text: fontStyle('small', { fontSize: textSize.label, lineHeight: 24 }),
  logo: { width: 46, height: 10, marginRight: 6 },
  link: { textDecorationLine: 'underline' },
});
