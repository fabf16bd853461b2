import { randomUUID } from 'expo-crypto';

/** A random id (version 4) in text form, for requests and sessions. */
export const generateUUID = () => randomUUID();
