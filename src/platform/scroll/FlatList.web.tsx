/*
 * Draws React Native's list inside this folder's `ScrollView`, and turns `onRefresh` into a
 * `RefreshControl`. The other props are spread last, so a `refreshControl` of the caller's own
 * replaces that one.
 */
import { FlatList as BaseFlatList, type FlatListProps, type ScrollViewProps } from 'react-native';
import { RefreshControl } from './RefreshControl';
import { ScrollView } from './ScrollView';

const renderScrollView = (props: ScrollViewProps) => <ScrollView {...props} />;

export function FlatList<Item>({ onRefresh, refreshing, ...props }: FlatListProps<Item>) {
  return (
    <BaseFlatList
      renderScrollComponent={renderScrollView}
      refreshControl={
        onRefresh ? <RefreshControl refreshing={refreshing ?? false} onRefresh={onRefresh} /> : undefined
      }
      {...props}
    />
  );
}
