import { buildKitPage, buildPage } from './prepare.mjs';

/** Before browser tests: they drive the pages as built, and would pass on yesterday's code. */
export default async function buildPages() {
  const failure = (await buildPage()) ?? (await buildKitPage());
  if (failure) throw new Error(failure);
}
