/** Where the signed-in tree starts. It reads this when it is drawn first; a change after that moves nothing. */
export interface InitialNavigation {
  /** "Drafts", "Cart" or "Profile" start on that tab, anything else on the first one. */
  initialRoute: string;
  /** "subscription-package", "redeem-code", "sku:" and a SKU, "id:" and a photo-book id. */
  initialAction: string;
}

const atFirst: InitialNavigation = { initialRoute: 'Home', initialAction: '' };
let current = atFirst;

export const initialNavigation = () => current;

export function setInitialNavigation(initialRoute: string, initialAction = ''): void {
  current = { initialRoute, initialAction };
}

export function resetInitialNavigation(): void {
  current = atFirst;
}
