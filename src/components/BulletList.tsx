import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

interface BulletProps {
  text: string;
  textStyle: StyleProp<TextStyle>;
}

/** One point of a list, with `children` after its text. */
export const Bullet = ({ text, textStyle, children }: PropsWithChildren<BulletProps>) => (
  <View role="listitem" style={styles.bullet}>
    <Text aria-hidden style={textStyle}>
      •
    </Text>
    <Text style={[textStyle, styles.text]}>{text}</Text>
    {children}
  </View>
);

interface BulletListProps extends Pick<BulletProps, 'textStyle'> {
  items: readonly string[];
  /** Sets the gap between the points. */
  style: StyleProp<ViewStyle>;
}

export function BulletList({ items, textStyle, style }: BulletListProps) {
  // Two points may read the same.
  const bullets = items.map((text, place) => ({ text, place }));

  return (
    <View role="list" style={style}>
      {bullets.map(({ text, place }) => (
        <Bullet key={place} text={text} textStyle={textStyle} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bullet: { flexDirection: 'row', gap: 10 },
  text: { flexShrink: 1 },
});
