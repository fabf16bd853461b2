import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

type FoundAccountProps = {
  isActive?: boolean;
  code: ReactNode;
  /** The app's name. */
  app: ReactNode;
  /** Else the look's. */
  color?: string;
};

/** Tells of the account at NSE that the client's PAN had already. */
export function FoundAccount({ isActive, code, app, color }: FoundAccountProps) {
  const { theme } = useLook();
  return (
    <Text style={[styles.text, { color: color ?? theme.fontColor }]}>
      {isActive ? 'Congratulations your IIN ' : 'Your IIN '}
      {code}
      {isActive
        ? ' is successfully fetched from NSE NMF platform and mapped to '
        : ' is fetched from NSE NMF platform with IIN Status as Inactive. Please speak with customer support at '}
      {app}
      {!isActive && ' for next action.'}
    </Text>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
