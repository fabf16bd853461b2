import { createSlice } from '@reduxjs/toolkit';
import { calls } from '../../core/store/calls';
import { corporateFDCalls } from './corporateFD';
import { KNOWLEDGE_CENTRE_STATE, knowledgeCentreCalls, knowledgeCentreCases } from './knowledgeCentre';
import { segmentCalls, segmentCases, SEGMENTS_STATE, type SegmentsState } from './segments';

export const BLACKLIST_REDUCER = 'blacklist_reducer';

export const blacklistCalls = calls(BLACKLIST_REDUCER, { ...segmentCalls, ...knowledgeCentreCalls, ...corporateFDCalls });

/** Beside the named fields stand those of each category's list, under names that its screen makes. Only `useListState` reads these. */
export type BlacklistState = SegmentsState & typeof KNOWLEDGE_CENTRE_STATE;

export const INITIAL_STATE: BlacklistState = { ...SEGMENTS_STATE, ...KNOWLEDGE_CENTRE_STATE };

export const blacklistSlice = createSlice({
  name: BLACKLIST_REDUCER,
  initialState: INITIAL_STATE,
  reducers: {
    ...segmentCases,
    ...knowledgeCentreCases,
    Abort_getClientMasterDetails() {},
    Abort_validatePanDashboard() {},
  },
  extraReducers: blacklistCalls.cases,
});

/** My investments by segment, the knowledge centre, and the application for a corporate deposit. */
export const blacklist = { ...blacklistSlice.actions, ...blacklistCalls.actions };
