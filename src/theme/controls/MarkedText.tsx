import type { ReactNode } from 'react';
import { StyleSheet, type TextProps } from 'react-native';
import { Text } from './Text';

type MarkedTextProps = Omit<TextProps, 'children'> & { children: string; icon?: ReactNode };

/** A text with a small picture behind its last word, also where it takes more than one line. It becomes smaller where the two don't fit. */
export function MarkedText({ icon, children, ...rest }: MarkedTextProps) {
  if (!icon) return <Text {...rest}>{children}</Text>;
  const last = children.lastIndexOf(' ') + 1;
  return (
    <Text adjustsFontSizeToFit {...rest}>
      {children.slice(0, last)}
      <Text style={styles.together}>
        {children.slice(last)}
        {'\u00a0'}
        {icon}
      </Text>
    </Text>
  );
}

// A browser breaks the line before a picture whatever stands there.
const styles = StyleSheet.create({ together: { whiteSpace: 'nowrap' } as object });
