import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/Pressable';
import { PrimaryText } from '@/components/Text/PrimaryText';
import { useThemedStyles } from '@/components/theme/ThemeProvider';
import type { ThemeTable } from '@/components/theme/tables';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { translate } from '@/core/texts/translate';
import { selectDraftScreenToggle, toggleDraftScreen } from '@/navigation/drafts/slice';
import { animationDriver } from '@/platform/animationDriver';

const lists = ['in_progress', 'fulfilled'];

/** Chooses between what is in progress and what was ordered. */
export function DraftsFilterToggle() {
  const styles = useThemedStyles(createStyles);
  const dispatch = useAppDispatch();
  const chosen = useAppSelector(selectDraftScreenToggle);
  const [width, setWidth] = useState(0);
  const [place] = useState(() => new Animated.Value(chosen));
  useEffect(() => {
    triggerHapticFeedback();
    Animated.spring(place, { toValue: chosen, ...animationDriver }).start();
  }, [chosen, place]);
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, width / 2] });
  return (
    <View
      role="tablist"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.track}
    >
      <Animated.View style={[styles.indicator, { transform: [{ translateX }] }]} />
      {lists.map((list, selectionIndex) => (
        <Pressable
          key={list}
          role="tab"
          aria-selected={selectionIndex === chosen}
          onPress={() => dispatch(toggleDraftScreen({ selectionIndex }))}
          style={styles.half}
        >
          <PrimaryText type="label" style={styles.label}>
            {translate(`app_screens:Drafts.filter.${list}`)}
          </PrimaryText>
        </Pressable>
      ))}
    </View>
  );
}

const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    track: {
      flexDirection: 'row',
      alignSelf: 'center',
      width: '80%',
      maxWidth: 400,
      height: 44,
      marginVertical: 12,
      borderRadius: 22,
      backgroundColor: table['background-segment'],
    },
    indicator: {
      position: 'absolute',
      top: -1,
      bottom: -1,
      width: '50%',
      borderRadius: 23,
      backgroundColor: table['background-basic-color-3'],
      boxShadow: '0 1px 4px rgba(0, 0, 0, 0.25)',
    },
    half: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    label: { fontWeight: 'bold', textTransform: 'uppercase' },
  });
