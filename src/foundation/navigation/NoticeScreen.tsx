/*
 * Shows a heading, a message and optional content in place of a screen, under a bar with a title
 * and a back button unless the caller asks for none. The navigation hooks tell whether there is a
 * way back and of which kind, and the button is drawn only if there is one. The tab indicator is
 * added when the shop tab feature is on, and hides itself on screens without tabs.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { logError } from '@/foundation/errors/logError';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { BrandText } from '@/foundation/theme/BrandText';
import { fontFamilyDisplay, fontText } from '@/foundation/theme/fonts';
import { navIcons } from '@/foundation/theme/images/navIcons';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { useCanPop, useIsInModal } from '@/platform/navigation/hooks';
import { Navigation } from '@/platform/navigation/Navigation';
import { SafeAreaView } from '@/platform/safeArea/safeArea';
import { BottomTabIndicator } from './BottomTabIndicator';

interface NoticeScreenProps {
  componentId: string;
  /** Without a bar of its own, for a screen under the navigation's top bar. */
  bare?: boolean;
  /**
   * Drawn only in the screen's own bar, so it has no effect together with `bare`.
   */
  title?: string;
  heading: string;
  message: string;
  /**
   * Placed below the message, for example a button.
   */
  children?: ReactNode;
}

/** Stands where a screen cannot be shown, and keeps the way back open. */
export function NoticeScreen({ componentId, bare, title, heading, message, children }: NoticeScreenProps) {
  const canPop = useCanPop(componentId);
  const isInModal = useIsInModal(componentId);
  // Popping comes first, so a screen pushed inside a modal goes back one step and does not close
  // the whole modal. The button appears only if one of the two ways is open, so the dismissal is
  // reached only within a modal. Both calls return a promise, whose failure the button logs.
  const goBack = () => (canPop ? Navigation.pop(componentId) : Navigation.dismissModal(componentId));

  return (
    <SafeAreaView style={styles.screen}>
      {bare ? null : (
        <View style={styles.bar}>
          {title ? (
            <BrandText role="heading" numberOfLines={1} style={styles.title}>
              {title}
            </BrandText>
          ) : null}
          {canPop || isInModal ? (
            <Pressable
              role="button"
              aria-label={string(keys.accessibilityLabels.back)}
              onPress={() => goBack().catch(logError)}
              style={styles.back}
            >
              <Image source={navIcons.backArrow} style={styles.arrow} />
            </Pressable>
          ) : null}
        </View>
      )}
      <View style={styles.body}>
        <BrandText style={styles.heading}>{heading}</BrandText>
        <View style={styles.rule} />
        <BrandText style={styles.message}>{message}</BrandText>
        {children}
      </View>
      {featureEnabled(Features.SHOP_TAB) ? <BottomTabIndicator componentId={componentId} /> : null}
    </SafeAreaView>
  );
}

/**
 * The title's margin of 55 clears the back button, which ends at 9 + 44 = 53, and being equal on
 * both sides it keeps the title centred. The body's bottom padding of 50 matches the bar's height,
 * so the notice sits in the middle of the whole area and not just of the part below the bar.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.systemBackgroundPrimary },
  bar: { height: 50, justifyContent: 'center' },
  title: {
    marginHorizontal: 55,
    fontSize: textSize.base,
    letterSpacing: 0.5,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  back: {
    position: 'absolute',
    left: 9,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  arrow: { width: 22, height: 22 },
  body: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 18,
    paddingHorizontal: 48,
    paddingBottom: 50,
  },
  heading: {
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.pageTitle,
    lineHeight: 32,
    textAlign: 'center',
  },
  rule: { width: 24, height: 1, backgroundColor: palette.textTertiary },
  message: {
    fontFamily: fontText,
    fontSize: textSize.base,
    lineHeight: 20,
    textAlign: 'center',
    color: palette.textSecondary,
  },
});
