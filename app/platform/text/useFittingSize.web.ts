import { useEffect, useRef } from 'react';
import type { Text } from 'react-native';

/** Half the size is as small as a label can be read. */
const SMALLEST_SCALE = 0.5;

/** The height of a line is seldom a whole number. */
const ROUNDING = 2;

function fitIn(node: HTMLElement, size: number, smallest: number): void {
  let fitting = size;
  const draw = () => {
    node.style.fontSize = `${fitting}px`;
  };
  const isCut = () => node.scrollWidth > node.clientWidth || node.scrollHeight > node.clientHeight + ROUNDING;
  draw();
  while (isCut() && fitting > smallest) {
    fitting -= 0.5;
    draw();
  }
}

/** Keeps a text within its width and its lines, from `size` downwards. */
export function useFittingSize(size: number | undefined, smallestScale = SMALLEST_SCALE) {
  const text = useRef<Text>(null);
  // At every draw: an observer reports once when it begins, and again when the width or the font changes.
  useEffect(() => {
    if (size === undefined) return;
    const node = text.current as unknown as HTMLElement;
    const observer = new ResizeObserver(() =>
      requestAnimationFrame(() => fitIn(node, size, size * smallestScale)),
    );
    observer.observe(node);
    return () => observer.disconnect();
  });
  return text;
}
