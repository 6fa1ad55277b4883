import { rmSync } from 'node:fs';
import { openContext } from './context';
import { makeFolder } from './data';
import { lockFolder } from './lock';
import { readOptions } from './options';
import { publish } from './published';
import { schedule } from './schedule';
import { seedDemoMember } from './seed';
import { listen } from './server';
import { StartError } from './startError';
import { testFolders } from './testFolders';

async function start(): Promise<void> {
  const { port, data, test, demo, variant } = readOptions(process.argv.slice(2), process.env);
  makeFolder(data);
  const lock = await lockFolder(data);
  const context = openContext({ folder: data, variant, test });
  schedule(context);
  if (demo && context.data.isNew) await seedDemoMember(context);
  await listen(context, port);
  lock.url = context.url;
  publish(context);
  await context.later.catchUp();
  console.log(`fotella is ready at ${context.url}`);

  const stop = () => {
    context.data.save();
    process.exit();
  };
  process.on('SIGINT', stop);
  process.on('SIGTERM', stop);
  // The test that started this process has died, and nobody else needs it or its data.
  process.on('disconnect', () => {
    if (data.startsWith(testFolders)) rmSync(data, { recursive: true, force: true });
    process.exit();
  });
}

start().catch((error: Error) => {
  console.error(error instanceof StartError ? error.message : `fotella cannot start: ${error.message}`);
  process.exit(1);
});
