/**
 * The failure of what nobody waits for any more: who asked has signed out, or has left the screen. Messages and crash
 * reports pass over it, and nothing is sent again for it.
 */
export class Abandoned extends Error {
  override name = 'Abandoned';
}
