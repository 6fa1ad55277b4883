import { type ReactNode, useEffect, useState } from 'react';

const QUICK = 300;

/** For spinners: most of what is waited for is there before one would be more than a flicker. */
export function Late({ children }: { children: ReactNode }) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), QUICK);
    return () => clearTimeout(timer);
  }, []);
  return isLate && children;
}
