import { useDispatch as useAnyDispatch, useSelector as useAnySelector } from 'react-redux';
import type { AppDispatch } from '../../app/Store';
import type { RootState } from './RootState';

/** Select the smallest piece that a part needs: it is drawn again only when that piece changes. */
export const useSelector = useAnySelector.withTypes<RootState>();
/** Dispatching a call's request gives a promise of its outcome. What a screen only wants to show, it asks through `useAsk`. */
export const useDispatch = useAnyDispatch.withTypes<AppDispatch>();
