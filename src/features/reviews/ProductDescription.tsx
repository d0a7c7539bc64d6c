/*
 * Shows text cut to a number of lines, with a link that opens and closes it when it is tall
 * enough. The decision rests on the height that the layout reports after the first render, so
 * neither link nor fade appears before that.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TextLink } from '@/components/TextLink/TextLink';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { palette } from '@/foundation/theme/palette';
import { LinearGradient } from '@/platform/gradient/LinearGradient';

const COLLAPSED_LINES = 10;
const VISIBLE_TEXT_HEIGHT = 100;
/**
 * Repeating the last colour holds the lower part of the gradient at the background colour, behind
 * the link.
 */
const FADE = [
  'rgba(255, 255, 255, 0)',
  palette.systemBackgroundPrimary,
  palette.systemBackgroundPrimary,
] as const;

/** A review's text. A long one fades out until it is opened. */
export function ProductDescription({ description }: { description: string }) {
  const [isMore, setIsMore] = useState(false);
  const [height, setHeight] = useState(0);
  // With a line height of 23, four lines measure 92 and stay plain, while five measure 115 and
  // count as long. Opening the text does not make it shorter, so the link remains for closing it.
  const isLong = height > VISIBLE_TEXT_HEIGHT;

  return (
    <View>
      <Text
        numberOfLines={isMore ? undefined : COLLAPSED_LINES}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={styles.text}
      >
        {description}
      </Text>
      {isLong && !isMore && <LinearGradient colors={FADE} style={styles.fade} />}
      {isLong && (
        <TextLink
          text={isMore ? 'Read Less' : 'Read More'}
          onPress={() => setIsMore(!isMore)}
          style={isMore ? styles.belowText : styles.overFade}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  text: fontStyle('base', { fontWeight: '400', lineHeight: 23, letterSpacing: 0.2 }),
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 100 },
  overFade: { position: 'absolute', left: 0, bottom: 4 },
  belowText: { alignSelf: 'flex-start', marginTop: 10 },
});
