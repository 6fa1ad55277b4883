/*
 * Draws the row of tabs from the navigator's state and turns a press into side effects and then
 * navigation. The handler from the hook dispatches, reports and gives haptic feedback; after it
 * the bar either switches the route or, on the open tab, emits an event. The last pressed name is
 * kept in a ref, so remembering it draws nothing again.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/components/Pressable';
import { useTable } from '@/components/theme/ThemeProvider';
import { trackScreenChange } from '@/core/analytics/tracker';
import { toggleHomeTabToggle } from '@/core/app/slice';
import { triggerHapticFeedback } from '@/core/device/hapticFeedback';
import { useAppDispatch } from '@/core/store/hooks';
import { useTexts } from '@/core/texts/useTexts';
import { toggleDraftScreen } from '../drafts/slice';
import { TabBarIcon } from './TabBarIcon';
import { tabs } from './tabs';

/** What a press does beside showing the tab, also on the tab that is shown already. */
function useTabPress() {
  const dispatch = useAppDispatch();
  // Whatever tab is shown first, the first press on Home scrolls it to its top.
  const lastPressed = useRef('Home_tab');
  return (name: string) => {
    // Has to be compared before the ref is overwritten below. After a press on Drafts, the next
    // one on Home toggles nothing, since the ref holds 'Drafts'; a second one on Home does.
    if (name === 'Home_tab' && lastPressed.current === 'Home_tab') dispatch(toggleHomeTabToggle());
    if (name === 'Drafts') dispatch(toggleDraftScreen({ selectionIndex: 0 }));
    // A route without an entry in `tabs` is not reported, yet it still counts as the last one
    // pressed.
    if (tabs[name]) trackScreenChange(tabs[name].pageView);
    lastPressed.current = name;
    triggerHapticFeedback();
  };
}

/**
 * The bar pads itself by the bottom inset, because the tab pages hand their screens a bottom inset
 * of 0.
 */
export function TabBar({ state, navigation, insets }: BottomTabBarProps) {
  const table = useTable();
  const pressTab = useTabPress();
  useTexts();
  return (
    <View
      role="tablist"
      style={[
        styles.bar,
        {
          paddingBottom: insets.bottom,
          backgroundColor: table.background,
          borderTopColor: table['border-color'],
        },
      ]}
    >
      {state.routes.map(({ key, name, params }, index) => (
        <Pressable
          key={key}
          role="tab"
          aria-selected={state.index === index}
          onPress={() => {
            pressTab(name);
            // The open tab would be drawn again: it only hears of the press.
            if (state.index === index)
              navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
            else navigation.navigate(name, params);
          }}
          style={styles.tab}
        >
          <TabBarIcon route={{ name }} focused={state.index === index} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth },
  tab: { flex: 1, height: 56, alignItems: 'center', justifyContent: 'center' },
});
