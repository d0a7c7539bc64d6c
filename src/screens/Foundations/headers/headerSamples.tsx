/*
 * Provides the screens that show the header's variants: a short title, a long title, no back
 * button, and no title at all. They share one component that passes the title and the back button
 * flag on to the screen wrapper.
 */
import { Pressable, StyleSheet } from 'react-native';
import { ScreenWrapper } from '@/features/shell/ScreenWrapper/ScreenWrapper';
import { keys, string } from '@/foundation/i18n/i18n';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { ScreenProps } from '@/framework/router/types';
import { Description } from '@/screens/Foundations/Section';

/**
 * Hiding the header's back button takes away that way out, so the same flag adds a button to the
 * page that pops the screen.
 */
function HeaderSample({
  componentId,
  title,
  hideBackButton,
}: ScreenProps & { title?: string; hideBackButton?: boolean }) {
  const navigator = useNavigator();
  return (
    <ScreenWrapper
      componentId={componentId}
      screenTitle={title}
      headerComponentProps={{ hideBackButton }}
      skipLoader
    >
      {hideBackButton ? (
        <Pressable role="button" style={styles.goBack} onPress={() => navigator.pop()}>
          <Description>{string(keys.foundations.header.goBack)}</Description>
        </Pressable>
      ) : null}
    </ScreenWrapper>
  );
}

export const HeaderWithOneLine = (props: ScreenProps) => (
  <HeaderSample {...props} title="Header With One Line" />
);

export const HeaderWithTwoLines = (props: ScreenProps) => (
  <HeaderSample {...props} title="Header With Two Lines Long Text Example Checking Two Lines" />
);

export const HeaderWithoutBackButton = (props: ScreenProps) => (
  <HeaderSample {...props} title="Header Without Back Button" hideBackButton />
);

/**
 * No title is passed, so screenTitle is undefined.
 */
export const HeaderWithOnlyIcons = (props: ScreenProps) => <HeaderSample {...props} hideBackButton />;

/**
 * Aligned to the start, so the pressable area is as wide as its text and padding, not the whole
 * row.
 */
const styles = StyleSheet.create({ goBack: { alignSelf: 'flex-start', padding: 20 } });
