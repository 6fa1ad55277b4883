/**
 * The store, for helpers that the slices use themselves: imported at the top, it would set up the slices before
 * they are complete. Everything else imports `@/core/store`.
 */
export const currentStore = () => (require('./index') as typeof import('./index')).store;
