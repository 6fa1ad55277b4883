import { isAction, type Middleware } from '@reduxjs/toolkit';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { monitoring } from '@/platform/watchers';

const FAILURE = /[/_](ERROR|FAILED)$/;

/** What an operation could not do is seen among the steps that led to a later report. */
export const failureTrail: Middleware = () => (next) => (action) => {
  if (isAction(action) && FAILURE.test(action.type)) {
    const { payload } = action as { payload?: unknown };
    // The state is somebody else's by now.
    if (payload instanceof Abandoned) return action;
    monitoring.breadcrumb({ category: action.type, message: String(payload), level: 'warning' });
  }
  return next(action);
};
