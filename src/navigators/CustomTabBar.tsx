/*
 * Draws the bar below the tabs from the navigator's state and hands each press back to that
 * navigator. The state's index drives both the highlighted button and the sliding line, so neither
 * keeps a selection of its own. A press goes from a button through one shared handler, which
 * announces it and then navigates. Besides drawing, the bar preloads the tabs that have not been
 * opened yet.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { memo, useCallback, useEffect } from 'react';
import { Animated, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Text } from '@/components/Text';
import { useGlide } from '@/components/useGlide';
import { oneLine } from '@/platform/oneLine';
import { colors } from '@/theme/colors';
import { whenIdle } from '@/utils/start';

/** The five tabs of the home page, with a line above that slides to the one in front. */
export function CustomTabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const { bottom } = useSafeAreaInsets();
  // An equal share of the window: 400 wide with five routes gives 80. The line is placed by this
  // number while the buttons divide the row by flex, so the two agree only as long as the bar
  // spans the whole window.
  const tabWidth = useWindowDimensions().width / state.routes.length;
  // The left edge of the tab in front: index 2 at a width of 80 glides to 160.
  const offset = useGlide(state.index * tabWidth, { tension: 68, friction: 12 });

  // The other tabs are built one by one while nothing else happens, so that each opens within a frame.
  const builtKeys = [...state.history.map(({ key }) => key), ...state.preloadedRouteKeys];
  // Undefined once each route is in the history or preloaded, which ends the chain. Until then a
  // preload changes the state, the bar is drawn again and the next name is found.
  const next = state.routes.find(({ key }) => !builtKeys.includes(key))?.name;
  useEffect(() => {
    if (next) return whenIdle(() => navigation.preload(next));
  }, [navigation, next]);

  // Keeps its identity while `navigation` does. A new function at each draw would make the
  // memoised buttons all draw again.
  const open = useCallback(
    ({ key, name, params }: Route, isFocused: boolean) => {
      // Sent for the tab in front as well, so that its screen can react to a repeated press. A
      // listener that prevents the default keeps the bar from navigating.
      const press = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true, data: undefined });
      if (!isFocused && !press.defaultPrevented) navigation.navigate(name, params);
    },
    [navigation],
  );

  return (
    <View style={[styles.frame, { paddingBottom: bottom }]}>
      <View role="tablist" style={styles.bar}>
        {state.routes.map((route, position) => {
          const { tabBarLabel, tabBarIcon } = descriptors[route.key]?.options ?? {};
          return (
            <TabButton
              key={route.key}
              route={route}
              label={typeof tabBarLabel === 'string' ? tabBarLabel : route.name}
              icon={tabBarIcon}
              isFocused={position === state.index}
              onPress={open}
            />
          );
        })}
        <Animated.View style={[styles.indicator, { width: tabWidth, transform: [{ translateX: offset }] }]} />
      </View>
    </View>
  );
}

type Route = BottomTabBarProps['state']['routes'][number];

type TabButtonProps = {
  route: Route;
  label: string;
  icon: BottomTabBarProps['descriptors'][string]['options']['tabBarIcon'];
  isFocused: boolean;
  onPress: (route: Route, isFocused: boolean) => void;
};

/** Drawn anew only when its own tab comes to the front or leaves it. */
const TabButton = memo(({ route, label, icon, isFocused, onPress }: TabButtonProps) => {
  const color = isFocused ? colors.primary : 'grey';
  return (
    <Pressable role="tab" aria-selected={isFocused} onPress={() => onPress(route, isFocused)} style={styles.tab}>
      {typeof icon === 'function' && icon({ focused: isFocused, color, size: 24 })}
      <Text {...oneLine} style={[styles.label, { color }]}>
        {label}
      </Text>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  frame: { backgroundColor: colors.white, boxShadow: '0 -2px 3px rgba(0, 0, 0, 0.1)' },
  bar: {
    height: 65,
    flexDirection: 'row',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: '#e6e6e6',
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4, paddingTop: 8, paddingBottom: 5 },
  label: { fontSize: 9, fontWeight: '600' },
  indicator: {
    position: 'absolute',
    top: 0,
    left: 0,
    height: 3,
    borderRadius: 2,
    backgroundColor: colors.primary,
  },
});
