/** The whole number that a text begins with. Without one there is nothing to store: NaN would come back as null. */
export function leadingNumber(text: string): number | undefined {
  const number = Number.parseInt(text, 10);
  return Number.isNaN(number) ? undefined : number;
}
