/*
 * Draws a trail of titles in a row that wraps, with a separator after each crumb that has another
 * behind it. An item becomes a link only when it has an `onPress`; an `href` alone leaves it plain
 * text. The component keeps no state, so the owner changes the trail by passing new items.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { TouchableOpacityLink } from '@/qvcomponents/dormant/touchableLinks';

interface BreadcrumbsProps {
  items: { title: string; onPress?: () => void; href?: string }[];
  separator?: string;
  /**
   * Puts the separator after the last crumb too.
   */
  showTrailingSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
  breadcrumbContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  titleClickableStyle?: StyleProp<TextStyle>;
  titleDisabledStyle?: StyleProp<TextStyle>;
  separatorStyle?: StyleProp<TextStyle>;
}

export function Breadcrumbs({ items, separator = '>', titleStyle, ...props }: BreadcrumbsProps) {
  // The depth is both the key and the test for the last crumb: of three items, depths 0 and 1 are
  // below 2 and get a separator, while depth 2 gets none.
  const crumbs = items.map((item, depth) => ({ ...item, depth }));
  return (
    <View style={[styles.trail, props.style]}>
      {crumbs.map(({ title, onPress, href, depth }) => (
        <View key={depth} style={[styles.crumb, props.breadcrumbContainerStyle]}>
          {onPress ? (
            <TouchableOpacityLink onPress={onPress} href={href}>
              <Text style={[titleStyle, props.titleClickableStyle]}>{title}</Text>
            </TouchableOpacityLink>
          ) : (
            <Text style={[titleStyle, props.titleDisabledStyle]}>{title}</Text>
          )}
          {(props.showTrailingSeparator || depth < items.length - 1) && (
            <Text style={[styles.separator, props.separatorStyle]}>{separator}</Text>
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  trail: { flexDirection: 'row', flexWrap: 'wrap' },
  crumb: { flexDirection: 'row', marginRight: 5 },
  separator: { paddingLeft: 5 },
});
