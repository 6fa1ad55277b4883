// Everything that a newcomer needs: packages, the page, the local backend, and the address to open.
import { buildPage, install, run } from './prepare.mjs';

await install();
console.log('Building the page (only after changes) ...');
const failure = await buildPage();
if (failure) {
  console.error(failure);
  console.error('The page could not be built; the reason stands above.');
  process.exit(1);
}
const { code } = await run('node', ['--import', 'tsx', 'backend/main.ts', ...process.argv.slice(2)], {
  show: true,
});
process.exit(code);
