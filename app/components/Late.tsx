import { type ReactNode, useEffect, useState } from 'react';

const QUICK = 300;

interface LateProps {
  /** In milliseconds. */
  after?: number;
  children: ReactNode;
}

/** For spinners: most of what is waited for is there before one would be more than a flicker. */
export function Late({ after = QUICK, children }: LateProps) {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), after);
    return () => clearTimeout(timer);
  }, [after]);
  return isLate && children;
}
