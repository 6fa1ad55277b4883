/*
 * Reads and merges nodes of the tree by member requests, and follows them over the live
 * connection.
 */
import { follow } from '../cloud/live';
import { inAddress, memberRequest } from '../cloud/memberRequest';
import type { RealtimeDb } from './types';

/**
 * With the leading slash gone, "/user/7" and "user/7" lead to the same address.
 */
const addressOf = (path: string) => `tree/${inAddress(path.replace(/^\//, ''))}`;

export const realtimeDb: RealtimeDb = {
  listen: (path, next, error) => follow({ node: path }, next, error),
  once(path, where) {
    const query = where ? `?${new URLSearchParams([where])}` : '';
    return memberRequest('GET', addressOf(path) + query);
  },
  merge: async (path, fields) => {
    await memberRequest('PATCH', addressOf(path), fields);
  },
};
