/*
 * Groups the drawer and the two bars under one name, with shorter keys.
 */
import { NavigationBottomBar } from './NavigationBottomBar';
import { NavigationSideDrawer } from './NavigationSideDrawer';
import { NavigationTopBar } from './NavigationTopBar';

export const Navigation = {
  SideDrawer: NavigationSideDrawer,
  TopBar: NavigationTopBar,
  BottomBar: NavigationBottomBar,
};
