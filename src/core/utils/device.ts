import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { createRef } from 'react';
import { i18n, type Language } from '../../i18n';
import { CONST } from '../../theme/constants';
import { Popup } from '../../theme/Popup';
import * as files from '../platform/files';
import { dialAddress, mapAddress, openLink, openMail } from '../platform/links';
import { noViewer } from '../platform/noViewer';
import { requestPermission } from '../platform/permission';
import { shrinkPicture } from '../platform/shrinkPicture';
import { settings } from '../settings';
import { Storage } from './Storage';

/** The contact sheet and the sheet of the dashboard's investments, for whoever opens or closes them from elsewhere. */
export const CSBottomSheetRef = createRef<BottomSheetModal>();
export const MyInvestmentBottomSheetRef = createRef<Pick<BottomSheetModal, 'dismiss' | 'forceClose'>>();

/** Opens a new mail. */
export async function openEmail(address: string | null | undefined, subject = '', body = '') {
  if (typeof address !== 'string' || !address.trim()) return Popup.error('Email address is not available.');
  const trouble = await openMail(`mailto:${address}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`);
  if (trouble) Popup.error(trouble);
}

export async function openDialer(number: string | number | null | undefined) {
  if (!number) return Popup.error('Phone number is not available');
  // With blanks in it the address opens nothing on some phones.
  await openLink(dialAddress(String(number).replace(/\s/g, ''))).catch(() => {});
}

export const openWhatsApp = (phone: string, text = '') =>
  openLink(`${settings.services.whatsapp}${phone}?text=${encodeURIComponent(text)}`).catch(() => {});

export async function copyText(text: unknown) {
  if (typeof text !== 'string' || !text) return;
  const { setStringAsync } = await import('expo-clipboard');
  if (await setStringAsync(text).catch(() => false)) Popup.success('Copied');
}

/** For reading one-time codes as they arrive. */
export const requestSmsPermissions = () => requestPermission('android.permission.READ_SMS').catch(() => false);

/** Shows the app in the language that was chosen on this device. */
export async function setCurrentLanguage() {
  try {
    await i18n.changeLanguage(await Storage.getItem<Language>(CONST.STORAGE.LANGUAGE));
  } catch {
    // The app goes on in the language that it shows.
  }
}

/** Downloads a file to where the client finds it. Gives its address, or nothing when the download failed. */
export const getFileDownloadPermissionAndStartDownLoad = (address: string, name: string): Promise<string | undefined> =>
  files.downloadFile(address, name).catch(() => undefined);

export const openFileViewer = (path: string) => files.openFile(path).catch(noViewer);

export const shareFile = (name: string, path: string, extension: string) =>
  files.shareFile(path, { title: 'Share Via', name, type: `application/${extension}` }).catch(() => {});

/** A small JPEG of a picture, both as base64; "" when it is no picture. */
export const compressBase64Image = (image: string, quality = 50, width = 300, height = 300) =>
  shrinkPicture(image, quality, width, height).catch(() => '');

export const GlobalFunctions = {
  openMap: (latitude: number, longitude: number, label: string) => openLink(mapAddress(latitude, longitude, label)).catch(() => {}),
  getHours(minutes: number) {
    const hours = Math.floor(minutes / 60);
    return `${hours ? ` ${hours} hours` : ''} ${minutes % 60} minutes`;
  },
  /** Push messages open nothing of their own: the dashboard reloads instead. */
  notificationNavigation: (_message: unknown) => {},
};
