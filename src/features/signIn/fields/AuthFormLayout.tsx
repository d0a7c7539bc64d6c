import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SignInAndCreateAccountStyles } from '@/features/signIn/SignInAndCreateAccountStyles';
import type { FormLayoutProps } from '@/features/signIn/types';
import { SCREEN_HEIGHT } from '@/foundation/constants/layout';
import { FormScrollView } from '@/foundation/forms/FormScrollView';
import { capitalizeWords } from '@/foundation/utils/capitalizeWords';

/** Where nothing else does, as with large text, this keeps the footer on the screen. */
const MOST_OF_SCREEN = 0.45;

interface AuthFormLayoutProps extends FormLayoutProps {
  title: string;
  children: ReactNode;
  footer: ReactNode;
  /** How much of the fields stays in sight on a small phone, where the keyboard then covers the footer. */
  leastRoom?: number;
}

/** A title and fields above a footer. */
export function AuthFormLayout({
  title,
  children,
  footer,
  leastRoom = 0,
  useModalLayout,
  mainContentProps,
  formStyles,
}: AuthFormLayoutProps) {
  const minHeight = Math.min((mainContentProps?.coveredTop ?? 0) + leastRoom, SCREEN_HEIGHT * MOST_OF_SCREEN);
  const content = (
    <View style={styles.content}>
      <Text role="heading" style={SignInAndCreateAccountStyles.title}>
        {capitalizeWords(title)}
      </Text>
      {children}
    </View>
  );

  return (
    <View style={[useModalLayout ? styles.fill : styles.page, formStyles?.contentWrapper]}>
      {useModalLayout ? (
        <FormScrollView
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          style={{ minHeight }}
          {...mainContentProps}
        >
          {content}
        </FormScrollView>
      ) : (
        content
      )}
      <View style={[styles.footer, formStyles?.footerContentWrapper]}>{footer}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { flexGrow: 1, justifyContent: 'space-between' },
  content: { paddingHorizontal: 20, paddingBottom: 8 },
  footer: { gap: 12, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 20 },
});
