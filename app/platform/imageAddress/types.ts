export interface ImageAddresses {
  /**
   * The address by which this platform's image views draw a picture of the web, a file or a photo of the
   * library. Undefined while the picture is being fetched. One that is gone keeps its address, so that the view
   * reports it as it does any other.
   *
   * `isSmall` is for pictures that take a part of the screen: a list of whole photos would not scroll smoothly.
   */
  useDrawableAddress(address: string, isSmall?: boolean): string | undefined;
}
