import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

// The stack takes an opaque screen's predecessor out of the layout, and its lists would lose their
// place. So every screen counts as see-through here, and `Layer` does the hiding.
const options: NativeStackNavigationOptions = {
  headerShown: false,
  presentation: 'transparentModal',
  contentStyle: { backgroundColor: 'transparent' },
};

export const screenOptions = () => options;
export const modalOptions = () => options;
