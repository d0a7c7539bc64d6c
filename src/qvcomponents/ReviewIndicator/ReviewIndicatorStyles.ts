/*
 * Holds the look of the rating stars and their default size.
 */
import { StyleSheet } from 'react-native';

/**
 * Serves as both width and font size; the indicator overrides the two together when given an
 * itemSize, so they stay equal.
 */
export const STAR_SIZE = 18;

export const ReviewIndicatorStyles = StyleSheet.create({
  container: { flexDirection: 'row', alignItems: 'center' },
  star: {
    width: STAR_SIZE,
    fontSize: STAR_SIZE,
    textAlign: 'center',
    color: '#333132',
    includeFontPadding: false,
  },
  emptyStar: { color: '#e0e1e2' },
  halfStarContainer: { flexDirection: 'row' },
  starHalfLeftWrap: { flex: 1, overflow: 'hidden', alignItems: 'flex-start' },
  starHalfRightWrap: { flex: 1, overflow: 'hidden', alignItems: 'flex-end' },
});
