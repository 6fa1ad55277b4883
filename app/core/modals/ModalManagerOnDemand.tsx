import { type ComponentProps, useEffect, useState } from 'react';
import { monitoring } from '@/platform/watchers';
import type { ModalManager } from './ModalManager';

/** What draws the sheets and lets a finger move them loads with the first one. */
export function ModalManagerOnDemand(props: ComponentProps<typeof ModalManager>) {
  const [loaded, setLoaded] = useState<{ ModalManager: typeof ModalManager }>();
  const { modalData, onHideCallback } = props;
  const isWanted = modalData.modal !== 'none';
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each sheet that is asked for
  useEffect(() => {
    if (!isWanted || loaded) return;
    import('./ModalManager').then(setLoaded, (error) => {
      monitoring.capture(error);
      onHideCallback();
    });
  }, [isWanted]);
  return loaded && <loaded.ModalManager {...props} />;
}
