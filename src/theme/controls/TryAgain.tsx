import type { StyleProp, ViewStyle } from 'react-native';
import { useLook } from '../useLook';
import { CustomButton } from './CustomButton';

/** Asks again for what could not be loaded. In a form it stands in the place of the button that needs it. */
export function TryAgain({ retry, style }: { retry?: () => void; style?: StyleProp<ViewStyle> }) {
  const { brand } = useLook();
  return <CustomButton label="Try again" onPress={retry} customStyle={[{ backgroundColor: brand }, style]} />;
}
