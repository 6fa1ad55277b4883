import { addToTestDevice } from '../testDevice';
import type { AppLinks, QuickAction } from './types';

/** How the app was started. The page's own address says nothing about it. */
interface Launch {
  link?: string;
  dynamicLink?: string;
  quickAction?: QuickAction;
}

const KEY = 'fotella.launch';

function readLaunch(): Launch {
  try {
    const text = sessionStorage.getItem(KEY);
    sessionStorage.removeItem(KEY);
    return JSON.parse(text ?? '{}');
  } catch {
    // Where site data is blocked, already its name throws.
    return {};
  }
}

const launch = readLaunch();
const linkListeners = new Set<(url: string) => void>();
const dynamicLinkListeners = new Set<(url: string) => void>();
const actionListeners = new Set<(action: QuickAction) => void>();
let quickActions: QuickAction[] = [];

function tell<T>(listeners: Set<(value: T) => void>, value: T): void {
  for (const listener of [...listeners]) listener(value);
}

function add<T>(listeners: Set<T>, listener: T): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

addToTestDevice({
  openLink: (url: string) => {
    launch.link = url;
    tell(linkListeners, url);
  },
  openDynamicLink: (url: string) => tell(dynamicLinkListeners, url),
  quickActions: () => quickActions,
  pressQuickAction: (type: string) => {
    const action = quickActions.find((known) => known.type === type);
    if (action) tell(actionListeners, action);
  },
  /** Ends the app and starts it again through a link or a quick action. */
  startThrough: (next: Launch) => {
    sessionStorage.setItem(KEY, JSON.stringify(next));
    location.reload();
  },
});

export const appLinks: AppLinks = {
  initialLink: async () => launch.link ?? null,
  onLink: (listener) => add(linkListeners, listener),
  initialDynamicLink: async () => launch.dynamicLink ?? null,
  onDynamicLink: (listener) => add(dynamicLinkListeners, listener),
  setQuickActions: (actions) => {
    quickActions = actions;
  },
  initialQuickAction: async () => launch.quickAction ?? null,
  onQuickAction: (listener) => add(actionListeners, listener),
};
