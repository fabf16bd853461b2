/*
 * Joins five tables of calls into one, from which `calls` makes both the actions and the reducer
 * cases. The slice has no reducers of its own, so its state changes through those cases alone.
 */
import { createSlice } from '@reduxjs/toolkit';
import { calls, type CallState } from '../../core/store/calls';
import { folios } from './calls/folios';
import { lookUps } from './calls/lookUps';
import { mandates } from './calls/mandates';
import { placement } from './calls/placement';
import { reports } from './calls/reports';

export const INVEST_REDUCER = 'invest_reducer';

/**
 * Names must differ across the five tables: a later spread silently replaces an earlier entry.
 */
export const investCalls = calls(INVEST_REDUCER, { ...lookUps, ...placement, ...folios, ...mandates, ...reports });

export type InvestState = CallState<typeof investCalls.table>;

/**
 * Fields are undefined until a case first writes them.
 */
export const INITIAL_STATE: InvestState = {};

export const investSlice = createSlice({
  name: INVEST_REDUCER,
  initialState: INITIAL_STATE,
  reducers: {},
  extraReducers: investCalls.cases,
});

/** Everything that an investment needs, from the first look-up to the report. */
export const invest = investCalls.actions;
