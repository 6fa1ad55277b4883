import type { AppThunk } from '@/core/store/types';
import { clearUploaderItem, selectInProgress, updatePlaceholderItemUploadCount } from './slice';

/** How many jobs of each task run in this run of the app: the stored record also knows those of an earlier one. */
const running = new Map<string, number>();

export async function whileRunning<Result>(taskId: string, work: () => Promise<Result>): Promise<Result> {
  running.set(taskId, (running.get(taskId) ?? 0) + 1);
  try {
    return await work();
  } finally {
    const left = (running.get(taskId) ?? 1) - 1;
    if (left) running.set(taskId, left);
    else running.delete(taskId);
  }
}

/** Forgets what was running for an order when the app ended. */
export const clearInterruptedUpload =
  (taskId: string): AppThunk<void> =>
  (dispatch, getState) => {
    if (running.has(taskId)) return;
    if (selectInProgress(taskId)(getState()) === true) dispatch(clearUploaderItem(taskId));
    // Headers show no way back while it counts.
    if (running.size === 0) dispatch(updatePlaceholderItemUploadCount(0));
  };
