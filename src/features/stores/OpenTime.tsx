import { type StyleProp, Text, type TextStyle } from 'react-native';
import { keys, string } from '@/foundation/i18n/i18n';
import { storeStyles } from './storeStyles';

/** When a store closes today. Nothing when its hours do not say. */
export function OpenTime({ time, style }: { time?: string; style?: StyleProp<TextStyle> }) {
  if (!time) return null;
  return (
    <Text style={[storeStyles.openTime, style]}>
      {time === 'CLOSED' ? string(keys.stores.closed) : string(keys.stores.openTime, { time })}
    </Text>
  );
}
