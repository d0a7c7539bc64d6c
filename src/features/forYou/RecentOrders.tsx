import { View } from 'react-native';

/** Editors can still place this card, but the order itself is shown at the head of the tab. It leaves a gap. */
export const RecentOrders = () => <View style={{ padding: 20 }} />;
