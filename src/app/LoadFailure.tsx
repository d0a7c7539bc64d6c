import { useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { NoticeScreen } from '@/foundation/navigation/NoticeScreen';
import { BrandText } from '@/foundation/theme/BrandText';
import { palette } from '@/foundation/theme/palette';
import type { LoadFailureProps } from '@/platform/navigation/views/types';

/** Shown in place of a screen whose code could not be loaded, or that threw while drawing. */
export function LoadFailure({ componentId, error, retry }: LoadFailureProps) {
  useEffect(() => logError(error), [error]);

  return (
    <NoticeScreen
      componentId={componentId}
      heading={string(keys.errors.error)}
      message={string(keys.errors.common)}
    >
      <Pressable role="button" onPress={retry} style={styles.button}>
        <BrandText style={styles.label}>Try again</BrandText>
      </Pressable>
    </NoticeScreen>
  );
}

const styles = StyleSheet.create({
  button: {
    paddingHorizontal: 32,
    paddingVertical: 14,
    borderWidth: 1,
    borderColor: palette.buttonBorderSecondary,
  },
  label: { fontSize: 12, letterSpacing: 1, textTransform: 'uppercase' },
});
