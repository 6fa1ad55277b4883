import { View } from 'react-native';
import type { GestureRoot as Root } from './types';
import './hiddenLists';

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

/** In points: a press may slip so far before a gesture takes it over. */
const SLIP = 10;

let begun: PointerEvent | undefined;
let isFollowed = false;

/** Phones take a press back when a gesture begins. A mouse clicks all the same on what it was pressed on. */
function holdBackDragged(click: MouseEvent): void {
  if (!begun || !isFollowed || click.detail === 0) return;
  const way = Math.hypot(click.clientX - begun.clientX, click.clientY - begun.clientY);
  if (way > SLIP) click.stopImmediatePropagation();
}

/** A mouse would drag the picture out of the page, and the gesture would end. */
function keepPicture(event: DragEvent): void {
  if (event.target instanceof HTMLImageElement) event.preventDefault();
}

if (typeof document !== 'undefined') {
  const begin = (event: PointerEvent) => {
    begun = event;
    isFollowed = false;
  };
  document.addEventListener('pointerdown', begin, { capture: true });
  // By the view that follows it.
  document.addEventListener('gotpointercapture', ({ pointerType }) => {
    isFollowed = pointerType === 'mouse';
  });
  document.addEventListener('click', holdBackDragged, { capture: true });
  document.addEventListener('dragstart', keepPicture);
  document.addEventListener('click', holdBackStray, { capture: true });
  document.addEventListener('keydown', pressBySpace);
}
