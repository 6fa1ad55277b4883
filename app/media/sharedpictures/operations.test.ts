/*
 * Runs `addMoment` against the app's store and checks both guards against duplicates: the thunk's
 * by `originalUri`, the reducer's by `uri`.
 */
import { store } from '@/core/store';
import { addMoment } from './operations';
import { momentRemoved } from './slice';

test('a shared image is kept once, by its file and by its copy', () => {
  const { dispatch, getState } = store;
  const uris = () => getState().sharedpictures.moments.map(({ uri }) => uri);
  dispatch(addMoment({ uri: 'file:///one.jpg', originalUri: 'file:///sent.jpg' }));
  dispatch(addMoment({ uri: 'file:///one.jpg' }));
  dispatch(addMoment({ uri: 'file:///two.jpg' }));
  // The second `one.jpg` came without an `originalUri`, so it passed the thunk and the reducer
  // dropped it silently.
  expect(getState().sharedpictures).not.toHaveProperty('addError');
  dispatch(addMoment({ uri: 'file:///three.jpg', originalUri: 'file:///sent.jpg' }));
  expect(getState().sharedpictures.addError).toBe('Image already exist!');
  expect(uris()).toEqual(['file:///one.jpg', 'file:///two.jpg']);
  dispatch(momentRemoved('file:///one.jpg'));
  expect(uris()).toEqual(['file:///two.jpg']);
});
