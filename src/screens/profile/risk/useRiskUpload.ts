import { useState } from 'react';
import { attachFile } from '../../../core/platform/files';
import { pickDocument, type PickedFile } from '../../../core/platform/pick';
import { goBack } from '../../../core/navigation/Navigation';
import { currentState, dispatch } from '../../../core/store/current';
import { tellTrouble } from '../../../core/store/trouble';
import { useHeldRun } from '../../../core/store/useHeldRun';
import { i18Key, useTranslation } from '../../../i18n';
import { siteId } from '../../../session/selectors';
import { session } from '../../../session/slice';
import { home } from '../../../state/home/slice';
import { Popup } from '../../../theme/Popup';
import { uploadedProfile } from './riskProfileBody';
import { uploadFault, type RiskUpload } from './uploadFault';

/** The form of a risk profile that was assessed elsewhere: its document is stored first, then the profile that names it. */
export function useRiskUpload() {
  const { t } = useTranslation();
  const { run, isRunning } = useHeldRun();
  const [form, setForm] = useState<RiskUpload>({ score: '', expiresOn: '' });
  const change = (part: Partial<RiskUpload>) => setForm(before => ({ ...before, ...part }));

  async function pick() {
    const file = await pickDocument().catch(() => undefined); // the one that was picked before stays
    if (file) change({ file });
  }

  async function save() {
    const fault = uploadFault(form);
    if (fault) return Popup.error(fault.map(key => t(key)).join(' '));
    const { score, expiresOn, risk, file } = form;
    const clientId = currentState().Auth.loggedInUserId ?? '';

    const formdata = await documentForm(file!, clientId).catch(() => undefined);
    if (!formdata) return Popup.error(t(i18Key.SELECT_FILE)); // the device no longer has it
    const stored = await dispatch(session.insertDocumentRequest({ SiteId: siteId(currentState()), formdata }));
    if (!stored.ok) return tellTrouble(stored);
    if (!stored.value?.ID) return Popup.error(t(i18Key.FAILED_TO_UPLOAD));
    const profile = uploadedProfile({ clientId, risk: risk!, score, expiresOn, documentId: stored.value.ID });
    const saved = await dispatch(home.insertRiskProfileRequest(profile));
    if (!saved.ok) return tellTrouble(saved);
    if (!saved.value?.ID) return Popup.error(t(i18Key.ERROR_RISK_PROFILE));
    goBack();
  }

  return { form, change, pick, save: () => run(save), loading: isRunning };
}

async function documentForm(file: PickedFile, clientId: number | string) {
  const form = new FormData();
  form.append('DocumentName', file.name);
  await attachFile(form, 'File', file);
  form.append('ClientID', String(clientId));
  form.append('AddUser', String(clientId));
  return form;
}
