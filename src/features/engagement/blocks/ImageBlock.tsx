/*
 * Draws a single image, sized by imageFrame, that opens its link when pressed.
 */
import { memo } from 'react';
import { cdnSwap } from '@/commerce/engagement/cdnSwap';
import { useLink } from '@/features/engagement/actions/useLink';
import { keys, string } from '@/foundation/i18n/i18n';
import { type ImageFields, imageFrame } from './imageFrame';
import { Picture } from './Picture';
import { Touchable } from './Touchable';

export const ImageBlock = memo(function ImageBlock(props: ImageFields) {
  const onPress = useLink(props.link);
  const source = cdnSwap(props.source);
  // Comes after useLink because hooks can't follow a conditional return. Without a usable source
  // the whole block is left out, its link included.
  if (!source) return null;

  return (
    <Touchable
      onPress={onPress}
      label={string(keys.accessibilityLabels.contentImage)}
      style={props.containerStyle}
    >
      <Picture uri={source.uri} resizeMode={props.resizeMode} style={imageFrame(props)} />
    </Touchable>
  );
});
