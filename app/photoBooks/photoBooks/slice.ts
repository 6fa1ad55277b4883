import { createAction, createReducer } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store/types';

/** Each field may be missing, and the whole record too: developers reset them. */
export interface PhotoBookImageSettings {
  width?: number;
  height?: number;
  maxPhotosToSelect?: number;
  useOptimizedThumbnails?: boolean;
  useOptimizedUploading?: boolean;
  useThumbnails?: boolean;
  debugThumbnails?: boolean;
}

export interface PhotoBooksSlice {
  templateOrdering: string[];
  templateCategories: Record<string, unknown>;
  templateCategoriesLoaded: boolean;
  templates: Record<string, unknown>;
  templatesLoaded: boolean;
  photos: Record<string, unknown>;
  photoBooks: Record<string, unknown>;
  remotePhotoBooks: Record<string, unknown>;
  photoBookPages: Record<string, unknown>;
  remotePhotoBookPages: Record<string, unknown>;
  loaders: Record<string, boolean>;
  resourceStates: Record<string, unknown>;
  errors: unknown[];
  lastAlbumSelected: string;
  lastMonthSelected?: string;
  lastSelectedPhotoAssetID?: string;
  pocketBookSettings?: PhotoBookImageSettings;
  photoBookPageStates: Record<string, unknown>;
  photoBookSettings?: PhotoBookImageSettings;
}

export const updatePhotoBookSettings = createAction<{ settings?: PhotoBookImageSettings }>(
  'updatePhotoBookSettings',
);
export const updatePocketBookSettings = createAction<{ settings?: PhotoBookImageSettings }>(
  'updatePocketBookSettings',
);
export const updatePhotoBookTemplateOrdering = createAction<{ templateIds: string[] }>(
  'updatePhotoBookTemplateOrdering',
);

export const photoBooksInitialState: PhotoBooksSlice = {
  templateOrdering: [],
  templateCategories: {},
  templateCategoriesLoaded: false,
  templates: {},
  templatesLoaded: false,
  photos: {},
  photoBooks: {},
  remotePhotoBooks: {},
  photoBookPages: {},
  remotePhotoBookPages: {},
  loaders: {},
  resourceStates: {},
  errors: [],
  lastAlbumSelected: '',
  lastMonthSelected: undefined,
  lastSelectedPhotoAssetID: undefined,
  pocketBookSettings: undefined,
  photoBookPageStates: {},
  photoBookSettings: {
    width: 1500,
    height: 1500,
    useOptimizedThumbnails: true,
    useOptimizedUploading: true,
    useThumbnails: true,
    debugThumbnails: false,
  },
};

export const photoBooksReducer = createReducer(photoBooksInitialState, (builder) =>
  builder
    .addCase(updatePhotoBookSettings, (photoBooks, { payload }) => {
      photoBooks.photoBookSettings = payload.settings;
    })
    .addCase(updatePocketBookSettings, (photoBooks, { payload }) => {
      photoBooks.pocketBookSettings = payload.settings;
    })
    .addCase(updatePhotoBookTemplateOrdering, (photoBooks, { payload }) => {
      photoBooks.templateOrdering = payload.templateIds;
    }),
);

/** No request outlives the program. */
export const photoBooksAtRest = (photoBooks: PhotoBooksSlice): PhotoBooksSlice => ({
  ...photoBooks,
  loaders: {},
});

export const getPhotoBookSettings = (state: RootState) => state.photoBooks.photoBookSettings;
export const getPocketBookSettings = (state: RootState) => state.photoBooks.pocketBookSettings;
