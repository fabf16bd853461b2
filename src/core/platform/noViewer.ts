import { Popup } from '../../theme/Popup';

export const noViewer = () => Popup.error('No app on this device opens this file.');
