// Each book has one road to the service, on which one request follows another. What travels is whatever the store holds
// when its turn comes: a screen only changes the store.

/** Takes over what other devices and the service have made of a book. Fails when it cannot be read. */
export async function refreshPhotoBook(_photoBookId: string): Promise<void> {}

/** Sends again what could not be sent. */
export function retryPhotoBook(_photoBookId: string): void {}

/** Resolves when the service has the book as it is here; fails when something cannot be sent. */
export async function photoBookIsSent(_photoBookId: string): Promise<void> {}
