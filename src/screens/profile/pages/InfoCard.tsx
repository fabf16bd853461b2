import { StyleSheet } from 'react-native';
import { useLook } from '../../../theme/useLook';
import { Block } from '../Block';
import { HeaderAndInfo, type HeaderAndInfoProps } from './HeaderAndInfo';

/** Titles and what they say, with a line between them. */
export function InfoCard({ rows }: { rows: readonly HeaderAndInfoProps[] }) {
  const { theme } = useLook();
  const line = [styles.line, { borderTopColor: theme.overlay_dark_1 }];
  return (
    <Block>
      {rows.map((row, index) => (
        <HeaderAndInfo key={row.title} {...row} borderStyle={index > 0 && line} />
      ))}
    </Block>
  );
}

const styles = StyleSheet.create({ line: { borderTopWidth: 1 } });
