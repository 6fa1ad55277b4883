/** The part of the Lottie JSON format that the app's animations use. Lines have round caps and joins. */
export interface AnimationData {
  /** Frames a second, first frame, end. */
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  /** The first lies on top, as in a group. */
  layers: Layer[];
}

export interface Layer {
  ty: 4;
  ks: Transform;
  shapes: Group[];
}

export interface Group {
  ty: 'gr';
  it: (Group | Outline | Paint | ({ ty: 'tr' } & Transform))[];
}

export type Outline =
  | { ty: 'el'; p: Property; s: Property }
  | { ty: 'rc'; p: Property; s: Property; r: Property }
  | { ty: 'sh'; ks: { k: Bezier } };

/** A group has one fill and one stroke at most; the stroke lies above. */
export type Paint = { ty: 'fl'; c: Property } | { ty: 'st'; c: Property; w: Property };

/** Anchor, position, scale and opacity in percent, rotation in degrees. */
export interface Transform {
  a?: Property;
  p?: Property;
  s?: Property;
  r?: Property;
  o?: Property;
}

export type Property = { a?: 0; k: number | number[] } | { a: 1; k: Keyframe[] };

export interface Keyframe {
  t: number;
  s: number[];
  /** Easing from this frame to the next: how it leaves, and how it arrives. */
  o?: Handle;
  i?: Handle;
}

export interface Handle {
  x: number;
  y: number;
}

export type Point = [x: number, y: number];

/** Corners, each with the handle before and after it, relative to the corner. */
export interface Bezier {
  v: Point[];
  i: Point[];
  o: Point[];
  c: boolean;
}
