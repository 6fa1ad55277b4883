import type { StackHeaderProps } from '@react-navigation/stack';
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTable } from '@/components/theme/ThemeProvider';
import type { RouteParams } from '../routes/params';
import { HeaderBar } from './HeaderBar';

function StepBar({ start, end }: { start: number; end: number }) {
  const table = useTable();
  const progress = useRef(new Animated.Value(start)).current;
  // biome-ignore lint/correctness/useExhaustiveDependencies: moves once, as the screen opens
  useEffect(() => {
    Animated.spring(progress, { toValue: end, bounciness: 0, useNativeDriver: false }).start();
  }, []);
  const width = progress.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <View style={{ backgroundColor: table['background-secondary'] }}>
      <Animated.View style={[styles.bar, { width, backgroundColor: table['colors-green'] }]} />
    </View>
  );
}

/** The steps of setting up a baby book. */
export function NavigationKDLProgrammeFlowHeader({ navigation, route, options }: StackHeaderProps) {
  const { progress, hideTitle } = (route.params ?? {}) as Partial<RouteParams['KdlProgrammeName']>;
  const { top } = useSafeAreaInsets();
  if (hideTitle) return <View style={{ height: top }} />;
  return (
    <View>
      <HeaderBar title={options.title ?? ''} onBack={navigation.goBack} />
      <StepBar {...(progress ?? { start: 0, end: 0 })} />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { height: 6 } });
