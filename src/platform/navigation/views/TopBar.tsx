/*
 * Draws a screen's top bar: buttons at both sides and a title with its subtitle in the middle.
 * Colours and fonts that the options leave out come from the appearance context. A press is first
 * emitted as an event with the screen's componentId and then runs the button's own handler, which
 * is how the back button pops the stack.
 */
import { useContext } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BACK_BUTTON_ID, TOP_BAR_HEIGHT } from '@/platform/navigation/constants';
import { useCanPop } from '@/platform/navigation/hooks';
import { emit } from '@/platform/navigation/model/events';
import { Navigation } from '@/platform/navigation/Navigation';
import type { TopBarButton, TopBarComponent, TopBarOptions, TopBarText } from '@/platform/navigation/types';
import { LimitedText } from '@/platform/text/LimitedText';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { AppearanceContext } from './appearance';
import { ComponentHost } from './ComponentHost';

interface BarProps {
  componentId: string;
  options: TopBarOptions;
}

/**
 * The name is the key, so a different component mounts afresh instead of taking over the old one's
 * state. Without an id of its own, the component goes by the screen's.
 */
function BarComponent({ component, componentId }: { component: TopBarComponent; componentId: string }) {
  const { name, id = componentId, passProps } = component;
  return <ComponentHost key={name} id={id} name={name} props={passProps} inView={false} />;
}

function BarText({
  text,
  color,
  fontFamily,
  fontSize = 14,
  fontWeight,
  heading,
}: TopBarText & { heading?: boolean }) {
  const appearance = useContext(AppearanceContext);
  // Missing or empty text takes up no room, so a title without a subtitle stays centred by itself.
  if (!text) return null;
  const font = { color: color ?? appearance.textColor, fontFamily: fontFamily ?? appearance.fontFamily };
  return (
    <LimitedText
      role={heading ? 'heading' : undefined}
      maxFontSizeMultiplier={maxGrowth.bar}
      numberOfLines={1}
      style={[styles.text, font, { fontSize, fontWeight }]}
    >
      {text}
    </LimitedText>
  );
}

interface BarButtonProps {
  button: TopBarButton;
  componentId: string;
  tintColor?: string;
  onPress?: () => void;
}

function BarButton({ button, componentId, tintColor, onPress }: BarButtonProps) {
  const { id, icon, text, accessibilityLabel, component } = button;
  // A custom component replaces the whole button: there is no Pressable around it, so no press
  // event is emitted here and onPress is not used.
  if (component) {
    return (
      <View style={[styles.button, { width: component.width }]}>
        <BarComponent component={component} componentId={componentId} />
      </View>
    );
  }

  const press = () => {
    // The event goes out before the handler, so listeners hear of the press while the screen is
    // still in the stack.
    emit('buttonPressed', { buttonId: id, componentId });
    onPress?.();
  };
  return (
    <Pressable role="button" aria-label={accessibilityLabel ?? text} onPress={press} style={styles.button}>
      {icon ? (
        <Image source={icon} resizeMode="contain" tintColor={tintColor} style={styles.icon} />
      ) : (
        <BarText text={text} />
      )}
    </Pressable>
  );
}

function BackButton({ componentId, options: { backButton = {} } }: BarProps) {
  const canPop = useCanPop(componentId);
  const {
    id = BACK_BUTTON_ID,
    icon,
    color,
    accessibilityLabel = 'Back',
    visible,
    popStackOnPress,
  } = backButton;
  // Only an explicit false hides the button on a screen that can be popped; a missing backButton
  // option still shows it.
  if (!canPop || visible === false) return null;

  // A listener of the press may have closed the screen already.
  const pop = () => Navigation.pop(componentId).catch(() => undefined);
  // Without an icon, the accessibility label doubles as the visible text, "Back" by default. With
  // popStackOnPress set to false the press only emits its event, and going back is left to the
  // listeners.
  return (
    <BarButton
      button={{ id, icon, text: accessibilityLabel }}
      componentId={componentId}
      tintColor={color}
      onPress={popStackOnPress === false ? undefined : pop}
    />
  );
}

export function TopBar({ componentId, options }: BarProps) {
  const { backgroundColor, separatorColor } = useContext(AppearanceContext);
  const { top } = useSafeAreaInsets();
  const { title, subtitle, leftButtons = [], rightButtons = [], height = TOP_BAR_HEIGHT } = options;
  // A noBorder of false in the options themselves still wins; the scroll edge value counts only
  // where the first is unset.
  const noBorder = options.noBorder ?? options.scrollEdgeAppearance?.noBorder;
  // A hidden border turns transparent instead of being removed, so the bar keeps the same height
  // either way.
  const look = {
    paddingTop: top,
    backgroundColor: options.background?.color ?? backgroundColor,
    borderBottomColor: noBorder ? 'transparent' : separatorColor,
  };
  const drawButton = (button: TopBarButton) => (
    <BarButton key={button.id} button={button} componentId={componentId} />
  );

  // The row is one less than the height to make room for the border: a height of 56 gives a row of
  // 55 and a border of 1, with the top inset added above. Any left buttons take the place of the
  // back button.
  return (
    <View style={[styles.bar, look, options.drawBehind && styles.floating]}>
      <View style={[styles.row, { height: height - 1 }]}>
        <View style={styles.side}>
          {leftButtons.length > 0 ? (
            leftButtons.map(drawButton)
          ) : (
            <BackButton componentId={componentId} options={options} />
          )}
        </View>
        <View style={styles.title}>
          {title?.component ? (
            <BarComponent component={title.component} componentId={componentId} />
          ) : (
            <BarText heading {...title} />
          )}
          <BarText {...subtitle} />
        </View>
        <View style={styles.side}>{rightButtons.map(drawButton)}</View>
      </View>
    </View>
  );
}

/**
 * The title is placed absolutely with 55 free at each side, so it stays centred however many
 * buttons there are. The sides' zIndex keeps the buttons above it and within reach of touches.
 */
const styles = StyleSheet.create({
  bar: { borderBottomWidth: 1, zIndex: 1 },
  floating: { position: 'absolute', top: 0, left: 0, right: 0 },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 9 },
  side: { flexDirection: 'row', zIndex: 1 },
  title: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 55,
    right: 55,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { letterSpacing: 0.5, textAlign: 'center' },
  button: { minWidth: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { width: 22, height: 22 },
});
