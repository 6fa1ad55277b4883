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
}
