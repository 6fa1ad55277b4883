import { View } from 'react-native';
import type { GestureRoot as Root } from './types';

/** A browser needs none, so the gestures load with the first view that follows one. */
export const GestureRoot: Root = View;

// A phone takes no touch while one screen gives way to another. Here that happens at once: the second press of a
// double click would land on what has come into view.
let pressed: Element | undefined;

function holdBackStray(click: MouseEvent): void {
  if (click.detail > 1 && pressed?.checkVisibility({ visibilityProperty: true }) === false) {
    click.stopPropagation();
    return;
  }
  const target = click.target as Element;
  // What a button shows may change with each press.
  pressed = target.closest('[tabindex]') ?? target;
}

const pressedBySpace = '[role="radio"], [role="checkbox"], [role="tab"]';

/** react-native-web lets the space bar press only what has the role of a button. */
function pressBySpace(event: KeyboardEvent): void {
  const target = event.target as HTMLElement;
  if (event.key !== ' ' || !target.matches(pressedBySpace)) return;
  // The page would scroll.
  event.preventDefault();
  if (!event.repeat) target.click();
}

// A list hears where it stands once more when it has come to rest. One that is hidden by then takes its place for 0,
// and would draw nothing when it is shown again: it hears it anew.
const scrolled = new WeakSet<Element>();
const hidden = new WeakSet<Element>();

function followHeights(entries: ResizeObserverEntry[]): void {
  for (const { target, contentRect } of entries) {
    if (contentRect.height === 0) hidden.add(target);
    else if (hidden.delete(target)) target.dispatchEvent(new Event('scroll'));
  }
}

if (typeof document !== 'undefined') {
  const heights = new ResizeObserver(followHeights);
  const follow = ({ target }: Event) => {
    if (!(target instanceof Element) || scrolled.has(target)) return;
    scrolled.add(target);
    heights.observe(target);
  };
  document.addEventListener('scroll', follow, { capture: true, passive: true });
  document.addEventListener('click', holdBackStray, { capture: true });
  document.addEventListener('keydown', pressBySpace);
}
