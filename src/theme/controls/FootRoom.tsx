import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The last part of a panel that stands at the foot of a window: as high as the system's bar that lies over it. */
export const FootRoom = () => <View style={{ height: useSafeAreaInsets().bottom }} />;
