import { startBackend } from '../../backend/testing';

/** A backend that serves the kit's page in place of the app. */
export async function startKitBackend() {
  process.env.FOTELLA_PAGE = 'dist/kit';
  const backend = await startBackend();
  delete process.env.FOTELLA_PAGE;
  return backend;
}
