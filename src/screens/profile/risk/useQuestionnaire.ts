import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Id } from '../../../core/api/endpoint';
import type {
  RiskProfileAnswerRow,
  RiskSurvey,
  SavedRiskProfile,
  SurveyQuestion,
  SurveyScoreBand,
} from '../../../core/api/families/profileRecords';
import { goBack } from '../../../core/navigation/Navigation';
import { currentState, dispatch } from '../../../core/store/current';
import { rowsOf } from '../../../core/store/fields';
import { tellTrouble } from '../../../core/store/trouble';
import { useAsk } from '../../../core/store/useAsk';
import { useHeldRun } from '../../../core/store/useHeldRun';
import { useLoad } from '../../../core/store/useLoad';
import { useSendOnce } from '../../../core/store/useSendOnce';
import { i18Key, useTranslation } from '../../../i18n';
import { loginUser } from '../../../session/selectors';
import { session } from '../../../session/slice';
import { home } from '../../../state/home/slice';
import { invest } from '../../../state/invest/slice';
import { Popup } from '../../../theme/Popup';
import { answeredProfile } from './riskProfileBody';
import type { Answers } from './score';

export const CREATED = 'Your risk profile has been created successfully.';

export type RiskResult = { saved: SavedRiskProfile; profile: RiskProfileAnswerRow[]; bands: SurveyScoreBand[] };

/** The way through a questionnaire: its choice, one question after the other, and what the answers come to. */
export function useQuestionnaire(firstMember: Id, onSaved?: () => void) {
  const { t } = useTranslation();
  const { load, waitsFor } = useLoad<'surveys' | 'questions'>();
  const ask = useAsk();
  const { run, isRunning } = useHeldRun();
  const sendOnce = useSendOnce();
  const [member, setMember] = useState(firstMember);
  const [surveys, setSurveys] = useState<RiskSurvey[]>([]);
  const [survey, setSurvey] = useState<number>();
  const [questions, setQuestions] = useState<SurveyQuestion[]>([]);
  const [answers, setAnswers] = useState<Answers>({});
  /** 0 chooses the questionnaire; from 1 on it is the number of the question. */
  const [step, setStep] = useState(0);
  const [result, setResult] = useState<RiskResult>();
  const question: SurveyQuestion | undefined = questions[step - 1];
  /** What was sent last, and the member's latest profile before it: only a newer one can be made of these answers. */
  const sent = useRef<{ given: string; before: number }>(undefined);

  const open = useEffectEvent(async () => {
    dispatch(session.setIsCommonLoading()); // whoever opened this page may have hidden every loader
    const list = await load('surveys', home.getSurveyListRequest({ params: { SiteID: loginUser(currentState())?.SiteId } }));
    if (!list.ok || !Array.isArray(list.value)) return;
    const usual = list.value.filter(({ IsDefault }) => IsDefault);
    setSurveys(usual.length ? usual : list.value);
    setSurvey(usual[0]?.ID);
  });
  useEffect(() => void open(), []);

  async function proceed() {
    if (!survey) return Popup.error(`${t(i18Key.SELECT)} ${t(i18Key.RISK_PROFILE)}`);
    const list = await load('questions', home.getSurveyQuestionListRequest({ surveyId: survey }));
    const answerable = list.ok ? rowsOf(list.value).filter(({ SurveyAnswers }) => SurveyAnswers?.length) : [];
    if (!answerable.length) return;
    setQuestions(answerable);
    setAnswers({});
    setStep(1);
  }

  function next() {
    if (answers[question!.ID] === undefined) return Popup.error(t(i18Key.SELECT_ANSWER));
    if (step < questions.length) setStep(step + 1);
    else void run(() => submit(survey!));
  }

  async function submit(surveyId: number) {
    const output = await dispatch(home.getSurveyOutputBySurveyRequest({ surveyId }));
    if (!output.ok) return tellTrouble(output);
    const bands = rowsOf(output.value);
    const body = answeredProfile({ clientId: member, userId: loginUser(currentState())?.UserId, questions, answers, bands });
    const given = JSON.stringify([member, answers]);
    if (sent.current?.given !== given) sent.current = { given, before: await latestProfile(member) };
    const { before } = sent.current;
    const saved = await sendOnce(home.insertRiskProfileRequest(body), async (): Promise<SavedRiskProfile | false> => {
      const ID = await latestProfile(member);
      return ID > before && { ...body, ID };
    });
    if (!saved.ok) return tellTrouble(saved);
    if (!saved.value?.ID) return Popup.error(saved.value?.Message || t(i18Key.ERROR_RISK_PROFILE));

    onSaved?.();
    const profile = await ask(home.getRiskProfileByIdRequest({ riskId: saved.value.ID }));
    if (profile.ok) return setResult({ saved: saved.value, profile: rowsOf(profile.value), bands });
    Popup.success(CREATED);
    goBack(); // who stayed here would save it again
  }

  return {
    member,
    setMember,
    surveys,
    survey,
    setSurvey,
    proceed,
    question,
    isLast: step === questions.length,
    answer: question && answers[question.ID],
    choose: (answerId: number) => setAnswers({ ...answers, [question!.ID]: answerId }),
    next,
    back: () => setStep(step - 1),
    result,
    loading: isRunning || waitsFor !== undefined,
  };
}

/** Its id, and 0 when there is none. Where nobody can tell it is no number, and neither newer nor older than any. */
async function latestProfile(clientId: Id) {
  const found = await dispatch(invest.getRiskProfileRequest({ clientId }));
  return found.ok ? Number(found.value?.RiskProfileId ?? 0) : NaN;
}

export type Questionnaire = ReturnType<typeof useQuestionnaire>;
