import { CONST } from '../../theme/constants';

const VIDEO = ['flv', 'mp4', 'm3u8', 'ts', '3gp', 'mov', 'avi', 'wmv'];
const MUSIC = ['aif', 'aiff', 'au', 'flac', 'mp3', 'snd', 'wav', 'w64', 'mpeg', 'ogg'];
const endsIn = (endings: readonly string[]) => (file?: string) => endings.includes(file?.split('.').at(-1) ?? '');

const URL_IN_TEXT = /(http(s)?:\/\/.)?(www\.)?[-a-zA-Z0-9@:%._+~#=]{2,256}\.[a-z]{2,6}\b([-a-zA-Z0-9@:%_+.~#?&//=]*)/;

/** Small functions without a state. */
export const Tools = {
  isTestEnvironment: (): boolean => CONST.IS_DEVELOPING_MODE,
  /** From 0 to below the bound, or from 1 to the bound. */
  getRandomNumber: (bound = 1, fromOne = false) => Math.floor(Math.random() * bound) + (fromOne ? 1 : 0),
  /** Its digits start from the clock. `generateUUID` is the better one. */
  getUUID() {
    let time = Date.now();
    return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, sign => {
      const digit = Math.trunc((time + Math.random() * 16) % 16);
      time = Math.floor(time / 16);
      return (sign === 'x' ? digit : (digit & 3) | 8).toString(16);
    });
  },
  trimString: <T>(value: T) => (typeof value === 'string' ? value.replace(/\s+/g, ' ').trim() : value) as T,
  chunkArray: <T>(list: readonly T[], length: number) =>
    Array.from({ length: Math.ceil(list.length / length) }, (_, index) => list.slice(index * length, (index + 1) * length)),
  getHitSlop: (distance = 5) => ({ top: distance, bottom: distance, right: distance, left: distance }),
  /** Minutes and seconds: 2:05. */
  formatTime(seconds: number) {
    const whole = Math.ceil(seconds);
    return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
  },
  formatLongNumbers(value: number) {
    const short = (unit: number, word: string) => (value / unit).toFixed(1).replace(/\.0$/, '') + word;
    if (value >= 1e12) return short(1e12, 'T');
    if (value >= 1e9) return short(1e9, 'B');
    if (value >= 1e6) return short(1e6, 'M');
    if (value >= 1000) return short(1000, 'K');
    return String(value).padStart(2, '0');
  },
  formatPrice: (value: number) => `$ ${Math.round(value)}`,
  isVideo: endsIn(VIDEO),
  videoExt: () => VIDEO,
  isMusic: endsIn(MUSIC),
  /** Mebibytes. */
  formatBytes: (bytes: number) => bytes / 1_048_576,
  isUrlValid: (text: string) => URL_IN_TEXT.test(text),
  formatNotifBadge: (count: number) => (count > 99 ? '99+' : count),
};
