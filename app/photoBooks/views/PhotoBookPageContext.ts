import { createContext, useContext } from 'react';
import type { LayoutTemplate, TemplateElement } from '../layouts/types';
import type { PhotoBook, PhotoBookPage } from '../photoBooks/types';

/** Where a page is shown. */
export const PhotoBookPageViewType = { Cover: 'COVER', PageList: 'PAGE-LIST', Edit: 'EDIT' } as const;
export type PhotoBookPageViewType = (typeof PhotoBookPageViewType)[keyof typeof PhotoBookPageViewType];

/** What the places of a page know of it. */
export interface DrawnPage {
  template: LayoutTemplate;
  photoBook?: PhotoBook;
  /** Without one, the places show the samples of their layout. */
  page?: PhotoBookPage;
  cover: boolean;
  editing: boolean;
  viewType: PhotoBookPageViewType;
  hideImagePlaceholderElements: boolean;
  /** The page of a spread that is in the middle, when the other one may lie beside the screen. */
  sideInSight?: 1 | 2;
  imagePressCallback?: (elementId: string) => void;
  textPressCallback?: (elementId: string) => void;
}

export const PhotoBookPageContext = createContext<DrawnPage | undefined>(undefined);

export function useDrawnPage(): DrawnPage {
  const page = useContext(PhotoBookPageContext);
  if (!page) throw new Error('A place is drawn on a page');
  return page;
}

/** The focus passes over what it would have to bring into sight: browsers leave the page askew. */
export function useTabIndex({ page = 1 }: TemplateElement): 0 | -1 {
  const { sideInSight = page } = useDrawnPage();
  return sideInSight === page ? 0 : -1;
}
