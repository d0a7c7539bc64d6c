import { memo, type ReactNode, useRef } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  Pressable,
  type StyleProp,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Indicators } from '@/features/engagement/carousels/indicators/types';
import { recordsOf, renderBlocks } from '@/features/engagement/renderer/Block';
import { CardContext } from '@/features/engagement/renderer/EngagementContext';
import { keys, string } from '@/foundation/i18n/i18n';
import { checkedState } from '@/platform/utils/checkedState';
import { renderBlock } from './renderBlock';
import { type SlidePressProps, useSlidePress } from './useSlidePress';

export interface EngagementCarouselItemProps extends SlidePressProps {
  /** The picture's height; the block's own when not given. */
  height?: number;
  renderItemWidth: number;
  spaceBetween?: number;
  /** The kind of carousel: "grow", "stacked", "card" or "slider". */
  type?: string;
  /** The item's texts stand under its picture. */
  hasTextBelow?: boolean;
  /** The texts leave room for an indicator above them. */
  progressIndicator?: string;
  /** Drawn beside the slide's button and not in it, so that it can hold buttons of its own. */
  renderCustomContent?: (item: SlidePressProps['item']) => ReactNode;
  additionalImageStyle?: StyleProp<ViewStyle>;
  /** Makes it a control that is on or off. */
  isChecked?: boolean;
  /** A mark over a chosen slide. */
  checkIcon?: ImageSourcePropType;
  checkIconStyle?: StyleProp<ImageStyle>;
  isActive?: boolean;
}

function TextBelow({
  item,
  type,
  spaceBetween,
  renderItemWidth,
  progressIndicator,
}: EngagementCarouselItemProps) {
  const texts = recordsOf(item.textOverlay?.items);
  if (texts.length === 0) return null;
  const { backgroundColor, padding } = item.textOverlay?.options ?? {};
  const marginTop = progressIndicator && progressIndicator !== Indicators.NONE ? 45 : 20;
  const marginLeft = type === 'slider' ? spaceBetween : 0;
  return (
    <View style={{ marginTop, marginLeft, marginRight: spaceBetween, backgroundColor, padding }}>
      {renderBlocks(texts, { overrides: { parentWidth: renderItemWidth } })}
    </View>
  );
}

const IN_SLIDE = { isInSlide: true };

/** One slide: an engagement block that opens its story, its action or its product when pressed. */
export const EngagementCarouselItem = memo(function EngagementCarouselItem(
  props: EngagementCarouselItemProps,
) {
  const { item, type, spaceBetween, hasTextBelow, checkIcon } = props;
  const height = props.height || undefined;
  const size = useRef({ width: 0, height: 0 });
  const onPress = useSlidePress(props);
  const label = item.accessibilityLabel || string(keys.accessibilityLabels.carouselCard);

  const block = {
    ...item,
    parentWidth: props.renderItemWidth,
    innerHeight: height ?? 0,
    isCarouselItem: true,
    isActive: props.isActive,
    useRatio: false,
    imageStyle: [{ width: '100%' }, height && { height }, props.additionalImageStyle],
  };

  const frame: ViewProps = {
    style: { height },
    onLayout: props.useAnimatedEngagementScreen
      ? ({ nativeEvent: { layout } }) => {
          size.current = { width: layout.width, height: layout.height };
        }
      : undefined,
  };
  const picture = renderBlock(block, { type, spaceBetween, hasTextBelow });

  return (
    <>
      {props.renderCustomContent?.(item)}
      <Pressable
        {...checkedState(props.isChecked)}
        aria-label={label}
        accessibilityHint={item.name === label ? undefined : item.name}
        onPress={(event) => onPress(event, size.current)}
        {...(!hasTextBelow && frame)}
      >
        <CardContext value={IN_SLIDE}>
          {hasTextBelow ? <View {...frame}>{picture}</View> : picture}
          {hasTextBelow ? <TextBelow {...props} /> : null}
        </CardContext>
        {checkIcon ? <Image source={checkIcon} style={props.checkIconStyle} /> : null}
      </Pressable>
    </>
  );
});
