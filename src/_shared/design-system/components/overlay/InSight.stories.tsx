/*
 * Tests that an overlay window is shown only while its page and tab are in sight. The window is on
 * the first of two tabs, inside the first page of a native stack; a second page can cover both.
 * The test drives the navigation through a ref, from outside the screens, and watches whether the
 * dialog is there.
 */
import {
  createNavigationContainerRef,
  createNavigatorFactory,
  NavigationContainer,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import type { ReactNode } from 'react';
import { expect, screen, waitFor } from 'storybook/test';
import { Typography } from '../Typography';
import { OverlayWindow } from './OverlayWindow';

/** Tabs that stay mounted while another one is open. */
function AllTabs({ children }: { children: ReactNode }) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(TabRouter, { children });
  // Renders each route, not just the focused one, so a window on a hidden tab has to hide itself.
  return <NavigationContent>{state.routes.map(({ key }) => descriptors[key]?.render())}</NavigationContent>;
}
const Tabs = createNavigatorFactory(AllTabs)();
const Pages = createNativeStackNavigator();

const text = (label: string) => () => <Typography variant="body_md_regular">{label}</Typography>;
const WithWindow = () => <OverlayWindow accessibilityLabel="Temperature">{text('Temperature')()}</OverlayWindow>;
const Dashboard = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Appliance" component={WithWindow} />
    <Tabs.Screen name="Programs" component={text('Programs')} />
  </Tabs.Navigator>
);

const navigator = createNavigationContainerRef<Record<string, undefined>>();
/**
 * A function, so that every retry of `waitFor` queries the document anew.
 */
const window = () => screen.queryByRole('dialog', { name: 'Temperature' });

const meta = {
  title: 'Design system/Overlay of a page',
  render: () => (
    <NavigationContainer ref={navigator}>
      <Pages.Navigator screenOptions={{ headerShown: false }}>
        <Pages.Screen name="Dashboard" component={Dashboard} />
        <Pages.Screen name="Tour" component={text('Welcome')} />
      </Pages.Navigator>
    </NavigationContainer>
  ),
} satisfies Meta;
export default meta;

export const LeavesWithItsPage: StoryObj = {
  play: async () => {
    await screen.findByText('Temperature');
    navigator.navigate('Tour');
    await waitFor(() => expect(window()).toBeNull());
    navigator.goBack();
    await waitFor(() => expect(window()).toBeVisible());

    // No wait in between: the tab and its page are left in one go, and the window must still
    // disappear.
    navigator.navigate('Programs');
    navigator.navigate('Tour');
    await screen.findByText('Welcome');
    await waitFor(() => expect(window()).toBeNull(), { timeout: 3000 });
  },
};
