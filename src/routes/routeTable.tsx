import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { type LateModule, LateScreen, loadScreen } from './LateScreen';

type ScreenProps<Params = unknown> = { route: { params: Params } };

/** Opened from the home page, a screen may be handed what loads the changed data again when it is done. */
export type Refresh = { goHome: () => void } | undefined;

/** Opened from a list, a form may be handed what loads it again. */
export type Returning = { onGoBack?: () => void } | undefined;

export type ScreenRoute = {
  name: string;
  component: ComponentType<ScreenProps>;
  /** The screen's source, named in the console at each visit. */
  componentPath?: string;
  options?: NativeStackNavigationOptions & { useSafeArea?: boolean };
  /** Loads the screen's module ahead of its first visit. */
  preload: () => Promise<unknown>;
};

type Entry<Params> = Pick<ScreenRoute, 'componentPath' | 'options'> & LateModule<ScreenProps<Params>>;

/** The routes of one feature: the type names each with its parameters, the record gives its screen. */
export const routeTable = <Routes extends object>(entries: { [Name in keyof Routes]: Entry<Routes[Name]> }) =>
  Object.entries(entries as unknown as Record<string, Entry<unknown>>).map(
    ([name, { componentPath, options, ...module }]): ScreenRoute => {
      return {
        name,
        component: (props) => <LateScreen module={module} props={props} />,
        componentPath,
        options: { headerShown: false, useSafeArea: true, ...options },
        preload: () => loadScreen(module),
      };
    },
  );
