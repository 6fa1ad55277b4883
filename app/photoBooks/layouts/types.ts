interface Place {
  top: number;
  left: number;
  width: number;
  height: number;
}

interface ElementBase {
  /** Kind, hyphen and number: "image-01". The number is the place's own within its layout. */
  id: string;
  /** A fixed one belongs to the layout. */
  editable?: boolean;
  /** 1 for the left page or the front cover, 2 for the right page or the back cover. */
  page?: 1 | 2;
  /** In the layout's own units, from the corner of its page. */
  position: Place;
}

export interface ImageElement extends ElementBase {
  type: 'image';
  /** The layout's own picture, in the storage of the service. */
  content?: string;
}

export interface TextElement extends ElementBase {
  type: 'text';
  /** The sample text. */
  content?: string;
  placeholder?: Partial<Record<string, string>>;
  color?: string;
  fontFamily?: string;
  fontSize?: number;
  /** "date" for a place that shows a day. */
  format?: 'text' | 'date';
  letterSpacing?: number;
  lineHeight?: number;
  maxLength?: number;
  textAlign?: 'left' | 'center' | 'right';
  textAlignVertical?: 'top' | 'center' | 'bottom';
  /** "none" makes a description of several lines, anything else a title. */
  textTransform?: 'none' | 'uppercase' | 'lowercase' | 'capitalize';
}

/** A place for a photo or a text. */
export type TemplateElement = ImageElement | TextElement;

export interface TemplateLayout {
  id: string;
  /** Of one printed page. */
  width: number;
  height: number;
  elements: TemplateElement[];
}

/** How the pages and covers of photo books are laid out, and the prints of photo sets ("photo"). */
export interface LayoutTemplate {
  /** The id of its document; of a layout for books also that of "pdf-square". */
  id: string;
  type: 'page' | 'cover' | 'photo';
  /** A layout that says nothing of it is active. */
  active?: boolean;
  category: string;
  'pdf-square': TemplateLayout;
  /** Books of the older engine keep the places of their photos in its units. */
  'mobile-portrait'?: TemplateLayout;
}
