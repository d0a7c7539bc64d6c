/*
 * Lays images out in three ways: one above its text, many in a wrapping grid, and two kinds of
 * image block next to each other in a row. Each layout first works out its own free width with
 * `availableWidth` and hands a width derived from it down to its children, which can then size
 * themselves without being measured.
 */
import { StyleSheet, View } from 'react-native';
import type { InboxBlock } from '@/commerce/records/engagement';
import { recordsOf, renderBlocks } from '@/features/engagement/renderer/Block';
import { type GridOptions, gridCells } from './gridCells';
import { ImageBlock } from './ImageBlock';
import type { ImageFields } from './imageFrame';
import { availableWidth, type Surroundings } from './layout';
import {
  type ImageTextItem,
  type ImageTextOptions,
  type ImageTextStyles,
  RenderImageTextItem,
} from './RenderImageTextItem';
import { TextBlock, type TextBlockProps } from './TextBlock';

interface ImageWithTextProps extends Surroundings {
  contents?: { Image?: ImageFields; Text?: TextBlockProps };
}

/**
 * `parentWidth` comes after the spread, so the width worked out here replaces one that the image's
 * own fields carry.
 */
export function ImageWithTextBlock(props: ImageWithTextProps) {
  return (
    <View style={props.containerStyle}>
      <ImageBlock {...props.contents?.Image} parentWidth={availableWidth(props)} />
      <TextBlock {...props.contents?.Text} />
    </View>
  );
}

export interface ImageGridProps extends Surroundings, ImageTextStyles {
  items?: ImageTextItem[];
  options?: GridOptions & ImageTextOptions;
}

/**
 * `gridCells` turns the free width and the options into one item width for the whole grid and a
 * style for each position. The text styles are passed on unchanged, so they apply to every item
 * alike.
 */
export function ImageGrid(props: ImageGridProps) {
  const { options, eyebrowStyle, headerStyle, textStyle } = props;
  const { itemWidth, cellStyle } = gridCells(availableWidth(props), options);

  // Items have no ids, and never change places.
  const cells = recordsOf(props.items).map((data, index) => ({ data, index }));
  return (
    <View style={[styles.grid, props.containerStyle]}>
      {cells.map(({ data, index }) => (
        <RenderImageTextItem
          key={index}
          grid
          additionalItemStyle={cellStyle(index)}
          {...{ data, itemWidth, options, eyebrowStyle, headerStyle, textStyle }}
        />
      ))}
    </View>
  );
}

/**
 * The only block types that the row lets through to `renderBlocks`.
 */
const IMAGE_TYPES = ['ImageWithOverlay', 'Image'];

/**
 * Half of the free width goes to each block as its `parentWidth`: 390 less 10 of padding on either
 * side leaves 370, so 185 each. The half is fixed and does not depend on how many items there are.
 */
export function SideBySideImages(props: Surroundings & { items?: InboxBlock[]; quizName?: string }) {
  return (
    <View style={[styles.row, props.containerStyle]}>
      {renderBlocks(props.items, {
        types: IMAGE_TYPES,
        defaults: { parentWidth: availableWidth(props) / 2 },
        overrides: { quizName: props.quizName },
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  row: { flexDirection: 'row' },
});
