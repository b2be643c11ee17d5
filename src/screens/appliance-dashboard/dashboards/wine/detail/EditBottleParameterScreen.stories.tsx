/*
 * Tests that a failed change is still reported after the user has left the page where it was made.
 * Two real screens are placed in a navigator with the real slices and epics, and only the wine
 * service's calls are replaced. The story saves a comment, goes back while the request is pending,
 * lets it fail, and expects the message on the remaining page.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { of, Subject } from 'rxjs';
import { expect, screen, spyOn, userEvent, waitFor } from 'storybook/test';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { Typography } from '@/_shared/design-system/components/Typography';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NotificationProvider } from '@/notifications/NotificationProvider';
import { WineCellarMicroservice } from '@/services/clients/WineCellarMicroservice';
import { refusal } from '@/services/HttpFailure';
import { blankWine } from '@/services/model/records/blankWine';
import { utilsSlice } from '@/services/state/utilsSlice';
import { useFailedChange } from '../components/useFailedChange';
import { bottleEpics } from '../epics/bottleEpics';
import { wineCellarSlice } from '../state/wineCellarSlice';
import { EditBottleParameterScreen } from './EditBottleParameterScreen';

function Wines() {
  // This page stays mounted below the edit page, so its hook can report the failure after the
  // other one is gone.
  useFailedChange();
  return <Typography variant="body_md_regular">My wines</Typography>;
}

const Stack = createNativeStackNavigator();
const params = { item: { ...blankWine, id: 'w1', name: 'Barolo', type: 'RED' }, parameter: 'COMMENT' } as const;
/**
 * Starts with the edit page on top of the list, so that there is a page to go back to.
 */
const initialState = { routes: [{ name: 'Wines' }, { name: 'EditBottleParameter', params }] };

const Pages = () => (
  <NotificationProvider>
    <NavigationContainer ref={NavigationService.setTopLevelNavigator} initialState={initialState}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Wines" component={Wines} />
        <Stack.Screen name="EditBottleParameter" component={EditBottleParameterScreen} />
      </Stack.Navigator>
    </NavigationContainer>
  </NotificationProvider>
);

/**
 * The epics are needed as well as the slices, because the story relies on a dispatched action
 * leading to a call of the service.
 */
const meta = {
  component: Pages,
  parameters: { slices: [appliancesSlice, demoSlice, utilsSlice, wineCellarSlice], epics: bottleEpics },
} satisfies Meta<typeof Pages>;
export default meta;

export const TellsOfARefusalAfterItWasLeft: StoryObj<typeof meta> = {
  async play() {
    // Sends nothing until the story tells it to, which keeps the request pending while the page is
    // left.
    const answer = new Subject<never>();
    const edit = spyOn(WineCellarMicroservice, 'editBottle').mockReturnValue(answer);
    // Answers with the wine as it was before the edit.
    const read = spyOn(WineCellarMicroservice, 'getSingleBottle').mockReturnValue(
      of({ status: 200, data: { payload: params.item } }),
    );
    getStore().dispatch(appliancesSlice.actions.setActiveApplianceId('cellar'));
    await userEvent.type(await screen.findByRole('textbox'), 'For Sunday');
    await userEvent.click(screen.getByTestId('save'));
    // Going back before the request has been made would test something else.
    await waitFor(() => expect(edit).toHaveBeenCalled());
    NavigationService.goBack();
    // The page must be gone before the answer comes, or the failure would arrive while it's still
    // open.
    await waitFor(() => expect(screen.queryByRole('textbox')).toBeNull());
    answer.error(refusal('refused'));
    await screen.findByText('That didn’t work. Try again in a few minutes.');
    edit.mockRestore();
    read.mockRestore();
  },
};
