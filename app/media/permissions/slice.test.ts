/*
 * Sends one status through the app's own store and reads it back from the state.
 */
import { store } from '@/core/store';
import { permissionsStatusChanged } from './slice';

test('the store follows what is told of a permission', () => {
  store.dispatch(permissionsStatusChanged({ photo: 'granted' }));
  expect(store.getState().permissions).toEqual({ photo: 'granted' });
});
