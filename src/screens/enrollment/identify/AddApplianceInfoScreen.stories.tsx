/*
 * Runs the page of a found inverter in a real navigation stack, to check the way forward and back
 * and the moment at which the warranties are requested. The stack holds the real question and data
 * logger pages between two pages of plain text. An epic with a mock stands at the end of the
 * warranty request and counts it.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { expect, fn, screen, userEvent, waitFor } from 'storybook/test';
import { Typography } from '@/_shared/design-system/components/Typography';
import { defineEpic, silently } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { enrollmentActions, enrollmentSlice } from '../state/enrollmentSlice';
import { AddApplianceInfoScreen } from './AddApplianceInfoScreen';
import { DataLoggerScreen } from './DataLoggerScreen';

const warrantiesRequested = fn();

const Stack = createNativeStackNavigator();
/**
 * The question starts on top of the type choice, as it would after a search, so there is a page
 * beneath it.
 */
const initialState = { routes: [{ name: 'SelectApplianceType' }, { name: 'AddApplianceInfo' }] };

const Pages = () => (
  <NavigationContainer ref={NavigationService.setTopLevelNavigator} initialState={initialState}>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="SelectApplianceType">
        {() => <Typography variant="title_lg">Choose a type</Typography>}
      </Stack.Screen>
      <Stack.Screen name="AddApplianceInfo" component={AddApplianceInfoScreen} />
      <Stack.Screen name="EnrollmentDataLogger" component={DataLoggerScreen} />
      <Stack.Screen name="ApplianceConnectionStatusWaiting">
        {() => <Typography variant="title_lg">Registering</Typography>}
      </Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

const meta = {
  title: 'Enrollment/An inverter was found',
  component: Pages,
  parameters: {
    slices: [configSlice, enrollmentSlice, utilsSlice],
    epics: [
      defineEpic('watch', configSlice.actions.retrieveWarrantyConfig, 'sideBySide', () => {
        // Only counts the request. No configuration is fetched in these stories.
        warrantiesRequested();
        return silently([]);
      }),
    ],
  },
  beforeEach() {
    // The mock is shared by the whole module, so calls from an earlier story would break both
    // checks on the count.
    warrantiesRequested.mockClear();
    // This type, with no owner stored, makes the confirmation lead to the data logger page.
    getStore().dispatch(enrollmentActions.setApplianceTypeName('IN'));
  },
} satisfies Meta<typeof Pages>;
export default meta;

const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));

export const BackLeadsThroughTheQuestion: StoryObj<typeof meta> = {
  async play() {
    await press('Yes, it’s mine');
    await userEvent.type(await screen.findByRole('textbox'), 'DL-2207');
    await press('Continue');
    await screen.findByText('Registering');
    // The first step back has to reach the data logger page with its number still filled in, and
    // the second one the question. Neither page may be skipped.
    NavigationService.goBack();
    await expect(await screen.findByRole('textbox')).toHaveValue('DL-2207');
    NavigationService.goBack();
    await screen.findByRole('button', { name: 'Yes, it’s mine' });
  },
};

/** The last page, which needs them, may be left before they have come. */
export const RequestsTheWarrantiesEarly: StoryObj<typeof meta> = {
  async play() {
    // Checked before the press, to prove that it's the confirmation and not the opening of the
    // page that sends the request.
    await expect(warrantiesRequested).not.toHaveBeenCalled();
    await press('Yes, it’s mine');
    await waitFor(() => expect(warrantiesRequested).toHaveBeenCalledOnce());
  },
};
