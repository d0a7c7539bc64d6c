/*
 * Draws a picture with text laid over it and opens its link on a press. In a quiz the same press
 * first reports the chosen answer. The overlay's text also serves as the label for screen readers,
 * with a general label where there is none.
 */
import { memo } from 'react';
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { quizSelectionAnalyticsEvent } from '@/analytics/events/engagement';
import { cdnSwap } from '@/commerce/engagement/cdnSwap';
import type { TextOverlay } from '@/commerce/records/engagement';
import { useLink } from '@/features/engagement/actions/useLink';
import { keys, string } from '@/foundation/i18n/i18n';
import { type ImageFields, imageFrame } from './imageFrame';
import { OverlayBox, overlayText } from './OverlayBox';
import { Picture } from './Picture';
import { Touchable } from './Touchable';

interface ImageWithOverlayProps extends ImageFields {
  textOverlay?: TextOverlay;
  imageBackgroundStyle?: StyleProp<ImageStyle>;
  innerTextContainerStyle?: StyleProp<ViewStyle>;
  /** The story is a quiz, and this picture one of its answers. */
  quizName?: string;
}

export const ImageWithOverlay = memo(function ImageWithOverlay(props: ImageWithOverlayProps) {
  const { textOverlay, quizName } = props;
  // Undefined without a link, and the touchable then gets no handler. A quiz picture that has no
  // link therefore reports no answer either.
  const openLink = useLink(props.link);
  const source = cdnSwap(props.source);
  // Without a picture the overlay isn't drawn either, as it lies inside the picture.
  if (!source) return null;

  const onPress = () => {
    // The answer is known by the text of the first overlay item, and is undefined if there are no
    // items. It is reported before the link opens.
    if (quizName) quizSelectionAnalyticsEvent(quizName, textOverlay?.items?.[0]?.text);
    openLink?.();
  };

  return (
    <Touchable
      onPress={openLink && onPress}
      label={overlayText(textOverlay) ?? string(keys.accessibilityLabels.contentImageCard)}
      activeOpacity={0.7}
      style={props.containerStyle}
    >
      <Picture
        uri={source.uri}
        resizeMode={props.resizeMode}
        style={imageFrame(props)}
        imageStyle={props.imageBackgroundStyle}
        words={textOverlay?.enabled ? textOverlay.items : undefined}
      >
        <OverlayBox
          fullWidth
          textOverlay={textOverlay}
          host={props}
          innerStyle={props.innerTextContainerStyle}
        />
      </Picture>
    </Touchable>
  );
});
