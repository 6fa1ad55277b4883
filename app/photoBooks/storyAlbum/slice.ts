import { createAction, createReducer } from '@reduxjs/toolkit';

export interface StoryAlbumSlice {
  pagesCreated: number;
}

export const storyAlbumInitialState: StoryAlbumSlice = {
  pagesCreated: 0,
};

const pagesCreated = createAction<number>('@f-app/storyAlbums/CREATE_ALBUM_UPDATE');

export const storyAlbumReducer = createReducer(storyAlbumInitialState, (builder) =>
  builder.addCase(pagesCreated, (album, { payload }) => {
    album.pagesCreated = payload;
  }),
);
