export interface ImageAddresses {
  /**
   * The address by which this platform's image views draw a picture of the web, a file or a photo of the
   * library. Undefined while the picture is being fetched. One that is gone keeps its address, so that the view
   * reports it as it does any other.
   */
  useDrawableAddress(address: string): string | undefined;
}
