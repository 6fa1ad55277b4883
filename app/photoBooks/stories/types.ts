import type { TemplateElement } from '../layouts/types';
import type { ImagePosition, PhotoBookStamp } from '../photoBooks/types';

/** What fills a place of a story's page or cover. One that was copied whole has the fields of its place, too. */
export interface StoryElement extends Partial<Omit<TemplateElement, 'id' | 'type' | 'content'>> {
  /** That of the place: "image-01". */
  id: string;
  type: string;
  /** The text, or the photo's path in the storage of the service. */
  content?: string | null;
  pos?: ImagePosition;
  /** The photo on this device; the service never gets it. */
  uri?: string | null;
}

/** Changes of the element that it names. */
export type ElementChanges = Partial<StoryElement> & Pick<StoryElement, 'id'>;

export interface StoryPage {
  id?: string;
  /** Of its layout. */
  tId?: string;
  e: StoryElement[];
  created?: PhotoBookStamp;
  updated?: PhotoBookStamp;
}

export type StoryCover = Pick<StoryPage, 'tId' | 'e' | 'updated'>;

/** A book of the older engine. It may be held with nothing but what was changed. */
export interface Story {
  id?: string;
  userId?: string;
  title?: string;
  /** The ids of its pages. */
  order?: string[];
  created?: PhotoBookStamp;
  updated?: PhotoBookStamp;
  metadata?: Record<string, unknown>;
  pdfCover?: StoryCover;
  /** A photo of the first page: its path in the storage of the service, or on this device while it goes up. */
  image?: string;
  /** By id. The service keeps them apart. */
  pages?: Record<string, StoryPage>;
}

export interface TemplateCategory {
  id: string;
  active?: boolean;
  [field: string]: unknown;
}
