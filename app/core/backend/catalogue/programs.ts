import type { Program } from '@/subscriptions/programs/types';
import { getUserId } from '../memberId';
import { path } from '../path';
import { read, sendOnce } from '../request';
import { FOTELLA_API_PATH } from '../services';

const programs = () => FOTELLA_API_PATH() + path`/programs/${getUserId()}`;

export const getPrograms = () => read<Program[] | Program | null>(programs());

export const createProgram = (program: string, metadata: Program['metadata']) =>
  sendOnce<Program>('POST', programs(), { userId: getUserId(), program, metadata });
