import { ApiService } from '../../../core/api/ApiService';
import { change, stored } from '../../../core/store/callRows';

/** A download gives nothing when it fails, and that is no report. The page has its own words for it. */
const file = { ok: Boolean, failure: () => undefined };

/** Reports and statements; the files arrive as base64 text. */
export const reports = {
  /** Under maintenance too it ends as failed, without a text: the page must stop waiting. */
  downLoadPDFHolding: stored('isHoldingGenerated', 'holdingBase64', ApiService.generateHoldingPDF, {
    onFailure: 'alertThenTell',
    failure: (message, _, { maintenance }) => (maintenance ? undefined : message),
  }),
  downloadExcelHolding: stored('isExcelHolding', 'excelHolding', ApiService.downloadExcelHolding, file),
  downloadCapitalGainPDF: stored('isCapitalGain', 'capitalGainPDFData', ApiService.downloadCapitalPDF),
  downloadCapitalGainExcel: stored('isCapitalGainExcel', 'capitalGainExcelData', ApiService.downloadCapitalGainExcel, file),
  getMinTransDate: stored('isMinDateFetch', 'minDateData', ApiService.getMinTransDateDetails),
  generateReport: change(stored('isReportGenerate', 'generateReportData', ApiService.generateReport)),
  getPortFoliosReport: stored('isFolioReportGenerated', 'portFolioReportData', ApiService.fetchPortfolioReports),
  downloadPortfolioReport: stored('isPortfolioDownloaded', 'downloadedPortfolioData', ApiService.downloadPortfolioReport, file),
};
