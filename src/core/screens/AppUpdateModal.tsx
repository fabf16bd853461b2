import { Modal } from 'react-native';
import { session } from '../../session/slice';
import { Popup } from '../../theme/Popup';
import { openLink } from '../platform/links';
import { storePage } from '../platform/storePage';
import { dispatch } from '../store/current';
import { useSelector } from '../store/hooks';
import { UpdateNotice } from './UpdateNotice';

/** The same notice over whatever the client is doing, for as long as the session says so. */
export function AppUpdate() {
  const visible = useSelector(state => state.Auth.isAppUpdateAvailable === true);
  const close = () => void dispatch(session.setAppUpdateAvailable(false));

  async function update(address: string | undefined) {
    close();
    await (address ? openLink(address) : Promise.reject()).catch(() => Popup.error(storePage.refusal));
  }

  return (
    <Modal visible={visible} animationType="none" onRequestClose={close}>
      <UpdateNotice onClose={close} onUpdate={update} />
    </Modal>
  );
}
