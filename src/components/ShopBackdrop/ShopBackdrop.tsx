import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { LinearGradient } from '@/platform/gradient/LinearGradient';

export const SHOP_BACKDROP_COLORS = ['#E5EEF9', '#7495BC'] as const;

const STOPS = [0.1, 1] as const;

/** The sky that the shop tab's screens share, so that one seems to dissolve into the next. */
export function ShopBackdrop({ children }: PropsWithChildren) {
  return (
    <LinearGradient colors={SHOP_BACKDROP_COLORS} locations={STOPS} style={styles.backdrop}>
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ backdrop: { flex: 1 } });
