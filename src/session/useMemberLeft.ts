import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { dispatch } from '../core/store/current';
import { session } from './slice';

/** For a screen from which the pages of single members are opened: whoever comes back to it has left them. */
export const useMemberLeft = () => useFocusEffect(useCallback(() => void dispatch(session.setSelectedUserId(undefined)), []));
