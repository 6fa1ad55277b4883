export interface BackKey {
  /** Handlers are asked last registered first; the one that answers true has used the press up. */
  onBack(handler: () => boolean): () => void;
}
