/*
 * Downloads a fund's PDF, saves it on the device and then opens or shares the saved file.
 */
import dayjs from 'dayjs';
import { useLoad } from '../../../core/store/useLoad';
import { saveFile } from '../../../core/platform/files';
import { openFileViewer, shareFile } from '../../../core/utils/device';
import { home } from '../../../state/home/slice';
import { Popup } from '../../../theme/Popup';

/** Fetches the fund's snapshot, a PDF, and shows it or hands it on. */
export function useSnapshot(researchId: string, fundName: string) {
  const { load, waitsFor } = useLoad<'snapshot'>();

  async function get(purpose: 'open' | 'share') {
    const answer = await load('snapshot', home.getVRFundPDFDownloadRequest({ params: { productId: researchId } }));
    if (!answer.ok) return;
    // Characters that file names may not hold become spaces, so "Growth/Direct" turns into "Growth
    // Direct".
    const name = `FundSnapshot_${fundName.replace(/[\\/:*?"<>|]/g, ' ')}${dayjs().format('DD_MM_YYYY')}_MOBILE.pdf`;
    try {
      const address = await saveFile(name, answer.value);
      // Awaited inside the try, so that a rejected share or open also ends in the popup.
      await (purpose === 'share' ? shareFile(name, address, 'pdf') : openFileViewer(address));
    } catch {
      Popup.error('The fund snapshot could not be saved.');
    }
  }
  return { get, waiting: waitsFor !== undefined };
}
