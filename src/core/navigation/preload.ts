import type { ComponentType } from 'react';
import type { RouteName } from './Navigation';

/** A small screen comes with its area, and has nothing to load. */
type Screens = Record<string, ComponentType<any> & { preload?: () => Promise<void> }>;

let screens: Screens = {};

/** The app tells its routes once, so that no screen has to import another area's. */
export const registerScreens = (all: Screens) => void (screens = all);

/** Loads the code of a route that the client is likely to open next. Opening it tries again what fails here. */
export const preload = (route: RouteName) => void screens[route]?.preload?.().catch(() => {});
