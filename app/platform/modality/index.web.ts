import type { Modality } from './types';

interface Held {
  view: HTMLElement;
  onEscape: () => void;
}

/** The last one is in front. */
const held: Held[] = [];
let outOfReach: HTMLElement[] = [];

/** Everything but the way down to the view in front; messages are read out all the same. */
function isolate(): void {
  for (const element of outOfReach) element.inert = false;
  outOfReach = [];
  let node = held.at(-1)?.view;
  while (node?.parentElement && node !== document.body) {
    for (const beside of node.parentElement.children) {
      if (beside === node || !(beside instanceof HTMLElement) || beside.inert) continue;
      if (!beside.matches('dialog, [aria-live]')) outOfReach.push(beside);
    }
    node = node.parentElement;
  }
  for (const element of outOfReach) element.inert = true;
}

if (typeof document !== 'undefined') {
  const onKey = ({ key, target }: KeyboardEvent) => {
    const front = held.at(-1);
    // What lies above it, as a system dialog, closes by itself.
    const isAbove = target !== document.body && !front?.view.contains(target as Node);
    if (key === 'Escape' && !isAbove) front?.onEscape();
  };
  // On its way down: text fields keep their keys to themselves.
  document.addEventListener('keydown', onKey, { capture: true });
}

export const modality: Modality = {
  hold: (view, onEscape) => {
    const focusedBefore = document.activeElement;
    const one = { view: view as unknown as HTMLElement, onEscape };
    held.push(one);
    isolate();
    if (!one.view.contains(focusedBefore)) {
      const dialog = one.view.querySelector<HTMLElement>('[role="dialog"]') ?? one.view;
      dialog.tabIndex = -1;
      dialog.style.outline = 'none';
      dialog.focus({ preventScroll: true });
    }
    return () => {
      held.splice(held.indexOf(one), 1);
      isolate();
      const { activeElement } = document;
      const isLeft = !activeElement || activeElement === document.body || one.view.contains(activeElement);
      if (isLeft && focusedBefore instanceof HTMLElement) focusedBefore.focus({ preventScroll: true });
    };
  },
  setReachable: (view, isReachable) => {
    if (view) (view as unknown as HTMLElement).inert = !isReachable;
  },
};
