/*
 * Holds the risk questionnaire, the score bands that turn its result into a risk level, and sample
 * profiles of clients. A profile is built from the chosen answers: their scores are added up, and
 * the sum picks the band and with it the risk. Questions, bands and profiles are tied together by
 * position, so the lists must keep their order and length.
 */
import type { SurveyQuestion, SurveyScoreBand } from '../../src/core/api/families/profileRecords.ts';
import { localTime } from './days.ts';

const RISKS = ['Conservative', 'Moderately Conservative', 'Balanced', 'Moderately Balanced', 'Aggressive'];
export const risks = RISKS.map((Name, index) => ({ ID: index + 1, Name }));
export const riskName = (id?: number) => risks.find(({ ID }) => ID === id)?.Name ?? '';

export const surveys = [
  { ID: 1, Name: 'Investor questionnaire', IsDefault: true },
  { ID: 2, Name: 'Questionnaire for minors', IsDefault: false },
];

const QUESTIONS: [question: string, answers: string[]][] = [
  ['When will you need this money?', ['Within a year', 'In one to three years', 'In three to seven years', 'Later than that']],
  ['Markets fall by a fifth in a month. What do you do?', ['Sell everything', 'Sell a part', 'Wait', 'Buy more']],
  ['How steady is your income?', ['It may stop soon', 'It changes a lot', 'It is mostly steady', 'It is very steady']],
  ['What matters more to you?', ['That nothing is lost', 'A little growth', 'Good growth with some losses', 'The highest growth']],
  ['How long have you invested in shares or funds?', ['Never', 'Up to two years', 'Up to five years', 'Longer']],
];

/** The later an answer stands, the more risk it allows. */
export const questions: SurveyQuestion[] = QUESTIONS.map(([Questions, answers], index) => ({
  ID: index + 1,
  Questions,
  SurveyAnswers: answers.map((Answer, at) => ({ ID: (index + 1) * 10 + at + 1, Answer, Score: (at + 1) * 5 })),
}));

/**
 * The highest score of each risk, in the order of RISKS and one for each. With the lower edges
 * below, the bands are 0-40, 41-55, 56-70, 71-85 and 86-100, so no whole score falls between two
 * of them.
 */
const HIGHEST = [40, 55, 70, 85, 100];
export const bands = risks.map(({ ID, Name }, index) => ({
  FromScore: index ? HIGHEST[index - 1] + 1 : 0,
  ToScore: HIGHEST[index],
  RiskID: ID,
  RiskName: Name,
  SurveyType: 'Risk appetite',
})) satisfies SurveyScoreBand[];

export type RiskProfile = {
  ID: number;
  ClientId: number;
  RiskID: number;
  RiskScore: number;
  CreatedAt: string;
  ExpiresOn: string;
  /** "0" until the client approves it. */
  Status: string;
  answers: { QuestionId: number; AnswerId?: number }[];
};

const YEAR = 365 * 86_400_000;
/**
 * Each choice is the place of an answer, counted from 1, and repeats the arithmetic of questions:
 * choice 3 of question 3 is answer 33 and scores 15. [4, 4, 3, 4, 4] adds up to 95, which is
 * "Aggressive". A sum outside 0 to 100 would find no band, and reading RiskID would throw.
 */
const made = (ID: number, ClientId: number, daysAgo: number, choices: number[], Status = '1'): RiskProfile => {
  const time = Date.now() - daysAgo * 86_400_000;
  const RiskScore = choices.reduce((sum, choice) => sum + choice * 5, 0);
  return {
    ID,
    ClientId,
    RiskScore,
    RiskID: bands.find(({ FromScore, ToScore }) => FromScore <= RiskScore && RiskScore <= ToScore)!.RiskID,
    CreatedAt: localTime(time),
    ExpiresOn: localTime(time + YEAR),
    Status,
    answers: choices.map((choice, index) => ({ QuestionId: index + 1, AnswerId: (index + 1) * 10 + choice })),
  };
};

/** The newest comes first. Anaya and Ravi have none. */
export const riskProfiles = (): RiskProfile[] => [
  made(14, 102, 9, [4, 4, 3, 4, 4], '0'),
  made(13, 101, 96, [4, 3, 4, 3, 3]),
  made(12, 201, 140, [3, 3, 3, 2, 3]),
  made(11, 101, 470, [3, 2, 3, 2, 3]),
];

/**
 * Takes the first match, so the list must have the newest first: client 101 gets profile 13, not
 * 11. A client without a profile gets undefined.
 */
export const latestProfile = (profiles: RiskProfile[], clientId: number) => profiles.find(({ ClientId }) => ClientId === clientId);
