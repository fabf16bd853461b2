import type { SurveyQuestion, SurveyScoreBand } from '../../../core/api/families/profileRecords';

/** The chosen answer of each question, by the ids of both. */
export type Answers = Readonly<Record<number, number>>;

/** What the chosen answers come to. */
export const scoreOf = (questions: readonly SurveyQuestion[], answers: Answers) =>
  questions.reduce((sum, { ID, SurveyAnswers }) => sum + Number(SurveyAnswers?.find(answer => answer.ID === answers[ID])?.Score ?? 0), 0);

/** The band of a score, both ends included. A missing end is open; without either it is no band. Where bands overlap the last one counts. */
export const bandOf = (bands: readonly SurveyScoreBand[], score: number) =>
  bands
    .filter(({ FromScore, ToScore }) => (FromScore ?? ToScore) != null)
    .filter(({ FromScore, ToScore }) => (FromScore ?? score) <= score && score <= (ToScore ?? score))
    .at(-1);

/** The highest score that there is. */
export const scaleEnd = (bands: readonly SurveyScoreBand[]) => Math.max(0, ...bands.map(({ ToScore }) => Number(ToScore) || 0)) || 100;
