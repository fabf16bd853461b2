import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { COLORS, Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

type HeaderTextProps = {
  txt: string;
  /** A smaller heading, for a part of a section. */
  SubSection?: boolean;
  isRequired?: boolean;
  noMargin?: boolean;
  headerTextStyles?: StyleProp<TextStyle>;
};

/** The headings of the deposit pages. */
export function HeaderText({ txt, SubSection = false, isRequired = false, noMargin = false, headerTextStyles }: HeaderTextProps) {
  const { theme } = useLook();
  return (
    <Text
      role="heading"
      style={[SubSection ? styles.subSection : styles.title, !noMargin && styles.margin, { color: theme.fontColor }, headerTextStyles]}>
      {txt}
      {isRequired && <Text style={styles.star}>*</Text>}
    </Text>
  );
}

const { fontSizes, fontFamily } = typography;
const styles = StyleSheet.create({
  title: { fontFamily: fontFamily.GoogleSans.Bold, fontSize: fontSizes.fs17 },
  subSection: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs14 },
  margin: { marginVertical: Matrics.vs(10) },
  star: { fontSize: fontSizes.fs14, color: COLORS.RED_COLOR },
});
