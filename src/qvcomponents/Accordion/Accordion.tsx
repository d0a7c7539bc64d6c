import { type ReactNode, useLayoutEffect, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableHighlight,
  View,
  type ViewStyle,
} from 'react-native';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { Deferred } from '@/qvcomponents/Deferred';
import { AccordionIcon, type AccordionIconOptions } from './AccordionIcon';

export interface AccordionProps extends AccordionIconOptions {
  /** Read once, when the section is made. */
  state?: 'open' | 'closed';
  title?: ReactNode;
  content?: ReactNode;
  children?: ReactNode;
  /** Drawn after the body, only while open. It turns the height animation off. */
  renderContent?: () => ReactNode;
  disableAnimation?: boolean;
  /** Added to the body's measured height. */
  padding?: number;
  paddingHorizontal?: number;
  titleUnderlayColor?: string;
  accessibilityLabel?: string;
  onChangeAccordionState?: (isOpen: boolean) => void;
  style?: StyleProp<ViewStyle>;
  openStyle?: StyleProp<ViewStyle>;
  titleTouchStyle?: StyleProp<ViewStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  openTitleContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<ViewStyle>;
  openTitleStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

export function Accordion(props: AccordionProps) {
  const { title, renderContent, padding = 0, paddingHorizontal = 15 } = props;
  const [isOpen, setIsOpen] = useState(props.state === 'open');
  const [contentHeight, setContentHeight] = useState<number>();
  const contentHeightAnimation = useAnimatedValue(0);

  const shouldEnableAnimation = !props.disableAnimation && !renderContent;
  // A section that starts open shows its body at its natural height until that has been measured.
  const followsAnimation = shouldEnableAnimation && (contentHeight !== undefined || props.state !== 'open');

  const contentOnLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    setContentHeight(nativeEvent.layout.height + padding);

  // Not in the layout handler: a press that comes with a measurement would leave an open body at no height.
  const fitOpenBody = useEffectEvent((height: number) => isOpen && contentHeightAnimation.setValue(height));
  useLayoutEffect(() => {
    if (contentHeight !== undefined) fitOpenBody(contentHeight);
  }, [contentHeight]);

  const toggleAccordion = () => {
    props.onChangeAccordionState?.(!isOpen);
    setIsOpen(!isOpen);
    if (!shouldEnableAnimation) return;
    const toValue = isOpen ? 0 : (contentHeight ?? 0);
    Animated.spring(contentHeightAnimation, { toValue, bounciness: 0, useNativeDriver: false }).start();
  };

  // In a browser `inert` also keeps the Tab key out of a closed body.
  const hiddenWhenClosed = { 'aria-hidden': !isOpen, inert: !isOpen };

  return (
    <View style={[styles.section, props.style, isOpen && props.openStyle]}>
      <TouchableHighlight
        aria-label={props.accessibilityLabel}
        // On a phone this touchable reads only the older names.
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
        aria-expanded={isOpen}
        onPress={toggleAccordion}
        underlayColor={props.titleUnderlayColor || 'transparent'}
        style={props.titleTouchStyle || styles.titleTouch}
      >
        <View
          style={[
            styles.titleRow,
            { paddingHorizontal },
            props.titleContainerStyle,
            isOpen && props.openTitleContainerStyle,
          ]}
        >
          <View style={[styles.title, props.titleStyle, isOpen && props.openTitleStyle]}>
            {typeof title === 'string' ? <Text>{title}</Text> : title}
          </View>
          <AccordionIcon {...props} isOpen={isOpen} />
        </View>
      </TouchableHighlight>
      <Animated.View
        {...hiddenWhenClosed}
        style={[
          styles.body,
          followsAnimation ? { height: contentHeightAnimation } : !isOpen && styles.closed,
        ]}
      >
        <View
          onLayout={contentOnLayout}
          style={[{ paddingHorizontal }, props.contentStyle, followsAnimation && styles.measured]}
        >
          <Deferred isInSight={isOpen}>{props.content ?? props.children}</Deferred>
          {isOpen && renderContent?.()}
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#ccc' },
  titleTouch: { minHeight: 50 },
  titleRow: { flexGrow: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  body: { overflow: 'hidden' },
  closed: { height: 0 },
  // Out of the flow, the body keeps its natural height while its frame grows and shrinks.
  measured: { position: 'absolute', left: 0, right: 0 },
});
