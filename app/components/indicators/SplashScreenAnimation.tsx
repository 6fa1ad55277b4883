import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { VectorAnimation } from '@/components/VectorAnimation/VectorAnimation';
import { splashAnimation } from './animations/splash';
import { colorFractions } from './recolorAnimation';

interface SplashScreenAnimationProps {
  color: string;
  onAnimationFinish: () => void;
}

/** As wide as the screen, around the same centre and in the same size as the still picture that it follows. */
export function SplashScreenAnimation({ color, onAnimationFinish }: SplashScreenAnimationProps) {
  const { width } = useWindowDimensions();
  const source = useMemo(() => splashAnimation(colorFractions(color) ?? [0, 0, 0]), [color]);
  return (
    <VectorAnimation
      source={source}
      onFinish={onAnimationFinish}
      style={{ width: source.w, height: source.h, transform: [{ scale: width / source.w }] }}
    />
  );
}
