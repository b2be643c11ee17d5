/*
 * Shows the top bar in several forms, the bottom bar and the contents of the drawer on one page.
 * It has no play function, so nothing is asserted beyond rendering.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { fn } from 'storybook/test';
import { Box } from '../Box';
import { Navigation } from './Navigation';

/**
 * These args reach the first top bar only; the story sets the props of the others itself.
 */
const meta = {
  component: Navigation.TopBar,
  args: { title: 'Detergent and softener', leftAction: fn(), rightAction: fn() },
} satisfies Meta<typeof Navigation.TopBar>;
export default meta;

/**
 * One mock serves all these handlers, as their calls aren't counted.
 */
const onPress = fn();

/**
 * The negative margins widen the box by 16 on each side. Steps count from 0, so `currentStep: 1`
 * goes with "Step 2 of 4". The bottom bar has a dot, a count and a label long enough to be cut.
 */
export const AllBars: StoryObj<typeof meta> = {
  render: (args) => (
    <Box gap={24} marginLeft={-16} marginRight={-16}>
      <Navigation.TopBar {...args} />
      <Navigation.TopBar type="dashboard" leftAction={onPress} appliance={{ label: 'Washing machine', onPress }} />
      <Navigation.TopBar
        type="detail"
        leftAction={onPress}
        progressStepper={{ variant: 'discrete', steps: 4, currentStep: 1, accessibilityLabel: 'Step 2 of 4' }}
      />
      <Navigation.TopBar
        type="detail"
        leftAction={onPress}
        searchBar={{ value: 'Cotton', onChange: onPress, placeholder: 'Search programs' }}
      />
      <Navigation.BottomBar
        selectedId="home"
        items={[
          { id: 'home', label: 'Home', iconMonochromeName: 'icon.common.home', onPress },
          { id: 'discover', label: 'Discover', iconMonochromeName: 'icon.common.news', onPress, badge: true },
          { id: 'inbox', label: 'Benachrichtigungen', iconMonochromeName: 'icon.cross.mail', onPress, badge: 12 },
          { id: 'profile', label: 'Profile', iconMonochromeName: 'icon.cross.profile', onPress },
        ]}
      />
      <Navigation.SideDrawer
        title="Home"
        items={[
          { id: 'a', label: 'Family', iconMonochromeName: 'icon.cross.multi-account', onPress },
          { id: 'b', label: 'Sign out', iconMonochromeName: 'icon.cross.logout', onPress },
        ]}
      />
    </Box>
  ),
};
