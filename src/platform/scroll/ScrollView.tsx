import type { Ref } from 'react';
import { ScrollView as NativeScrollView, type ScrollViewProps } from 'react-native';

/** On an iPhone, a tap on the status bar scrolls to the top only where a single view in sight would follow it. */
export const ScrollView = (props: ScrollViewProps & { ref?: Ref<NativeScrollView> }) => (
  <NativeScrollView scrollsToTop={!props.horizontal} {...props} />
);
