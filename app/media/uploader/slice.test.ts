/*
 * Checks the uploader's reducer and selectors without a store: `after` folds actions over the
 * initial state, and selectors get the result wrapped as `state.uploader`. The cases cover what a
 * new start keeps, how a task ends, what survives a restart of the app, and the pages of a photo
 * book.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';
import * as uploader from './slice';

const item = { pictureOrderPictureId: 'photo' };

const after = (...actions: UnknownAction[]) =>
  actions.reduce(uploader.uploaderReducer, uploader.uploadInitialState);

test('a new start forgets everything but what the order has uploaded before', () => {
  const state = after(
    uploader.startUpload('1', [item, item], 'story'),
    uploader.updateUploadByOne('1'),
    uploader.updateCurrentItemUploadProgress('1', 40),
    uploader.uploadError('1', 'no luck', 'photo'),
    uploader.uploadOrderComplete('1'),
    uploader.startUpload('1', [item]),
  );
  // `toEqual` passes over undefined keys, so the `type` that the second start leaves out is not
  // listed. Progress and error are gone because a start writes a whole new task.
  expect(state['1']).toEqual({
    inProgress: true,
    totalItems: 1,
    uploadedItems: 0,
    totalOrderUploadedItems: 1,
    completed: false,
    orderBatchUploadCompleted: false,
    items: [item],
  });
});

test('a task ends well, or with an error that names its item until it is cleared', () => {
  const started = [uploader.startUpload('1', [item]), uploader.updateCurrentItemUploadProgress('1', 40)];
  // Each call folds from the initial state again, so the failed and the cleared task do not build
  // on one another.
  const state = (...actions: UnknownAction[]) => ({ uploader: after(...started, ...actions) }) as RootState;

  const running = state();
  expect(uploader.selectInProgress('1')(running)).toBe(true);
  expect(uploader.selectCurrentUploadItemProgress('1')(running)).toBe(40);

  const failed = state(uploader.uploadError('1', 'no luck', 'photo'));
  expect(uploader.selectInProgress('1')(failed)).toBe(0);
  expect(uploader.selectErrorMessage('1')(failed)).toBe('no luck');
  expect(uploader.selectUploaderTask('1')(failed)).toMatchObject({
    completed: true,
    error: { message: 'no luck', item: 'photo' },
  });

  const cleared = state(uploader.uploadError('1', 'no luck'), uploader.clearUploadErrors('1'));
  expect(uploader.selectErrorMessage('1')(cleared)).toBe('');
  expect(uploader.selectUploaderTask('1')(cleared)?.error).toBeUndefined();
});

test('what was on its way when the app ended is not on its way after the start', () => {
  const state = after(
    uploader.startUpload('sent', [item]),
    uploader.uploadComplete('sent'),
    uploader.startUpload('interrupted', [item]),
    uploader.updateCurrentItemUploadProgress('photo', 40),
    uploader.updateCurrentItemUploadProgressOfPhotoBookPageElement('photo', 'book', 'page', 40),
    uploader.updatePlaceholderItemUploadCount(3),
    uploader.incrementUploadSizeTotal(7),
  );
  // `interrupted` goes because it has not completed, `photo` and `book` because progress alone
  // writes no `completed`. The byte total stays, while the count of 3 returns to 0.
  expect(uploader.uploaderAtRest(state)).toEqual({
    ...uploader.uploadInitialState,
    totalUploadedBytes: 7,
    sent: state.sent,
  });
});

test('a page of a photo book shows its last photo only, and unknown tasks and books stay unknown', () => {
  const progress = (photo: string, page: string) =>
    uploader.updateCurrentItemUploadProgressOfPhotoBookPageElement(photo, 'book', page, 50);
  const state = after(progress('a', '1'), progress('b', '1'), progress('c', '2'));
  // `b` took the place of `a` on page 1; page 2 keeps its own entry.
  expect(state.book).toEqual({ 1: { b: 50 }, 2: { c: 50 } });

  const clear = (book: string, page: string) => uploader.clearPhotoBookPageUploaderItem('any', book, page);
  expect([clear('book', '1'), clear('book', '2')].reduce(uploader.uploaderReducer, state).book).toEqual({});
  for (const action of [clear('other', '1'), uploader.updateUploadByOne('other')]) {
    // `toBe` asks for the same object: Immer returns the old state when a case changes nothing.
    expect(uploader.uploaderReducer(state, action)).toBe(state);
  }
});
