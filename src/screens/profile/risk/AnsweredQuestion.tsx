import { StyleSheet, View } from 'react-native';
import type { RiskProfileAnswerRow } from '../../../core/api/families/profileRecords';
import { overlayWhite } from '../../../core/utils/colours';
import { i18Key, useTranslation } from '../../../i18n';
import { COLORS, CONST, Matrics, typography } from '../../../theme';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';

type AnsweredQuestionProps = Pick<RiskProfileAnswerRow, 'QuestionName' | 'SelectedOption'>;

export function AnsweredQuestion({ QuestionName, SelectedOption }: AnsweredQuestionProps) {
  const { t } = useTranslation();
  const { theme, dark, brand } = useLook();
  return (
    <View style={[styles.block, { backgroundColor: dark ? theme.moduleHeader : overlayWhite(brand, CONST.OVERLAY_85) }]}>
      <Text style={[styles.question, { color: theme.fontColor }]}>{`${t(i18Key.QUESTION)}:  ${QuestionName ?? ''}`}</Text>
      <Text style={styles.answer}>{`${t(i18Key.ANSWER)}:  ${SelectedOption ?? ''}`}</Text>
    </View>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  block: { gap: Matrics.ms(10), padding: Matrics.ms(12), borderRadius: Matrics.ms(8) },
  question: { fontFamily: fontFamily.GoogleSans.Medium, fontSize: fontSizes.fs13 },
  answer: {
    padding: Matrics.ms(10),
    borderWidth: 1,
    borderColor: COLORS.LIGHT_GRAY,
    borderRadius: Matrics.ms(6),
    backgroundColor: COLORS.WHITE,
    color: COLORS.BLACK,
    fontSize: fontSizes.fs13,
  },
});
