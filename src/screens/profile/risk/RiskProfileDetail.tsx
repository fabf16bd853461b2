import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { RiskProfileAnswerRow, RiskProfileSummary, SurveyScoreBand } from '../../../core/api/families/profileRecords';
import { goBack, pop } from '../../../core/navigation/Navigation';
import { rowsOf } from '../../../core/store/fields';
import { useLoad } from '../../../core/store/useLoad';
import { i18Key, useTranslation } from '../../../i18n';
import { home } from '../../../state/home/slice';
import { Matrics } from '../../../theme';
import { Button } from '../../../theme/controls/Button';
import { DefaultHeader } from '../../../theme/controls/DefaultHeader';
import { RootView } from '../../../theme/controls/RootView';
import { Block } from '../Block';
import { AnsweredQuestion } from './AnsweredQuestion';
import { Riskometer } from './Riskometer';
import { RiskProfileDetailsHeader } from './RiskProfileDetailsHeader';

/** A risk profile with the answers that it comes from. */
export function RiskProfileDetail({ route }: { route: { params: { riskProfileData: RiskProfileSummary } } }) {
  const { riskProfileData } = route.params;
  const { t } = useTranslation();
  const { answers, bands, loading } = useAnsweredSurvey(riskProfileData.ID);

  return (
    <RootView loading={loading}>
      <DefaultHeader label={t(i18Key.RISK_PROFILES)} handleBack={() => pop()} />
      {!loading && (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
          <RiskProfileDetailsHeader title={answers[0]?.SurveyName} {...riskProfileData} topWrapperStyles={styles.header} />
          <View style={styles.content}>
            <Block>
              <View style={styles.meter}>
                <Riskometer riskProfile={answers} survey={bands} riskProfileData={riskProfileData} />
              </View>
            </Block>
            {answers.map((answer, index) => (
              <AnsweredQuestion key={index} {...answer} />
            ))}
            <Button label={t(i18Key.GO_BACK)} onPress={goBack} />
          </View>
        </ScrollView>
      )}
    </RootView>
  );
}

function useAnsweredSurvey(riskId: number) {
  const { load } = useLoad();
  const [answers, setAnswers] = useState<RiskProfileAnswerRow[]>([]);
  const [bands, setBands] = useState<SurveyScoreBand[]>([]);
  const [loading, setLoading] = useState(Boolean(riskId));

  async function fetch() {
    const answered = await load('answers', home.getRiskProfileByIdRequest({ riskId }));
    const rows = answered.ok ? rowsOf(answered.value) : [];
    setAnswers(rows);
    const surveyId = rows[0]?.SurveyID;
    if (!surveyId) return;
    const output = await load('bands', home.getSurveyOutputBySurveyRequest({ surveyId }));
    if (output.ok) setBands(rowsOf(output.value));
  }
  useEffect(() => void (riskId && fetch().finally(() => setLoading(false))), []);

  return { answers, bands, loading };
}

/** So far the gauge's card reaches into the header. */
const OVERLAP = Matrics.ms(36);
const styles = StyleSheet.create({
  page: { paddingBottom: Matrics.ms(30) },
  header: { paddingBottom: OVERLAP + Matrics.ms(16) },
  content: { gap: Matrics.ms(16), marginTop: -OVERLAP, paddingHorizontal: Matrics.ms(15) },
  meter: { paddingVertical: Matrics.ms(16) },
});
