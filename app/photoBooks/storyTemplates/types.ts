/** A place for a photo or a text; lengths are in the layout's own units. */
export interface TemplateElement {
  /** "image-01" */
  id: string;
  type: 'image' | 'text';
  position: { top: number; left: number; width: number; height: number };
}

export interface TemplateLayout {
  id: string;
  width: number;
  height: number;
  elements: TemplateElement[];
}

/** How the pages and covers of photo books are laid out, and the prints of photo sets ("photo"). */
export interface LayoutTemplate {
  type: 'page' | 'cover' | 'photo';
  active: boolean;
  category: string;
  'pdf-square': TemplateLayout;
}
