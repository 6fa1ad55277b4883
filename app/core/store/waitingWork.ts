import { merge } from './runs';
import { type SliceName, sliceNames, slices, type UnsentWork } from './slices';
import type { RootState } from './types';

interface Options {
  folder?: string;
  manyItems?: true;
  unsent?: UnsentWork<unknown>;
}

const optionsOf = (name: SliceName) => slices[name] as Options;

/** The same state, in which the member's unsent work also waits under their uid. */
export function putWorkAside(state: RootState, uid: string): RootState {
  const work = Object.fromEntries(
    sliceNames.flatMap((name) => {
      const { unsent } = optionsOf(name);
      const picked = unsent?.pick(state[name]);
      return unsent?.idsIn(picked).length ? [[name, picked]] : [];
    }),
  );
  if (Object.keys(work).length === 0) return state;
  return { ...state, waitingWork: { ...state.waitingWork, [uid]: work } };
}

/** Puts back what has waited for a member. */
export function takeWorkUp(state: RootState, uid: string): RootState {
  const { [uid]: work, ...waitingWork } = state.waitingWork;
  if (!work) return state;
  const slicesWithWork = (Object.entries(work) as [SliceName, unknown][]).map(([name, waiting]) => [
    name,
    merge(waiting, state[name], optionsOf(name).manyItems ? 2 : 1),
  ]);
  return { ...state, ...Object.fromEntries(slicesWithWork), waitingWork };
}

/** The folders of members' orders and books, each with the ids of those for which somebody still waits. */
export const foldersOfWork = ({ waitingWork }: RootState): [folder: string, ids: string[]][] =>
  sliceNames.flatMap((name) => {
    const { folder, unsent } = optionsOf(name);
    if (!folder) return [];
    const waiting = Object.values(waitingWork).flatMap((work) => work[name] ?? []);
    return [[folder, waiting.flatMap((work) => unsent?.idsIn(work) ?? [])]];
  });
