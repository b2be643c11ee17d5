/*
 * Plays through the bottle form in the browser, partly inside a real navigation stack and partly
 * on its own with a prepared cellar. The first two stories check that forms stacked on top of each
 * other keep their text and photo apart. The last two check which zone is proposed when more
 * bottles of a wine are added, and share the store that beforeEach fills before rendering. Steps
 * inside a story build on each other and can't be reordered.
 */
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { of } from 'rxjs';
import { expect, screen, spyOn, userEvent, waitFor } from 'storybook/test';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { commandsOf } from '@/appliances/catalogue/commandsOf';
import { wineCellars } from '@/appliances/catalogue/families/wineCellars';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { asPage } from '@/notifications/asPage';
import { NotificationProvider } from '@/notifications/NotificationProvider';
import { picturePicker } from '@/platform/image/picturePicker';
import { WineCellarMicroservice } from '@/services/clients/WineCellarMicroservice';
import { configSlice } from '@/services/configuration/state/configSlice';
import { blankWine } from '@/services/model/records/blankWine';
import { utilsSlice } from '@/services/state/utilsSlice';
import { AddBottleScreen } from '../../adding/AddBottleScreen';
import { BottlePhotoUploadScreen } from '../../adding/BottlePhotoUploadScreen';
import { fileEpics } from '../../epics/fileEpics';
import { wineCellarSlice } from '../../state/wineCellarSlice';
import { BottleEditor } from './BottleEditor';

const appliances = appliancesSlice.actions;
/**
 * Has the shape in which an appliance reports a parameter, with the present time as its last
 * update.
 */
const reported = (parNewVal: string) => ({ parNewVal, lastUpdate: new Date().toISOString() });

const Stack = createNativeStackNavigator();
/**
 * Used for the first route and for each further form, so all of them open for entry by hand.
 */
const form = { name: 'AddBottle', params: { isByHand: true } };

const Pages = () => (
  <NotificationProvider>
    <NavigationContainer ref={NavigationService.setTopLevelNavigator} initialState={{ routes: [form] }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="AddBottle" component={AddBottleScreen} />
        <Stack.Screen name="BottlePhotoUpload" component={BottlePhotoUploadScreen} />
      </Stack.Navigator>
    </NavigationContainer>
  </NotificationProvider>
);

/**
 * The stories dispatch to these slices, and the photo upload runs through the epics, so both have
 * to be in the story's store.
 */
const meta = {
  component: Pages,
  parameters: { slices: [appliancesSlice, configSlice, demoSlice, utilsSlice, wineCellarSlice], epics: fileEpics },
} satisfies Meta<typeof Pages>;
export default meta;

/**
 * Forms below the top one stay mounted in the stack, so their links are still in the document.
 * Only visible elements count, and the search is repeated until exactly one is left, which also
 * waits for a page change to finish.
 */
const inSight = (role: 'link' | 'button', name: string) =>
  waitFor(async () => {
    const found = screen.queryAllByRole(role, { name }).filter((each) => each.checkVisibility());
    await expect(found).toHaveLength(1);
    return found[0]!;
  });

/**
 * Pushing adds a second screen of the same name on top, with a draft of its own.
 */
const openAnother = () => NavigationService.getNavigation()?.dispatch(StackActions.push(form.name, form.params));

export const StaysWhenANoticeAsksForAnotherBottle: StoryObj<typeof meta> = {
  async play() {
    await userEvent.type(await screen.findByTestId('bottle-name'), 'Barolo');
    NavigationService.navigate('AddBottle', {});
    // Nothing is expected to happen, so there is nothing to wait for. The pause gives a wrongly
    // opened form time to appear before the check.
    await new Promise((resolve) => setTimeout(resolve, 100));
    // The query throws when it finds two fields, so this also shows that no second form was added.
    await expect(screen.getByTestId('bottle-name')).toHaveValue('Barolo');
  },
};

/** A notice or a link may open the form of another wine above. */
export const KeepsItsPhotoToItself: StoryObj<typeof meta> = {
  async play() {
    const canvas = Object.assign(document.createElement('canvas'), { width: 8, height: 8 });
    // A canvas drawn on the spot gives a valid picture without a file or a request.
    const picture = { uri: canvas.toDataURL('image/png'), width: 8, height: 8 };
    const pick = spyOn(picturePicker, 'pick').mockResolvedValue(picture);
    // Emits at once and completes, so the upload succeeds without the service, and the picture's
    // own data serves as its address.
    const upload = spyOn(WineCellarMicroservice, 'uploadPhoto').mockReturnValue(of({ url: picture.uri }));

    await inSight('link', 'Add a photo');
    openAnother();
    // From here on the photo is chosen in the second form, with the first still below it.
    await userEvent.click(await inSight('link', 'Add a photo'));
    await userEvent.click(await inSight('button', 'Choose a picture'));
    await userEvent.click(await inSight('button', 'Use the picture'));
    // The link changes its label once the draft has an image, which shows that the photo has
    // reached this form.
    await inSight('link', 'Take another photo');
    openAnother();
    await inSight('link', 'Add a photo');
    // The hidden forms count here too: the first and the third have no photo, while the second now
    // offers to take another one.
    await expect(screen.getAllByText('Add a photo')).toHaveLength(2);
    // The spies sit on shared objects, so they are taken off again for the stories that follow.
    pick.mockRestore();
    upload.mockRestore();
  },
};

const scanned = { ...blankWine, vivinoWineId: 'v1', name: 'Barolo', type: 'RED', year: 2019 } as const;

/** What is saved for one more bottle counts for all of that wine and year. */
export const AddsABottleWhereTheOthersLie: StoryObj<typeof meta> = {
  decorators: [asPage],
  // Sets up an active cellar with its upper zone at 12 and its lower at 8 degrees, and puts the
  // scanned wine into the lower one. It runs before rendering, so the form finds all of this at
  // its first render.
  beforeEach() {
    const { dispatch } = getStore();
    const macAddress = 'cellar';
    const parameters = { tempSel: reported('12'), tempSelZ2: reported('8') };
    dispatch(
      appliances.storeAppliances([
        { macAddress, applianceTypeName: 'WC', connectivity: 'wifi', lastShadow: { parameters } },
      ]),
    );
    dispatch(appliances.storeApplianceCommands({ applianceId: macAddress, commands: commandsOf(wineCellars.kivra50) }));
    dispatch(appliances.setActiveApplianceId(macAddress));
    // The service may write the zone's number as a text.
    const present = { ...scanned, id: '1', zone: '2' as unknown as number };
    dispatch(wineCellarSlice.actions.storeAllWines({ macAddress, wines: [present] }));
  },
  // Replaces the pages with the form alone, for a wine that the rating service knows.
  render: () => <BottleEditor wine={scanned} isAdding isKnown />,
  async play() {
    // Both are functions, so each check reads the page anew instead of an element found earlier.
    const chosen = () => screen.getByRole('radio', { checked: true });
    const climate = () => screen.getByTestId('zone-program');
    await expect(await screen.findByText(/Already in your list/)).toBeVisible();
    await expect(chosen()).toHaveAccessibleName(/Lower zone/);
    // Turns 2019 into 2018, a vintage that isn't in the list. The form then has no usual zone to
    // follow and takes the proposed one.
    await userEvent.type(screen.getByTestId('bottle-year'), '{Backspace}8');
    await expect(chosen()).toHaveAccessibleName(/Upper zone/);

    await userEvent.type(screen.getByTestId('bottle-year'), '{Backspace}2019');
    await expect(climate()).toHaveTextContent('As it is now');
    // All bottles move with the new one, so the other zone has to suit them.
    await userEvent.click(screen.getByRole('radio', { name: /Upper zone/ }));
    await expect(climate()).not.toHaveTextContent('As it is now');
  },
};

/** Its zone may be set for other wines by now. */
export const ProposesAZoneForAWineThatWasDrunkUp: StoryObj<typeof meta> = {
  ...AddsABottleWhereTheOthersLie,
  // Setup and rendering come from the story above; only the steps differ. The form is open before
  // the list changes, so it has to react to the store.
  async play() {
    await screen.findByTestId('bottle-year');
    const { storeAllWines } = wineCellarSlice.actions;
    getStore().dispatch(
      storeAllWines({ macAddress: 'cellar', wines: [{ ...scanned, id: '1', zone: 2, quantity: 0 }] }),
    );
    // With a quantity of 0 the stored zone 2 no longer counts, and the proposal moves to the upper
    // zone. The store's change reaches the page with a later render, hence the waiting.
    await waitFor(() => expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName(/Upper zone/));
    await expect(screen.getByTestId('zone-program')).not.toHaveTextContent('As it is now');
  },
};
