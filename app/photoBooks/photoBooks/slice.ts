import { createAction, createReducer, isAnyOf } from '@reduxjs/toolkit';
import { keyOf } from '../sync/records';
import type {
  ElementPlace,
  PhotoBook,
  PhotoBookElement,
  PhotoBookImageSettings,
  PhotoBookPage,
  PhotoBookPhoto,
  RemotePage,
  RemotePhotoBook,
  SyncFailure,
  VerificationStatus,
} from './types';

export interface PhotoBooksSlice {
  /** As the member sees them, whatever the service knows by now. */
  photoBooks: Record<string, PhotoBook>;
  /** The spreads of all books. */
  photoBookPages: Record<string, PhotoBookPage>;
  photos: Record<string, PhotoBookPhoto>;
  /** What the service has. What differs from it is sent. */
  remotePhotoBooks: Record<string, RemotePhotoBook>;
  remotePhotoBookPages: Record<string, RemotePage>;
  /** Books and spreads that the member has deleted and the service has not, with the id of their book. */
  deletions: Record<string, string>;
  /** What could not be sent, by the keys of `sync/differences`. */
  failures: Record<string, SyncFailure>;
  verification?: VerificationStatus;
  /** The layouts that the choosers show first. */
  templateOrdering: string[];
  /** Where the member was in the photo selector. */
  lastAlbumSelected: string;
  lastMonthSelected?: string;
  lastSelectedPhotoAssetID?: string;
  photoBookSettings?: PhotoBookImageSettings;
  pocketBookSettings?: PhotoBookImageSettings;
}

const type = (name: string) => `@f-app/photoBooks/${name}`;

// What the member does. The store has it at once; the service follows.

/** A new book, or changed fields of one. */
export const photoBookChanged = createAction<Partial<PhotoBook> & Pick<PhotoBook, 'id'>>(
  type('BOOK_CHANGED'),
);
export const photoBookDeleted = createAction<{ photoBookId: string }>(type('BOOK_DELETED'));
/** Spreads at the end of the book, with their photos: a whole fill is one change. */
export const photoBookPagesAdded = createAction<{
  photoBookId: string;
  pages: PhotoBookPage[];
  photos?: PhotoBookPhoto[];
}>(type('PAGES_ADDED'));
/** A spread or the cover on another layout. */
export const photoBookPageReplaced = createAction<{ photoBookId: string; page: PhotoBookPage }>(
  type('PAGE_REPLACED'),
);
export const photoBookPageDeleted = createAction<{ photoBookId: string; pageId: string }>(
  type('PAGE_DELETED'),
);
/** Something else in a place, with the photo that is new in it, if any. */
export const photoBookElementChanged = createAction<
  ElementPlace & { changes: Partial<PhotoBookElement>; photo?: PhotoBookPhoto }
>(type('ELEMENT_CHANGED'));
/** Several places of a page at once, by their ids. */
export const photoBookElementsChanged = createAction<
  Omit<ElementPlace, 'elementId'> & {
    changes: Record<string, Partial<PhotoBookElement>>;
    photos?: PhotoBookPhoto[];
  }
>(type('ELEMENTS_CHANGED'));
export const photoBookPhotoChanged = createAction<
  Partial<PhotoBookPhoto> & Pick<PhotoBookPhoto, 'identifier'>
>(type('PHOTO_CHANGED'));

// What the road to the service learns.

type Records = Pick<
  PhotoBooksSlice,
  | 'photoBooks'
  | 'photoBookPages'
  | 'photos'
  | 'remotePhotoBooks'
  | 'remotePhotoBookPages'
  | 'deletions'
  | 'failures'
>;
/** Records by id; undefined for those that go. */
export type RecordChanges = { [Field in keyof Records]?: Record<string, Records[Field][string] | undefined> };

export const photoBookRecordsChanged = createAction<RecordChanges>(type('RECORDS_CHANGED'));
export const updateVerificationStatus = createAction<VerificationStatus>(type('VERIFICATION_CHANGED'));

export const updateLastAlbumSelection = createAction<
  Pick<PhotoBooksSlice, 'lastMonthSelected' | 'lastSelectedPhotoAssetID'> & { album: string }
>('updateLastAlbumSelection');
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
  photoBooks: {},
  photoBookPages: {},
  photos: {},
  remotePhotoBooks: {},
  remotePhotoBookPages: {},
  deletions: {},
  failures: {},
  templateOrdering: [],
  lastAlbumSelected: '',
  photoBookSettings: {
    width: 1500,
    height: 1500,
    useOptimizedThumbnails: true,
    useOptimizedUploading: true,
    useThumbnails: true,
    debugThumbnails: false,
  },
};

/** Whatever could not be sent is tried again, and no check before an order goes on. */
export const photoBooksAtRest = (state: PhotoBooksSlice): PhotoBooksSlice => ({
  ...state,
  failures: {},
  verification: undefined,
});

const keep = (photos: PhotoBooksSlice['photos'], added: PhotoBookPhoto[]) => {
  for (const photo of added) photos[photo.identifier] = photo;
};

const pageIn = (state: PhotoBooksSlice, { photoBookId, pageId }: Omit<ElementPlace, 'elementId'>) =>
  pageId ? state.photoBookPages[pageId] : state.photoBooks[photoBookId]?.pdfCover;

export const photoBooksReducer = createReducer(photoBooksInitialState, (builder) =>
  builder
    .addCase(photoBookChanged, ({ photoBooks }, { payload }) => {
      photoBooks[payload.id] = { ...(photoBooks[payload.id] as PhotoBook), ...payload };
    })
    .addCase(photoBookDeleted, (state, { payload: { photoBookId } }) => {
      for (const id of state.photoBooks[photoBookId]?.order ?? []) delete state.photoBookPages[id];
      delete state.photoBooks[photoBookId];
      const covers = Object.values(state.photoBooks).flatMap(({ pdfCover }) => pdfCover ?? []);
      const pages = [...covers, ...Object.values(state.photoBookPages)];
      // Other books may show the same.
      const shown = new Set(pages.flatMap(({ e }) => e.map(({ content }) => content)));
      for (const photo of Object.values(state.photos)) {
        if (photo.photoBookId === photoBookId && !shown.has(photo.identifier)) {
          delete state.photos[photo.identifier];
        }
      }
      if (state.remotePhotoBooks[photoBookId]) state.deletions[photoBookId] = photoBookId;
    })
    .addCase(photoBookPagesAdded, (state, { payload: { photoBookId, pages, photos = [] } }) => {
      const book = state.photoBooks[photoBookId];
      if (!book) return;
      for (const page of pages) state.photoBookPages[page.id] = page;
      book.order.push(...pages.map(({ id }) => id));
      keep(state.photos, photos);
    })
    .addCase(photoBookPageReplaced, (state, { payload: { photoBookId, page } }) => {
      const book = state.photoBooks[photoBookId];
      if (page.id && state.photoBookPages[page.id]) state.photoBookPages[page.id] = page;
      else if (!page.id && book) book.pdfCover = page;
    })
    .addCase(photoBookPageDeleted, (state, { payload: { photoBookId, pageId } }) => {
      const book = state.photoBooks[photoBookId];
      if (book) book.order = book.order.filter((id) => id !== pageId);
      delete state.photoBookPages[pageId];
      if (state.remotePhotoBookPages[pageId]) state.deletions[pageId] = photoBookId;
    })
    .addCase(photoBookElementChanged, (state, { payload }) => {
      const { elementId, changes, photo } = payload;
      const element = pageIn(state, payload)?.e.find(({ id }) => id === elementId);
      if (!element) return;
      if (photo) keep(state.photos, [photo]);
      Object.assign(element, changes);
    })
    .addCase(photoBookElementsChanged, (state, { payload }) => {
      const elements = pageIn(state, payload)?.e ?? [];
      for (const element of elements) Object.assign(element, payload.changes[element.id]);
      if (elements.length) keep(state.photos, payload.photos ?? []);
    })
    .addCase(photoBookPhotoChanged, ({ photos }, { payload }) => {
      const photo = photos[payload.identifier];
      if (photo) Object.assign(photo, payload);
    })
    .addCase(photoBookRecordsChanged, (state, { payload }) => {
      for (const [field, changes] of Object.entries(payload)) {
        const records = state[field as keyof RecordChanges] as Record<string, unknown>;
        for (const [id, record] of Object.entries(changes)) {
          if (record === undefined) delete records[id];
          else records[id] = record;
        }
      }
    })
    .addCase(updateVerificationStatus, (state, { payload }) => {
      state.verification = payload;
    })
    .addCase(updateLastAlbumSelection, (state, { payload }) => {
      state.lastAlbumSelected = payload.album;
      state.lastMonthSelected = payload.lastMonthSelected;
      state.lastSelectedPhotoAssetID = payload.lastSelectedPhotoAssetID;
    })
    .addCase(updatePhotoBookSettings, (state, { payload }) => {
      state.photoBookSettings = payload.settings;
    })
    .addCase(updatePocketBookSettings, (state, { payload }) => {
      state.pocketBookSettings = payload.settings;
    })
    .addCase(updatePhotoBookTemplateOrdering, (state, { payload }) => {
      state.templateOrdering = payload.templateIds;
    })
    // What was refused may be fine now.
    .addMatcher(
      isAnyOf(photoBookChanged, photoBookPagesAdded, photoBookPageDeleted),
      ({ failures }, { payload }) => {
        const [photoBookId, fields] =
          'id' in payload ? [payload.id, Object.keys(payload)] : [payload.photoBookId, ['order']];
        for (const field of fields) delete failures[keyOf(photoBookId, field)];
      },
    )
    .addMatcher(
      isAnyOf(photoBookElementChanged, photoBookElementsChanged, photoBookPageReplaced),
      ({ failures }, { payload }) => {
        const page = keyOf(payload.photoBookId, 'page' in payload ? payload.page.id : payload.pageId);
        for (const key of Object.keys(failures)) if (key.startsWith(page)) delete failures[key];
      },
    ),
);
