/** A link can bring any address, a script among them. */
export const isWebAddress = (url: string) => /^https?:\/\//i.test(url);
