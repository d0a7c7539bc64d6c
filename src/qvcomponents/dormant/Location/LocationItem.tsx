/*
 * Draws one store as its details, a column or row of icons and an optional button, arranged by the
 * layout that `format` selects. `LocationItem` looks the layout up first, then works out which
 * actions can be offered, and last passes texts to `StoreDetails` and icon settings to
 * `IconButton`. It holds no state, and the hours are judged against the clock at each render.
 */
import {
  type GestureResponderEvent,
  Image,
  type ImageSourcePropType,
  type StyleProp,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Button } from '@/qvcomponents/Button/Button';
import {
  type DayHours,
  type Distance,
  formatAddress,
  formatDistance,
  formatHours,
  type LocationAddress,
} from './formatLocation';
import { LocationItemStyles as styles } from './LocationItemStyles';
import { layoutOf } from './layouts';

type OnPress = (event: GestureResponderEvent) => void;

interface LocationItemProps {
  /** One of the layouts "1" to "11". */
  format?: string;
  locationName: string;
  address: LocationAddress;
  hours: readonly DayHours[];
  hourFormat?: string;
  distance?: Distance;
  distanceFormat?: string;
  phone?: string;
  phoneIcon?: ImageSourcePropType;
  onPhoneButtonPress?: OnPress;
  navIcon?: ImageSourcePropType;
  onNavButtonPress?: OnPress;
  buttonTitle?: string;
  onButtonPress?: OnPress;
  storeImage?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  linkStyle?: StyleProp<ViewStyle>;
  linkTitleStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTitleStyle?: StyleProp<TextStyle>;
}

interface IconButtonProps {
  label: string;
  source?: ImageSourcePropType;
  caption?: string;
  onPress?: OnPress;
}

/**
 * Without an image there is no button at all, even if `onPress` is given.
 */
function IconButton({ label, source, caption, onPress }: IconButtonProps) {
  if (!source) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={label}
      onPress={onPress}
      style={styles.iconButton}
    >
      <Image source={source} resizeMode="contain" style={styles.icon} />
      {caption ? <Text>{caption}</Text> : null}
    </TouchableOpacity>
  );
}

/**
 * The distance arrives as ready text because the layout decides whether it shows here. It is
 * joined with the city, as in "2.5 mi | New York", or stands alone when the city is missing.
 */
function StoreDetails({ address, distanceText, ...props }: LocationItemProps & { distanceText?: string }) {
  // Empty text gives no line, which drops the hours when `formatHours` finds no entry for the day
  // and returns ''.
  const line = (text?: string) => (text ? <Text style={[styles.text, props.textStyle]}>{text}</Text> : null);
  return (
    <View accessible>
      <Text style={[styles.title, props.titleStyle]}>{props.locationName}</Text>
      {line(formatAddress(address))}
      {line(distanceText && [distanceText, address.city].filter(Boolean).join(' | '))}
      {line(formatHours(props.hours, new Date(), props.hourFormat))}
    </View>
  );
}

/** One store of a list. It only reports presses: opening a map or dialling is up to the owner. */
export function LocationItem(props: LocationItemProps) {
  const { locationName, distance, phone, onPhoneButtonPress, buttonTitle, onButtonPress, storeImage } = props;
  const layout = layoutOf(props.format);
  const style = [styles.container, props.style];

  // Needs both the title and the handler. The link of format "11" and the button at the bottom
  // share this object, so lacking either part removes both uses.
  const action = buttonTitle && onButtonPress ? { title: buttonTitle, onPress: onButtonPress } : undefined;
  // Depends on the handler alone. Without a `phone` the title is undefined, so the item is drawn
  // but its link is not.
  const call = onPhoneButtonPress && {
    title: phone,
    accessibilityLabel: `call ${phone}`,
    onPress: onPhoneButtonPress,
  };
  const link = layout.link && { phone: call, action }[layout.link];
  // Reached only by layouts that name a link. The container keeps its padding and border but shows
  // none of the store's details; format "1" without `onPhoneButtonPress` ends here.
  if (layout.link && !link) return <View style={style} />;

  // Gives text only for a place that the layout lists: format "11" lists both, format "4" neither.
  const distanceIn = (place: 'details' | 'icon') =>
    distance && layout.distanceIn.includes(place)
      ? formatDistance(distance, props.distanceFormat)
      : undefined;
  // Both entries are built each time; `layout.icons` picks which are drawn, and in what order.
  const icons: Record<'nav' | 'phone', IconButtonProps> = {
    nav: {
      label: `Start navigating to ${locationName}`,
      source: props.navIcon,
      caption: distanceIn('icon'),
      onPress: props.onNavButtonPress,
    },
    phone: { label: `Call ${locationName}`, source: props.phoneIcon, onPress: onPhoneButtonPress },
  };

  return (
    <View style={style}>
      <View style={styles.topRow}>
        {layout.hasImage && storeImage ? <Image source={storeImage} style={styles.storeImage} /> : null}
        <View style={styles.details}>
          <StoreDetails {...props} distanceText={distanceIn('details')} />
          {link?.title ? (
            <Button
              {...link}
              link
              style={[styles.link, props.linkStyle]}
              viewStyle={styles.linkContent}
              titleStyle={[styles.linkTitle, props.linkTitleStyle]}
            />
          ) : null}
        </View>
        <View style={styles[layout.area]}>
          {layout.icons.map((name) => (
            <IconButton key={name} {...icons[name]} />
          ))}
        </View>
      </View>
      {layout.hasButton && action ? (
        <Button {...action} style={props.buttonStyle} titleStyle={props.buttonTitleStyle} />
      ) : null}
    </View>
  );
}
