/*
 * Leads a press either to the screen for the code or to a sheet. The log in the store is looked at
 * first, which takes no request; after that startImport asks the back end. A reference goes along
 * to the next screen, while a running import opens the sheet of type 2.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { navigate } from '../../../core/navigation/Navigation';
import { currentState } from '../../../core/store/current';
import { useAsk } from '../../../core/store/useAsk';
import { useOneRun } from '../../../core/store/useOneRun';
import { i18Key, i18n } from '../../../i18n';
import { Popup } from '../../../theme/Popup';
import { importedToday } from './importedToday';
import type { MFDataImportModalProps } from './MFDataImportModal';
import { startImport } from './startImport';

/** The dashboard's way into the statement import: what starts it, whether the screen waits for it, and the sheet that puts it off. */
export function useStatementImport() {
  const ask = useAsk();
  const isInView = useIsFocused();
  const { run, isRunning } = useOneRun();
  const [visible, setVisible] = useState(false);
  const [modalType, setModalType] = useState<MFDataImportModalProps['modalType']>(1);

  const onPressImportMF = useCallback(async () => {
    if (importedToday(currentState())) {
      setModalType(1);
      return setVisible(true);
    }
    const start = await run(() => startImport(ask));
    // A failure has been told by startImport already, so nothing is added here.
    if (!start) return;
    if ('reference' in start) {
      navigate('MFCentralVerifyOtp', { data: start.reference });
      Popup.success(i18n.t(i18Key.OTP_SUCEESS));
    } else {
      setModalType(2);
      setVisible(true);
    }
  }, [ask]);

  // The sheet is hidden while another screen is in front. `visible` itself stays, so an unclosed
  // sheet comes back with the focus.
  return { waiting: isRunning, onPressImportMF, sheet: { visible: visible && isInView, modalType, onCloseModal: () => setVisible(false) } };
}
