import { join } from 'node:path';
import { Accounts } from './accounts';
import type { Variant } from './buildConfig';
import { Data, makeFolder, type Table } from './data';
import { Documents } from './documents';
import { Files } from './files';
import { LaterWork } from './laterWork';
import { newMemberRecord } from './members';
import { openSecrets, type Secrets } from './secrets';
import { createSigning } from './signing';
import { Tree } from './tree';

/** Times in milliseconds that a test can change while the backend runs. */
export interface Waits {
  /** How long an ID token is good. */
  idToken: number;
  /** How long planned work waits. */
  laterWork: number;
  /** How far the backend's clock is ahead. What falls due by a change is done before it is answered. */
  clockAhead: number;
}

/** What every service works with. */
export interface Context {
  /** The address of this run; '' until it listens. */
  url: string;
  variant: Variant;
  test: boolean;
  secrets: Secrets;
  signing: ReturnType<typeof createSigning>;
  waits: Waits;
  now(): number;
  data: Data;
  /** The records of a REST service, by id. */
  table<T>(name: string): Table<T>;
  accounts: Accounts;
  tree: Tree;
  documents: Documents;
  files: Files;
  later: LaterWork;
}

export function openContext({
  folder,
  variant,
  test,
}: {
  folder: string;
  variant: Variant;
  test: boolean;
}): Context {
  makeFolder(folder);
  const waits: Waits = { idToken: 3_600_000, laterWork: test ? 20 : 3000, clockAhead: 0 };
  const now = () => Date.now() + waits.clockAhead;
  const secrets = openSecrets(folder);
  const data = new Data(folder);
  const tree = new Tree(data.table('tree'));
  return {
    url: '',
    variant,
    test,
    secrets,
    signing: createSigning(secrets.signing, now),
    waits,
    now,
    data,
    table: (name) => data.table(name),
    accounts: new Accounts(data.table('accounts'), now, ({ uid }) =>
      tree.set(`user/${uid}`, newMemberRecord),
    ),
    tree,
    documents: new Documents(data),
    files: new Files(join(folder, 'files'), data.table('files'), now, (work) => data.afterSave(work)),
    later: new LaterWork(data.table('planned'), now, () => waits.laterWork),
  };
}
