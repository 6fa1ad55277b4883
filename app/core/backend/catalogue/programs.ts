import type { Program } from '@/subscriptions/programs/types';
import { getUserId } from '../memberId';
import { path } from '../path';
import { defaultRequest } from '../request';
import { FOTELLA_API_PATH } from '../services';
import { standard } from './failures';

const programs = () => FOTELLA_API_PATH() + path`/programs/${getUserId()}`;

export const getPrograms = () => standard(defaultRequest<Program[] | Program | null>('GET', programs()));

export const createProgram = (program: string, metadata: Program['metadata']) =>
  standard(defaultRequest<Program>('POST', programs(), { userId: getUserId(), program, metadata }, false));
