import { useState } from 'react';

/** The steps of the member, shown at once. They are the cart's as soon as the last of them is written. */
export function useUnits(units: number, write: (units: number) => Promise<void>) {
  const [steps, setSteps] = useState({ units, running: 0 });
  const change = async (next: number) => {
    setSteps(({ running }) => ({ units: next, running: running + 1 }));
    await write(next);
    setSteps((current) => ({ ...current, running: current.running - 1 }));
  };
  return [steps.running > 0 ? steps.units : units, change] as const;
}
