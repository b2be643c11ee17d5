/*
 * Shows page headers in two stories. One stacks the looks that several routes' header functions
 * return, without any navigation around them. The other mounts a page with its header in a minimal
 * navigator and checks that the title follows the page's parameters.
 */
import {
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigation,
  useNavigationBuilder,
} from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import type { ReactNode } from 'react';
import { expect } from 'storybook/test';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { navigationSlice } from '../navigation/state/navigationSlice';
import { addProgramSchedule } from '@/scheduling/scheduleHeaders';
import { airConditionerGroup } from '@/screens/appliance-dashboard/dashboards/climate/climateHeaders';
import { heatPumpTurbo } from '@/screens/appliance-dashboard/dashboards/heat-pumps/heatPumpHeaders';
import { wifiCredentials } from '@/screens/enrollment/enrollmentHeaders';
import { editGarment } from '@/screens/appliance-dashboard/dashboards/laundry-features/garmentHeaders';
import { scheduleCycle } from '@/screens/appliance-dashboard/dashboards/laundry/laundryHeaders';
import { support } from '@/screens/support/supportHeaders';
import { PageHeader } from './PageHeader';
import { cellarValue, wineList } from '@/screens/appliance-dashboard/dashboards/wine/wineHeaders';
import { withHeader } from './withHeader';

const meta: Meta = { title: 'Frame/Page header', parameters: { slices: [navigationSlice, appliancesSlice] } };
export default meta;

/**
 * A function, so the header functions run when the story renders and not when the module loads.
 */
const looks = () => [
  support({}),
  scheduleCycle({}),
  addProgramSchedule({}),
  heatPumpTurbo({}),
  wifiCredentials({ isChangeWiFiOnly: true }),
  editGarment({}),
  cellarValue({}),
  wineList({ fromGrapesStats: true, selectedGrape: 'Cabernet Sauvignon from the northern slopes' }),
];

/**
 * `kind` and `gestureEnabled` are taken out because they aren't meant for PageHeader. The title
 * serves as the key, so no two looks may share one.
 */
export const Headers: StoryObj = {
  render: () => (
    <Box gap={16}>
      {looks().map(({ kind: _kind, gestureEnabled: _gesture, ...look }) => (
        <PageHeader key={look.title} {...look} />
      ))}
    </Box>
  ),
};

/** Shows the page on top, and no more. */
function TopPage({ children }: { children: ReactNode }) {
  // The builder keeps the stack's state and makes a descriptor for each route. Rendering inside
  // NavigationContent gives the page the context that its navigation hooks need.
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, { children });
  return <NavigationContent>{descriptors[state.routes[state.index]!.key]!.render()}</NavigationContent>;
}
const Stack = createNavigatorFactory(TopPage)();
/**
 * The button changes only its own route's parameters, so a new title proves that withHeader
 * evaluates the header function again.
 */
const Group = withHeader(function GroupPage() {
  const navigation = useNavigation();
  return <ActionButton label="Edit" onPress={() => navigation.setParams({ isGroupDetail: true } as never)} />;
}, airConditionerGroup);

/** The header follows the parameters of its page. */
export const AboveAPage: StoryObj = {
  render: () => (
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Group" component={Group} />
      </Stack.Navigator>
    </NavigationContainer>
  ),
  // The page opens without parameters, so `isGroupDetail` is undefined and the title is 'New
  // group'. After the click, findByRole waits for the new title, as the header changes only with
  // the next render.
  play: async ({ canvas, userEvent }) => {
    await canvas.findByRole('heading', { name: 'New group' });
    await userEvent.click(canvas.getByRole('button', { name: 'Edit' }));
    await expect(canvas.findByRole('heading', { name: 'Group details' })).resolves.toBeVisible();
  },
};
