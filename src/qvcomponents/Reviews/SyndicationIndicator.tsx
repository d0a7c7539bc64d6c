/*
 * Shows where a syndicated review came from: a translated line with the site's name, preceded by
 * its logo once the logo's size is known. The size is requested in an effect, and its arrival
 * causes the second drawing.
 */
import { useEffect, useState } from 'react';
import { Image, type ImageSize, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { followRequest } from '@/foundation/utils/followRequest';
import { doNothing } from '@/foundation/utils/noop';
import { tr, trKeys } from '@/qvcomponents/translations';
import { ReviewItemStyles as styles } from './ReviewItemStyles';

export interface SyndicationSource {
  Name?: string;
  LogoImageUrl?: string;
}

interface Props {
  syndicationSource: SyndicationSource;
  rowStyle?: StyleProp<ViewStyle>;
}

// In a browser the size comes only through callbacks.
const naturalSize = (uri: string) =>
  new Promise<ImageSize>((resolve, reject) =>
    Image.getSize(uri, (width, height) => resolve({ width, height }), reject),
  );

/** Names the site on which a review was first posted. */
export function SyndicationIndicator({ syndicationSource: { Name, LogoImageUrl: uri }, rowStyle }: Props) {
  // Remains undefined until a size arrives, and the logo is left out until then, since a remote
  // image has no size of its own to lay out by.
  const [size, setSize] = useState<ImageSize>();

  useEffect(() => {
    // The returned value becomes the effect's cleanup, which React runs when the address changes
    // or the line goes away.
    if (uri) return followRequest(naturalSize(uri), setSize, doNothing);
  }, [uri]);

  return (
    <View style={[styles.row, styles.inline, rowStyle]}>
      {size && <Image accessible accessibilityLabel={`${Name} logo`} source={{ uri }} style={size} />}
      <Text style={styles.syndicatedLabel}>
        {tr.string(trKeys.keldane.reviews.syndicatedLabel, { site: Name })}
      </Text>
    </View>
  );
}
