import { fotellaAPIRequest } from '@/core/backend/catalogue';
import { getUserId } from '@/core/backend/memberId';
import type { AppThunk } from '@/core/store/types';
import { monitoring } from '@/platform/watchers';
import { setProgram, setPrograms } from './slice';
import type { Program } from './types';

/** A member with one program may get it without a list around it. */
function toList(answer: Program[] | Program | null): Program[] {
  if (Array.isArray(answer)) return answer;
  return answer && typeof answer === 'object' ? [answer] : [];
}

export const getPrograms = (): AppThunk<Promise<void>> => async (dispatch) => {
  if (!getUserId()) {
    monitoring.capture(new Error('Get user missing user id'));
    return;
  }
  const { data } = await fotellaAPIRequest.getPrograms();
  dispatch(setPrograms(toList(data)));
};

export const createProgram =
  (program: string, metadata: Program['metadata']): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { data } = await fotellaAPIRequest.createProgram(program, metadata);
    dispatch(setProgram(data));
  };
