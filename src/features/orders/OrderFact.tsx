import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { fontText, fontTextMedium } from '@/foundation/theme/fonts';
import { textSize } from '@/foundation/theme/textSize';

interface OrderFactProps {
  /** With the blanks that part it from the value. */
  label: string;
  value: string | undefined;
  labelStyle?: StyleProp<TextStyle>;
}

/** A label and its value on one line. Nothing is drawn without a value. */
export function OrderFact({ label, value, labelStyle }: OrderFactProps) {
  if (!value) return null;
  return (
    <Text style={styles.line}>
      <Text style={[styles.label, labelStyle]}>{label}</Text>
      {value}
    </Text>
  );
}

const styles = StyleSheet.create({
  line: fontStyle('small', { fontFamily: fontText, fontSize: textSize.body, lineHeight: 22 }),
  label: { fontFamily: fontTextMedium },
});
