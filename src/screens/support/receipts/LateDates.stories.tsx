/*
 * Checks that a receipt stays with the appliance it was added for, even if the reading of its
 * dates ends after the person has gone to another appliance's page. Each story starts on the
 * wallet of 'own', adds pictures from a mocked picker and moves to 'other' while the reading is
 * open. The reading is a subject that the stories end by hand with an error, so they decide when
 * it is late. The widgets state then shows where the pictures or dates went.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Subject } from 'rxjs';
import { expect, screen, spyOn, userEvent, waitFor } from 'storybook/test';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { getStore } from '@/app/core/storeHandle';
import { DASHBOARD_FRAME } from '@/app/frame/navigation/model/routes';
import { withSubject } from '@/app/frame/navigation/withSubject';
import { frame } from '@/app/frame/register';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { NotificationProvider } from '@/notifications/NotificationProvider';
import { picturePicker } from '@/platform/image/picturePicker';
import { UtilityMicroservice } from '@/services/clients/UtilityMicroservice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { utilsSlice } from '@/services/state/utilsSlice';
import { VirtualWalletScreen } from './appliance/VirtualWalletScreen';
import { MyReceiptsCameraScreen } from './camera/MyReceiptsCameraScreen';
import { receiptsSlice } from './state/receiptsSlice';

const Stack = createNativeStackNavigator();
const subject = { activeAppliance: true } as const;
const Wallet = withSubject(VirtualWalletScreen, subject);
const Camera = withSubject(MyReceiptsCameraScreen, subject);
/**
 * Prints the id of the active appliance, so a story can tell from the text whose page is on top.
 */
const Care = withSubject(() => `Care for ${useAppSelector(appliancesSlice.selectors.getActiveApplianceId)}`, subject);
/**
 * Starts on the third page, index 2, so that there are pages below the wallet, all of them with
 * 'own' as their appliance.
 */
const initialState = {
  index: 2,
  routes: ['Home', DASHBOARD_FRAME, 'VirtualWallet'].map((name) => ({ name, params: { macAddress: 'own' } })),
};

const Pages = () => (
  <NotificationProvider>
    <NavigationContainer ref={NavigationService.setTopLevelNavigator} initialState={initialState}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Home" component={Care} />
        <Stack.Screen name="VirtualWallet" component={Wallet} />
        <Stack.Screen name="MyReceiptsCamera" component={Camera} />
        <Stack.Screen name={Screen.Maintenance} component={Care} />
        <Stack.Screen name={DASHBOARD_FRAME} component={Care} />
      </Stack.Navigator>
    </NavigationContainer>
  </NotificationProvider>
);

/**
 * Made anew before each story: a subject that has failed passes its error to later subscribers at
 * once, so a used one could no longer be late.
 */
let reading: Subject<never>;

const meta = {
  title: 'Receipts/Dates that are read late',
  component: Pages,
  parameters: { slices: [...(frame.slices ?? []), appliancesSlice, configSlice, demoSlice, receiptsSlice, utilsSlice] },
  beforeEach() {
    const { dispatch } = getStore();
    const appliances = ['own', 'other'].map((macAddress) => ({ macAddress, applianceTypeName: 'WM' as const }));
    dispatch(appliancesSlice.actions.storeAppliances(appliances));
    // Pictures that are already in the store would break the exact counts that the stories expect.
    for (const { macAddress } of appliances) dispatch(widgetsSlice.actions.clearVirtualWallet(macAddress));
    // A blank canvas gives a data address that the browser can load, so no picture file is needed.
    const canvas = Object.assign(document.createElement('canvas'), { width: 8, height: 8 });
    const picture = { uri: canvas.toDataURL('image/png'), width: 8, height: 8 };
    const pick = spyOn(picturePicker, 'pick').mockResolvedValue(picture);
    // The mock below returns this very object, so it has to exist before the spy is set up, and
    // reading.error in a story reaches the code that subscribed to it.
    reading = new Subject();
    const read = spyOn(UtilityMicroservice, 'readReceiptDates').mockReturnValue(reading);
    return () => {
      pick.mockRestore();
      read.mockRestore();
    };
  },
} satisfies Meta<typeof Pages>;
export default meta;

/** As a notice does while the dates are being read, which takes seconds. */
async function openOtherMeanwhile() {
  // Leaving before the reading has begun would not test a late result.
  await waitFor(() => expect(UtilityMicroservice.readReceiptDates).toHaveBeenCalled());
  NavigationService.navigate(Screen.Maintenance, { macAddress: 'other' });
  await screen.findByText('Care for other');
  reading.error(new Error('No dates'));
  // An unwanted change of page would take a moment to show, so the other page is checked again 300
  // ms after the failure.
  await new Promise((resolve) => setTimeout(resolve, 300));
  await expect(screen.getByText('Care for other')).toBeVisible();
  NavigationService.goBack();
}

/**
 * An appliance without receipts gives an empty list, so that a check for length 0 works for it,
 * too.
 */
const picturesOf = (macAddress: string) =>
  widgetsSlice.selectors.getReceiptsOf(getStore().getState(), macAddress)?.receiptsPicture ?? [];

/**
 * Chooses two pages, is asked before leaving and stays, then visits the dashboard of 'other' and
 * comes back before using the pictures. The active appliance has thus changed in between, and
 * again while the dates are read.
 */
export const FromTheCamera: StoryObj<typeof meta> = {
  async play() {
    await userEvent.click(await screen.findByTestId('add'));
    await userEvent.click(await screen.findByTestId('RECEIPTS.PHOTOGRAPH'));
    await userEvent.click(await screen.findByRole('button', { name: 'Choose a picture' }));
    await userEvent.click(await screen.findByTestId('add-page'));
    await userEvent.click(await screen.findByRole('button', { name: 'Choose a picture' }));
    await screen.findByRole('button', { name: 'Adjust picture 2' });
    NavigationService.goBack();
    await userEvent.click(await screen.findByRole('button', { name: 'No, stay' }));
    // "View appliance" in a notice opens the dashboard above the photos.
    NavigationService.navigate(DASHBOARD_FRAME, { macAddress: 'other' } as never);
    await screen.findByText('Care for other');
    NavigationService.goBack();
    await userEvent.click(await screen.findByRole('button', { name: 'Use the picture' }));
    await openOtherMeanwhile();
    // After the failed reading the camera page is expected to be there still, and this second
    // press to bring both pages to 'own' and none to 'other'.
    await userEvent.click(await screen.findByRole('button', { name: 'Use the picture' }));
    await waitFor(() => expect(picturesOf('own')).toHaveLength(2));
    await expect(picturesOf('other')).toHaveLength(0);
  },
};

/**
 * From the gallery there is no camera page in between: after the return a dialog is expected on
 * the wallet, and the one picture with 'own'.
 */
export const FromTheGallery: StoryObj<typeof meta> = {
  async play() {
    await userEvent.click(await screen.findByTestId('add'));
    await userEvent.click(await screen.findByTestId('RECEIPTS.FROM_GALLERY'));
    await openOtherMeanwhile();
    await screen.findByRole('dialog');
    await waitFor(() => expect(picturesOf('own')).toHaveLength(1));
  },
};

/** Parameters for a page that is gone would be reported as an error. */
export const OnceThePageIsClosed: StoryObj<typeof meta> = {
  async play() {
    await userEvent.click(await screen.findByTestId('add'));
    await userEvent.click(await screen.findByTestId('RECEIPTS.FROM_GALLERY'));
    await waitFor(() => expect(UtilityMicroservice.readReceiptDates).toHaveBeenCalled());
    // Replacing takes the wallet off the stack, whereas navigating in the other stories leaves it
    // below. The failure then meets no wallet page, and 'own' must still end up with an empty list
    // of dates.
    NavigationService.replace(Screen.Maintenance, { macAddress: 'other' });
    await screen.findByText('Care for other');
    reading.error(new Error('No dates'));
    await waitFor(() =>
      expect(widgetsSlice.selectors.getCurrentRecognizeDate(getStore().getState(), 'own')).toEqual([]),
    );
  },
};
