import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** How the data folders of tests begin: what lies there is gone with the test. */
export const testFolders = join(tmpdir(), 'fotella-test-');
