/*
 * Sets the calendar in a full-screen wrapper and inside the engagement provider, whose blocks and
 * countdown the cards are built from.
 */
import { StyleSheet } from 'react-native';
import { EngagementProvider } from '@/features/engagement/renderer/EngagementProvider';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { palette } from '@/foundation/theme/palette';
import type { ScreenProps } from '@/framework/router/types';
import { Calendar } from './Calendar';

/** Tamsel's upcoming releases. They arrive with the feed. */
export function CalendarScreen({ componentId }: ScreenProps) {
  // The wrapper must not scroll, since the calendar brings a list of its own, and it leaves out
  // the safe area because the calendar's header adds that padding.
  return (
    <ScreenWrapper
      componentId={componentId}
      fullScreen
      skipLoader
      scroll={false}
      needInSafeArea={false}
      headerComponentProps={{ hideBackButton: true }}
      style={styles.screen}
    >
      <EngagementProvider>
        <Calendar />
      </EngagementProvider>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: palette.systemBackgroundDetailed } });
