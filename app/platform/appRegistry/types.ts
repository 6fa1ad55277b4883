import type { ComponentType } from 'react';

export interface Registry {
  /** Makes a component the root view of the program. */
  register(name: string, root: ComponentType): void;
}
