import type { ReactNode } from 'react';
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Matrics } from '../metrics';
import { typography } from '../typography';
import { useLook } from '../useLook';
import { FundLogo } from './FundLogo';
import { Icon } from './Icon';
import { Text } from './Text';

type SchemeTitleProps = {
  /** The fund house's logo code. */
  code?: string | null;
  /** A picture of the app in the logo's place. */
  picture?: ImageSourcePropType;
  name: string;
  /** The name can be marked and copied. */
  selectable?: boolean;
  /** What stands under the name. */
  children?: ReactNode;
};

/** A scheme by its fund house's logo and its name. */
export function SchemeTitle({ code, picture, name, selectable = false, children }: SchemeTitleProps) {
  const { theme } = useLook();
  return (
    <View style={styles.title}>
      {picture ? <Icon source={picture} size={Matrics.ms(45)} /> : <FundLogo code={code} size={Matrics.ms(34)} />}
      <View style={styles.names}>
        <Text selectable={selectable} numberOfLines={2} style={[styles.name, { color: theme.investmentTitle }]}>
          {name}
        </Text>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: Matrics.ms(12) },
  names: { flex: 1, alignItems: 'flex-start', gap: Matrics.ms(5) },
  name: { fontFamily: typography.fontFamily.GoogleSans.Medium, fontSize: typography.fontSizes.fs13 },
});
