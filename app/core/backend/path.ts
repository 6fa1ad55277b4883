/** "." and ".." move within an address even when escaped once. */
const escapeDots = (value: string) => (/^\.{1,2}$/.test(value) ? value.replaceAll('.', '%2E') : value);

/** An address whose values are percent-encoded, so that a typed text never reaches another route. */
export const path = (texts: TemplateStringsArray, ...values: (string | number)[]): string =>
  String.raw({ raw: texts }, ...values.map((value) => encodeURIComponent(escapeDots(String(value)))));
