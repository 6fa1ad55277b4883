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

if (typeof document !== 'undefined') {
  document.addEventListener('click', holdBackStray, { capture: true });
  document.addEventListener('keydown', pressBySpace);
}
