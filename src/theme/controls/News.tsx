import { useEffect } from 'react';
import { AccessibilityInfo, type TextProps } from 'react-native';
import { Text } from './Text';

type NewsProps = TextProps & { role?: 'alert' | 'status'; children: string };

/** A text that comes while the client is doing something else: it is read aloud as soon as it is there. */
export function News({ role = 'status', children, ...rest }: NewsProps) {
  // A browser goes by the role, phones don't.
  useEffect(() => AccessibilityInfo.announceForAccessibility(children), [children]);
  return (
    <Text role={role} {...rest}>
      {children}
    </Text>
  );
}
