import { StyleSheet, View } from 'react-native';
import type { SurveyQuestion } from '../../../core/api/families/profileRecords';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics, typography } from '../../../theme';
import { Button } from '../../../theme/controls/Button';
import { RadioButton } from '../../../theme/controls/RadioButton';
import { Text } from '../../../theme/controls/Text';
import { useLook } from '../../../theme/useLook';
import type { Questionnaire } from './useQuestionnaire';

type SurveyQuestionStepProps = Pick<Questionnaire, 'answer' | 'choose' | 'back' | 'next' | 'isLast'> & { question: SurveyQuestion };

/** One question and its answers. */
export function SurveyQuestionStep({ question, answer, choose, back, next, isLast }: SurveyQuestionStepProps) {
  const { t } = useTranslation();
  const { theme } = useLook();
  return (
    <>
      <Text role="heading" style={[styles.question, { color: theme.fontColor }]}>
        {question.Questions}
      </Text>
      <View role="radiogroup" aria-label={question.Questions}>
        {question.SurveyAnswers?.map(({ ID, Answer }) => (
          <RadioButton
            key={ID}
            isSelected={ID === answer}
            ButtonText={Answer}
            onPress={() => choose(ID)}
            radioButtonContainerStyle={styles.answer}
            btnTextStyle={styles.text}
          />
        ))}
      </View>
      <View style={styles.buttons}>
        <Button label={t(i18Key.BACK)} onPress={back} customStyle={styles.button} />
        <Button label={t(isLast ? i18Key.SUBMIT : i18Key.NEXT)} onPress={next} customStyle={styles.button} />
      </View>
    </>
  );
}

const { fontFamily, fontSizes } = typography;
const styles = StyleSheet.create({
  question: { fontFamily: fontFamily.GoogleSans.SemiBold, fontSize: fontSizes.fs16 },
  answer: {
    flexGrow: 0,
    flexShrink: 0,
    flexBasis: 'auto',
    justifyContent: 'flex-start',
    gap: Matrics.ms(4),
    paddingVertical: Matrics.ms(10),
  },
  text: { flex: 1, fontSize: fontSizes.fs14 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: Matrics.ms(12) },
  button: { alignSelf: 'auto', width: '34%', height: Matrics.ms(42) },
});
