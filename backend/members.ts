import type { User, UserProfileData } from '../app/account/user/types';
import { foldersOf } from './access';
import type { Account } from './accounts';
import type { Context } from './context';
import { hashPassword } from './passwords';
import { refuse } from './requests';

/** What the backend knows of a member. It is the member's node in the tree, so listeners follow every change. */
export type MemberRecord = Pick<User, 'address' | 'metadata' | 'optin' | 'order'> & {
  /** Absent until the app has written one. */
  profile?: UserProfileData;
};

export const newMemberRecord: MemberRecord = {
  address: {},
  metadata: { activeAddress: '', activeOrder: '' },
  optin: { optinMarketing: false, optinTerms: false },
  order: {},
};

const emptyProfile = {
  name: '',
  surname: '',
  phonenumber: '',
  countryCode: '',
  languageCode: '',
  birthdate: '',
};

export const readMember = ({ tree }: Context, uid: string) => tree.get(`user/${uid}`) as MemberRecord | null;

/** Lays the given fields over the stored profile. Uid and address are the account's and change elsewhere. */
export function writeProfile(
  context: Context,
  { uid, email }: Account,
  fields: Partial<UserProfileData>,
): UserProfileData {
  const stored = readMember(context, uid)?.profile;
  const profile = { ...emptyProfile, ...stored, ...fields, uid, email: email ?? '' };
  context.tree.set(`user/${uid}/profile`, profile);
  return profile;
}

export interface NewMember extends Partial<UserProfileData> {
  email: string;
  password: string;
}

/** The address, unless it is none or somebody else's. */
export function freeAddress({ accounts }: Context, email = '', uid?: string): string {
  if (!/^\S+@\S+\.\S+$/.test(email.trim())) refuse(400, 'This is not an e-mail address.');
  const owner = accounts.byEmail(email);
  return owner && owner.uid !== uid
    ? refuse(409, 'This e-mail address already has an account.')
    : email.trim();
}

/** An account with a password and a profile. */
export async function addMember(
  context: Context,
  { email, password, ...profile }: NewMember,
): Promise<Account> {
  // Hashing takes a while. What follows is written in one go, so that no stop leaves half a member.
  const hashed = await hashPassword(password);
  const account = context.accounts.create(freeAddress(context, email), hashed);
  writeProfile(context, account, profile);
  return account;
}

/** Removes the account and everything that is the member's own. */
export function removeMember({ data, tree, documents, files }: Context, uid: string): void {
  const isOwn = (id: string, record: unknown) =>
    id === uid || (record as { userId?: string } | null)?.userId === uid;

  for (const branch of Object.keys(tree.get('/') ?? {})) tree.set(`${branch}/${uid}`, null);
  for (const path of foldersOf(uid).flatMap((folder) => files.paths(folder))) files.delete(path);
  for (const collection of documents.collections()) {
    for (const { id, data: fields } of documents.find({ collection })) {
      if (isOwn(id, fields)) documents.delete(`${collection}/${id}`);
    }
  }
  for (const table of data.tableNames().map((name) => data.table(name))) {
    for (const [id, record] of table.entries()) if (isOwn(id, record)) table.delete(id);
  }
}
