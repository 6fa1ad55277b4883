/*
 * Turns a shared image into store actions, refusing one whose source file is already known.
 */
import type { AppThunk } from '@/core/store/types';
import { momentAdd, momentAdded, momentAddFailed, selectMoments } from './slice';
import type { Moment } from './types';

/** Keeps an image that another app has shared, each file once. */
export const addMoment =
  ({ uri, originalUri }: Omit<Moment, 'shared'>): AppThunk<void> =>
  (dispatch, getState) => {
    dispatch(momentAdd());
    const isKnown =
      originalUri && selectMoments(getState()).some((moment) => moment.originalUri === originalUri);
    // Without an `originalUri` the image goes on to the reducer, which still drops a `uri` it has.
    dispatch(
      isKnown
        ? momentAddFailed('Image already exist!')
        : momentAdded({ uri, ...(originalUri && { originalUri }), shared: true }),
    );
  };
