import { Image, StyleSheet, View } from 'react-native';
import { CONST, Matrics, typography } from '../../../theme';
import { SoftShadow } from '../../../theme/controls/SoftShadow';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

type Feature = { title: string; image: number; subTitle?: string };

type FDFeaturesProps = {
  featuresData?: readonly Feature[];
  numColumns?: number;
  /** The tiles stand on the page's own colour, in a soft shadow. */
  shadow?: boolean;
};

/** What speaks for a deposit, in tiles. */
export function FDFeatures({ featuresData = CONST.FD_Features, numColumns = 2, shadow = false }: FDFeaturesProps) {
  const { theme, dark } = useLook();
  return (
    <SoftShadow distance={shadow ? undefined : 0}>
      <View style={styles.grid}>
        {featuresData.map(({ title, image, subTitle }) => (
          <View
            key={title}
            style={[
              styles.tile,
              { flexBasis: `${90 / numColumns}%`, backgroundColor: shadow || dark ? theme.backgroundColor : theme.insuranceBG },
            ]}>
            <Image source={image} style={styles.image} />
            <Text style={[styles.title, { color: theme.fontColor }]}>{title}</Text>
            {subTitle && <Text style={[styles.title, styles.bold, { color: theme.fontColor }]}>{subTitle}</Text>}
          </View>
        ))}
      </View>
    </SoftShadow>
  );
}

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: Matrics.ms(8) },
  tile: { flexGrow: 1, alignItems: 'center', gap: Matrics.ms(6), padding: Matrics.ms(10), borderRadius: Matrics.ms(10) },
  image: { width: Matrics.s(35), height: Matrics.s(35), resizeMode: 'contain' },
  title: { textAlign: 'center', fontSize: fontSizes.fs12 },
  bold: { fontFamily: fontFamily.GoogleSans.Bold },
});
