import { useState } from 'react';
import { attachFile } from '../../core/platform/files';
import { pickPicture } from '../../core/platform/pick';
import { currentState, dispatch } from '../../core/store/current';
import { tellTrouble } from '../../core/store/trouble';
import { i18Key, useTranslation } from '../../i18n';
import { loginUser } from '../../session/selectors';
import { session } from '../../session/slice';
import { home } from '../../state/home/slice';
import { Popup } from '../../theme/Popup';

const LARGEST = { quality: 0.5, width: 3840, height: 2160 };

async function pickForm() {
  const picture = await pickPicture(LARGEST);
  if (!picture) return undefined;
  const form = new FormData();
  await attachFile(form, 'File', picture);
  return form;
}

/** Changing the client's picture; busy from the press until the back end has the new one. */
export function useProfilePicture() {
  const { t } = useTranslation();
  const [busy, setBusy] = useState(false);

  async function upload() {
    const formData = await pickForm();
    const { UserId: clientId, SiteId: siteId } = loginUser(currentState()) ?? {};
    if (!formData || clientId === undefined) return;
    const saved = await dispatch(session.updateProfileImageRequest({ params: { ClientId: clientId, formData } }));
    if (saved.ok) {
      Popup.success(t(i18Key.PROFILE_PICTURE_UPDATE_SUCCESS));
      dispatch(home.getClientMasterDetailRequest({ clientId, siteId }));
    } else tellTrouble(saved, t(i18Key.PROFILE_PICTURE_UPDATE_FAILED));
  }

  async function change() {
    setBusy(true);
    try {
      await upload();
    } catch {
      Popup.error(t(i18Key.PROFILE_PICTURE_UPDATE_FAILED)); // the picture can't be read
    } finally {
      setBusy(false);
    }
  }

  return { busy, change };
}
