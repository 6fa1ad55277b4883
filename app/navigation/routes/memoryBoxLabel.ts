import type { Route } from './types';

export const memoryBoxLabel: Route = {
  screen: () =>
    import('@/screens/MemoryBoxLabelCapture').then(({ MemoryBoxLabelCapture }) => MemoryBoxLabelCapture),
  title: 'app_screens:MemoryBoxLabel.screen.title',
};
