import { View } from 'react-native';

/** What the stack itself costs. */
export const AppRoot = () => <View testID="empty" style={{ flex: 1, backgroundColor: 'white' }} />;
