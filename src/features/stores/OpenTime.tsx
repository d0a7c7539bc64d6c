import { type StyleProp, Text, type TextStyle } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { storeStyles } from './storeStyles';

interface Props {
  time?: string;
  /** Words the closing time of a store that is open, in place of the usual words. */
  wording?: (time: string) => string;
  style?: StyleProp<TextStyle>;
}

const openUntil = (time: string) => string(keys.stores.openTime, { time });

/** When a store closes today. Nothing when its hours do not say. */
export function OpenTime({ time, wording = openUntil, style }: Props) {
  if (!time) return null;
  return (
    <Text style={[storeStyles.openTime, style]}>
      {time === 'CLOSED' ? string(keys.stores.closed) : wording(time)}
    </Text>
  );
}
