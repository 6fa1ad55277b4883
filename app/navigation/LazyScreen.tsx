import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingIndicator } from '@/components/indicators/LoadingIndicator';
import { Late } from '@/components/Late';
import { useReturn } from '@/core/appContext/useReturn';
import { useTexts } from '@/core/texts/useTexts';
import { LoadFailure } from './LoadFailure';
import type { Route } from './routes/types';

type Load = NonNullable<Route['screen']>;

const loaded = new Map<Load, ComponentType<object>>();

/** Loads a screen ahead, so that it stands there at once when it is opened. */
export const preload = async (load: Load) => {
  loaded.set(load, await load());
};

export const Loading = () => (
  <View style={styles.loading}>
    <Late>
      <LoadingIndicator />
    </Late>
  </View>
);

/** The code of a screen arrives when the screen is first opened. Its texts follow the language. */
export function LazyScreen({ load, ...screenProps }: { load: Load }) {
  const [hasFailed, setFailed] = useState(false);
  const [, setLoaded] = useState(loaded.has(load));
  useTexts();
  useReturn(() => setFailed(false));
  useEffect(() => {
    if (hasFailed || loaded.has(load)) return;
    let isShown = true;
    preload(load).then(
      () => isShown && setLoaded(true),
      () => isShown && setFailed(true),
    );
    return () => {
      isShown = false;
    };
  }, [hasFailed, load]);

  const Screen = loaded.get(load);
  if (Screen) return <Screen {...screenProps} />;
  if (!hasFailed) return <Loading />;
  return <LoadFailure onRetry={() => setFailed(false)} />;
}

const styles = StyleSheet.create({ loading: { flex: 1, justifyContent: 'center' } });
