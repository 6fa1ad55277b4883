import type { DraftItem } from '../app/navigation/drafts/types';
import type { Context } from './context';

export const draftsOf = ({ tree }: Context, uid: string) =>
  (tree.get(`Drafts/${uid}`) ?? {}) as Record<string, DraftItem>;

/** The draft that leads to a set or a book. */
export const draftFor = (context: Context, uid: string, editorId: string) =>
  Object.values(draftsOf(context, uid)).find((draft) => draft.editorId === editorId);

/**
 * Says in the member's drafts document which draft changed: the app loads that one. The number makes the same
 * draft news each time, since nobody is told of a value that stayed as it was.
 */
function announce({ documents }: Context, uid: string, draftId: string): void {
  const number = Number(documents.get(`drafts/${uid}`)?.number ?? 0) + 1;
  documents.set(`drafts/${uid}`, { draftId, number });
}

function saveDraft(context: Context, uid: string, draft: DraftItem): void {
  context.tree.set(`Drafts/${uid}/${draft.draftId}`, draft);
  announce(context, uid, draft.draftId);
}

/** Something new for the member to work on. */
export function openDraft(
  context: Context,
  uid: string,
  draft: Omit<DraftItem, 'state' | 'status' | 'createdAt' | 'updatedAt'>,
): void {
  const time = new Date(context.now()).toISOString();
  saveDraft(context, uid, { ...draft, state: 'editing', status: 'open', createdAt: time, updatedAt: time });
}

export function changeDraft(
  context: Context,
  uid: string,
  draftId: string,
  fields: Partial<DraftItem>,
): void {
  const draft = draftsOf(context, uid)[draftId];
  const updatedAt = new Date(context.now()).toISOString();
  if (draft) saveDraft(context, uid, { ...draft, ...fields, updatedAt });
}

/** The devices that still know it ask for it, and find that it has gone. */
export function deleteDraft(context: Context, uid: string, draftId: string): void {
  context.tree.set(`Drafts/${uid}/${draftId}`, null);
  announce(context, uid, draftId);
}
