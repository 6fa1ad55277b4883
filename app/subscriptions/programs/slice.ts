import { createAction, createReducer } from '@reduxjs/toolkit';
import type { Program } from './types';

export interface ProgramsSlice {
  list: Program[];
  isLoading: boolean;
}

export const setPrograms = createAction<Program[]>('@f-app/programs/SET_PROGRAMS');
export const setProgram = createAction<Program>('@f-app/programs/SET_PROGRAM');

export const programsInitialState: ProgramsSlice = { list: [], isLoading: false };

export const programsReducer = createReducer(programsInitialState, (builder) =>
  builder
    .addCase(setPrograms, (_, { payload }) => ({ list: payload, isLoading: false }))
    .addCase(setProgram, ({ list }, { payload }) => ({ list: [...list, payload], isLoading: false })),
);
