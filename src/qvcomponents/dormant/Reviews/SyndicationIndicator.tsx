/*
 * Shows where a syndicated review came from, as a logo followed by a label, using the styles of
 * the review item.
 */
import { Image, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { tr, trKeys } from '@/qvcomponents/translations';
import { useNaturalSize } from '@/qvcomponents/useNaturalSize';
import { ReviewItemStyles as styles } from './ReviewItemStyles';

export interface SyndicationSource {
  Name?: string;
  LogoImageUrl?: string;
}

interface Props {
  syndicationSource: SyndicationSource;
  rowStyle?: StyleProp<ViewStyle>;
}

/** Names the site on which a review was first posted. */
export function SyndicationIndicator({ syndicationSource: { Name, LogoImageUrl: uri }, rowStyle }: Props) {
  // The logo waits for its size, since a remote image has no dimensions of its own in a layout.
  // The label does not wait, so it can stand alone at first.
  const size = useNaturalSize(uri);
  return (
    <View style={[styles.row, styles.inline, rowStyle]}>
      {size && (
        <Image accessible role="img" accessibilityLabel={`${Name} logo`} source={{ uri }} style={size} />
      )}
      <Text style={styles.syndicatedLabel}>
        {tr.string(trKeys.keldane.reviews.syndicatedLabel, { site: Name })}
      </Text>
    </View>
  );
}
