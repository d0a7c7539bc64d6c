/*
 * Small layouts made of text blocks: a divider line, a banner that stacks texts over a CTA, and a
 * title with a link at its side. Parts marked `Switchable` are drawn only when their `enabled` is
 * true, while the other parts are drawn whatever their content. `DividerBlock` and `Switchable`
 * are also used by other blocks.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useLink } from '@/features/engagement/actions/useLink';
import { CTABlock, type CTABlockProps } from './CTABlock';
import { TextBlock, type TextBlockProps } from './TextBlock';
import { Touchable } from './Touchable';

export interface DividerBlockProps {
  options?: { thickness?: number; color?: string };
  containerStyle?: ViewStyle;
}

/**
 * The line is an inner view, so the container's padding and margins stay separate from its
 * thickness. Without options it has neither height nor colour and nothing is seen.
 */
export function DividerBlock({ options, containerStyle }: DividerBlockProps) {
  return (
    <View style={containerStyle}>
      <View style={{ height: options?.thickness, backgroundColor: options?.color }} />
    </View>
  );
}

/** A part of a block that editors switch on and off. */
export type Switchable<Fields> = Fields & { enabled?: boolean };

interface TextBannerProps {
  containerStyle?: ViewStyle;
  contents?: { Eyebrow?: Switchable<TextBlockProps>; Text?: TextBlockProps; CTA?: CTABlockProps };
}

/**
 * A switched-off eyebrow is left out altogether, so it takes no room above the text.
 */
export function TextBannerBlock({ containerStyle, contents }: TextBannerProps) {
  return (
    <View style={containerStyle}>
      {contents?.Eyebrow?.enabled ? <TextBlock {...contents.Eyebrow} /> : null}
      <TextBlock {...contents?.Text} />
      <CTABlock {...contents?.CTA} />
    </View>
  );
}

interface TitleWithLinkProps {
  containerStyle?: ViewStyle;
  titleContainer?: ViewStyle;
  contents?: { Text?: TextBlockProps; TextLink?: Switchable<TextBlockProps> };
}

export function TitleWithLink({ containerStyle, titleContainer, contents }: TitleWithLinkProps) {
  // Called before the `enabled` check, because hooks must run in the same order at each render.
  // The link then belongs to the surrounding `Touchable`, and the inner text gets
  // `link={undefined}` so that it does not receive the link a second time.
  const openLink = useLink(contents?.TextLink?.link);
  return (
    <View style={[styles.row, containerStyle]}>
      <View style={[styles.title, titleContainer]}>
        <TextBlock {...contents?.Text} />
      </View>
      {contents?.TextLink?.enabled ? (
        <Touchable onPress={openLink} style={styles.link}>
          <TextBlock {...contents.TextLink} link={undefined} />
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * Title and link share the row three to one: 360 points split into 270 and 90. With the link
 * switched off the title is the only flexible child and takes the full width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 3, alignItems: 'flex-start' },
  link: { flex: 1, alignItems: 'flex-end' },
});
