import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { NotOfferedError } from '@/commerce/common/NotOfferedError';
import { PageSpinner } from '@/components/Loading/PageSpinner';
import { keys, string } from '@/foundation/i18n/i18n';
import { PageNotice } from '@/foundation/navigation/PageNotice';

/** What has been read so far: a query’s result, or `useSliceRead`’s. */
export interface Read<Value> {
  data: Value | undefined;
  error: unknown;
  refetch: () => unknown;
}

interface ReadStateProps<Value> {
  read: Read<Value>;
  /** Stands in for the content while it loads. */
  ghost?: ReactNode;
  /** What says that there is nothing, where an answer can be empty. */
  empty?: ReactNode;
  isEmpty?: (value: Value) => boolean;
  /** What says that it could not be loaded, in place of the app's usual words. */
  failure?: string;
  /** The colour of the words that say so, on a dark page. */
  color?: string;
  children: (value: Value) => ReactNode;
}

const isEmptyList = (value: unknown) => Array.isArray(value) && value.length === 0;

/**
 * Draws what was read from the shop, or says that it is loading, could not be loaded or is empty. Content that is
 * there already stays when a reload fails.
 */
export function ReadState<Value>({
  read: { data, error, refetch },
  ghost = <PageSpinner style={styles.spinner} />,
  empty,
  isEmpty = isEmptyList,
  failure = string(keys.errors.common),
  color,
  children,
}: ReadStateProps<Value>) {
  if (data !== undefined) return empty !== undefined && isEmpty(data) ? empty : children(data);
  if (error instanceof NotOfferedError) return <PageNotice message={error.message} color={color} />;
  if (error) return <PageNotice message={failure} color={color} onRetry={() => void refetch()} />;
  return ghost;
}

const styles = StyleSheet.create({ spinner: { flex: 1, minHeight: 120 } });
