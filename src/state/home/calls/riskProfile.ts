import { ApiService } from '../../../core/api/ApiService';
import { callback, change, params, stored } from '../../../core/store/callRows';
import { page } from '../../../core/store/success';

/** Risk profiles and the questionnaires that they come from. */
export const riskProfile = {
  getRiskProfileByClient: stored('isRiskProfile', 'riskProfileByClientData', ApiService.getRiskProfileByClient, { ok: page }),
  getRiskProfileById: stored('isRiskProfileById', 'riskProfileByIdData', ApiService.getRiskProfileById),
  /** A profile that the back end refused is stored too: it has no `ID`. */
  insertRiskProfile: change(stored('isInsertRiskProfile', 'insertRiskProfileData', ApiService.insertRiskProfile)),
  retriggerRiskMail: stored('isRetriggerRiskMail', 'retriggerRiskMailData', ApiService.retriggerRiskMail),

  getSurveyListRequest: callback(params(ApiService.getSurveyList), { onFailure: 'tellMaintenance' }),
  getSurveyQuestionList: stored('isSurveyQuestionList', 'surveyQuestionList', ApiService.getSurveyQuestionList),
  getSurveyOutputBySurvey: stored('isSurveyOutput', 'surveyData', ApiService.getSurveyOutputBySurvey),
  getRiskList: stored('isRiskList', 'riskList', ApiService.getRiskList),
};
