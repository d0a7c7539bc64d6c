/*
 * Shows the time left until a release and refreshes it once a minute, or shows the date instead.
 * The current time is kept in state, so each tick renders again and decides anew whether the
 * countdown is still running. The timer exists only while there is something to count and the
 * component is in view.
 */
import { format } from 'date-fns/format';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import type { EngagementMessage } from '@/commerce/records/engagement';
import { fontStyle } from '@/foundation/theme/fontStyle';
import { textSize } from '@/foundation/theme/textSize';
import { readDate } from '@/foundation/utils/readDate';
import { useIsInView } from '@/platform/navigation/InViewContext';

const MINUTE = 60_000;

/** Days, hours and minutes. */
function timerFormats(duration: number): string {
  // Rounds down to whole minutes. 3189 minutes are 53 hours and 9 minutes, which reads " 2:5:9";
  // only the days are padded.
  const minutes = Math.floor(duration / MINUTE);
  const hours = Math.floor(minutes / 60);
  return `${String(Math.floor(hours / 24)).padStart(2)}:${hours % 24}:${minutes % 60}`;
}

interface Props {
  eventInfo?: EngagementMessage['eventInfo'];
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The time left until a release, or its date when it has passed or is not counted down to. */
export function CountdownTimer({ eventInfo, textStyle, containerStyle }: Props) {
  const releaseTime = readDate(eventInfo?.readable?.date, 'local').getTime();
  const [now, setNow] = useState(Date.now);
  // An unreadable date is NaN, which fails the comparison, so it is never counted down to.
  const isCounting = Boolean(eventInfo?.isCountdown) && releaseTime >= now;
  const isInView = useIsInView();

  useEffect(() => {
    if (!isCounting || !isInView) return;
    const tick = () => setNow(Date.now());
    // The time in state may be old when the component comes back into view, so it is renewed at
    // once and not a minute later.
    tick();
    const timer = setInterval(tick, MINUTE);
    // Also runs when the countdown ends, as isCounting is a dependency, so no timer goes on behind
    // a plain date.
    return () => clearInterval(timer);
  }, [isCounting, isInView]);

  // format throws on an invalid date, so an unreadable one becomes an empty label first.
  const dateLabel = Number.isNaN(releaseTime) ? '' : format(releaseTime, 'MMM dd').toUpperCase();
  return (
    <View style={[styles.line, containerStyle]}>
      <Text style={[styles.text, textStyle]}>{isCounting ? timerFormats(releaseTime - now) : dateLabel}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { marginTop: 20 },
  text: fontStyle('base', { fontSize: textSize.greeting, lineHeight: 34 }),
});
