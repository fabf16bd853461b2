import type { Id } from '../../../core/api/endpoint';
import { saveFile, shareFile } from '../../../core/platform/files';
import { fileType } from '../../../core/platform/fileNames';
import { NotAllowed } from '../../../core/platform/NotAllowed';
import { showAlert } from '../../../core/platform/showAlert';
import { currentState } from '../../../core/store/current';
import { rowsOf } from '../../../core/store/fields';
import { tellTrouble } from '../../../core/store/trouble';
import { useAsk } from '../../../core/store/useAsk';
import { useOneRun } from '../../../core/store/useOneRun';
import { openFileViewer } from '../../../core/utils/device';
import { i18Key, useTranslation } from '../../../i18n';
import { Popup } from '../../../theme/Popup';
import { contentOf, reportName } from './reportFile';
import type { Report } from './requests';

/** Turns reports into files that the client finds again, and opens or shares them. */
export function useReportFile(clientId: Id) {
  const { t } = useTranslation();
  const ask = useAsk();
  const { run, isRunning: loading } = useOneRun();

  async function save({ label, extension, request }: Report) {
    const answer = await ask(request);
    const content = answer.ok ? contentOf(answer.value, extension) : undefined;
    if (!content) {
      if (answer.ok) Popup.error(t(i18Key.FILE_DOWNLOAD_ERROR));
      else tellTrouble(answer, answer.message || t(i18Key.FILE_DOWNLOAD_ERROR));
      return undefined;
    }
    const client = rowsOf(currentState().Home.familyListData).find(({ ID }) => ID === clientId);
    const name = reportName(label, extension, client);
    try {
      return { name, uri: await saveFile(name, content) };
    } catch (error) {
      showAlert('Error', error instanceof NotAllowed ? error.message : t(i18Key.FILE_DOWNLOAD_ERROR));
      return undefined;
    }
  }

  async function download(report: Report, isShared: boolean) {
    const file = await run(() => save(report));
    if (!file) return;
    const { name, uri } = file;
    if (!isShared) return void openFileViewer(uri);
    shareFile(uri, { title: 'Share Via', name, type: fileType(name) }).catch(() => {}); // he has the file, whatever becomes of sharing it
  }

  return { download, loading };
}

export type Download = ReturnType<typeof useReportFile>['download'];
