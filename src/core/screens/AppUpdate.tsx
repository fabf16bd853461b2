import { Popup } from '../../theme/Popup';
import { goBack } from '../navigation/Navigation';
import { openLink } from '../platform/links';
import { storePage } from '../platform/storePage';
import { UpdateNotice } from './UpdateNotice';

/** The page that the dashboard opens when the store has another version. */
export function AppUpdate() {
  async function update(address: string | undefined) {
    if (!address) {
      Popup.error(storePage.refusal);
      return goBack();
    }
    await openLink(address).then(goBack, () => Popup.error(storePage.refusal));
  }

  return <UpdateNotice onClose={goBack} onUpdate={update} />;
}
