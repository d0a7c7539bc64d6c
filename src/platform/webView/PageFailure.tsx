import { type ComponentType, createContext, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReconnection } from '@/platform/network/useReconnection';

interface PageFailureProps {
  retry: () => void;
  /** A return does not try again. */
  needsPress?: boolean;
}

/** What tells that a page could not be loaded, in the app's words. */
export const PageFailureContext = createContext<ComponentType<PageFailureProps>>(() => null);

/** Covers a web view in place of its page, which is asked for again at a press or the next return. */
export function PageFailure(props: PageFailureProps) {
  const Message = useContext(PageFailureContext);
  useReconnection(!props.needsPress, props.retry);
  return (
    <View style={styles.cover}>
      <Message {...props} />
    </View>
  );
}

const styles = StyleSheet.create({ cover: { position: 'absolute', inset: 0, backgroundColor: 'white' } });
