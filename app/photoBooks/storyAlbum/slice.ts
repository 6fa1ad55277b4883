import { createReducer } from '@reduxjs/toolkit';

export interface StoryAlbumSlice {
  pagesCreated: number;
}

export const storyAlbumInitialState: StoryAlbumSlice = {
  pagesCreated: 0,
};

export const storyAlbumReducer = createReducer(storyAlbumInitialState, () => {});
