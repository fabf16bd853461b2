import AsyncStorage from '@react-native-async-storage/async-storage';
import { CONST } from '../../theme/constants';
import { Storage } from './Storage';
import { generateUUID } from './uuid';

/** Each sign-in starts a new session id, which every request then carries. */
export const storeSessionGuid = () => Storage.setItem(CONST.STORAGE.SESSION_GUID, generateUUID());

const { BENCHMARK, SESSION_GUID, EMAIL, PRIMARY_EMAIL } = CONST.STORAGE;

/** What a sign-out removes from the device; the language, the look and the last user id stay. */
export const clearAsyncStorage = () => AsyncStorage.multiRemove([BENCHMARK, SESSION_GUID, EMAIL, PRIMARY_EMAIL]);
