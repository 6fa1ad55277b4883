export interface QuickAction {
  type: string;
  title: string;
  subtitle?: string;
  icon?: string;
}

/** What opens the app from outside: its own scheme, web links, dynamic links, home-screen quick actions. */
export interface AppLinks {
  /**
   * The address that started the app, or a later one that came before anybody listened; null when it was started
   * by its icon.
   */
  initialLink(): Promise<string | null>;
  onLink(listener: (url: string) => void): () => void;
  /** A dynamic link, already resolved to the address that it stands for. */
  initialDynamicLink(): Promise<string | null>;
  onDynamicLink(listener: (url: string) => void): () => void;
  setQuickActions(actions: QuickAction[]): void;
  initialQuickAction(): Promise<QuickAction | null>;
  onQuickAction(listener: (action: QuickAction) => void): () => void;
}
