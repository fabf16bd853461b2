import type { Rationale } from 'react-native';

/** A browser asks by itself, at first use. */
export const requestPermission = async (_name: string, _rationale?: Rationale) => true;
