import { StyleSheet, View } from 'react-native';
import type { Id } from '../../../core/api/endpoint';
import { goBack, pop } from '../../../core/navigation/Navigation';
import { useSelector } from '../../../core/store/hooks';
import { i18Key, useTranslation } from '../../../i18n';
import { Matrics } from '../../../theme';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { FormScroll } from '../../../theme/controls/FormScroll';
import { RootView } from '../../../theme/controls/RootView';
import { Block } from '../Block';
import { RiskProfileAlert } from './RiskProfileAlert';
import { SurveyChoice } from './SurveyChoice';
import { SurveyQuestionStep } from './SurveyQuestionStep';
import { useQuestionnaire } from './useQuestionnaire';

type InsertRiskProfileParams = {
  /** Whose risk profile is made, else that of who is signed in. */
  memberId?: Id;
  /** False where the member is settled, as by an order. */
  isMemberSelection?: boolean;
  /** Runs once the profile is saved. */
  refreshScreen?: () => void;
};

/** Asks a client how much risk he can and will take. */
export function InsertRiskProfile({ route }: { route: { params?: InsertRiskProfileParams } }) {
  const { memberId, isMemberSelection = true, refreshScreen } = route.params ?? {};
  const { t } = useTranslation();
  const signedIn = useSelector(({ Auth }) => Auth.loggedInUserId) ?? '';
  const questionnaire = useQuestionnaire(memberId ?? signedIn, refreshScreen);
  const { question, result, loading } = questionnaire;

  return (
    <RootView loading={loading}>
      <DefaultHeader label={t(i18Key.ADD_RISK_PROFILE)} handleBack={() => pop()} />
      <FormScroll contentContainerStyle={styles.page}>
        <Block>
          <View style={styles.step}>
            {question ? (
              <SurveyQuestionStep {...questionnaire} question={question} />
            ) : (
              <SurveyChoice {...questionnaire} isMemberSelection={isMemberSelection} />
            )}
          </View>
        </Block>
      </FormScroll>
      {result && <RiskProfileAlert {...result} onRequestClose={goBack} />}
    </RootView>
  );
}

const styles = StyleSheet.create({
  page: { padding: Matrics.ms(15) },
  step: { gap: Matrics.ms(18), paddingVertical: Matrics.ms(18) },
});
