/*
 * Puts the header into the first child of this folder's `ScrollView` and names that child, index
 * 0, as the sticky one. Props spread last can override both settings before them.
 */
import { View } from 'react-native';
import type { PinnedHeaderScrollViewProps } from './PinnedHeaderScrollView';
import { ScrollView } from './ScrollView';

const HEADER = [0];

/** A browser has sticky headers of its own. */
export const PinnedHeaderScrollView = ({
  header,
  headerHeight,
  children,
  ...props
}: PinnedHeaderScrollViewProps) => (
  <ScrollView scrollEventThrottle={16} stickyHeaderIndices={HEADER} {...props}>
    <View style={{ height: headerHeight }}>{header}</View>
    {children}
  </ScrollView>
);
