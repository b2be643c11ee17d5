/*
 * Tests how the widgets page deals with an answer from the cloud that comes while the person is
 * arranging, and with a change that was refused earlier. A small epic replaces the request: it
 * answers with whatever a story sends through a subject, so the story decides when the answer
 * arrives. Whether the subject is observed also tells whether the page has asked at all.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { map, Subject } from 'rxjs';
import { expect, screen, spyOn, userEvent, waitFor } from 'storybook/test';
import { StoryStack } from '@/_shared/blocks/StoryStack';
import { defineEpic } from '@/app/core/defineEpic';
import { NavigationService } from '@/app/core/NavigationService';
import { getStore } from '@/app/core/storeHandle';
import { addTexts } from '@/app/core/translate';
import { AVAILABLE_WIDGET_ID as Id } from '@/app/frame/widgets/model/widgetCatalogue';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { HubWidget } from '@/services/model/records/HubWidget';
import { hubsSlice } from '../state/hubsSlice';
import { HubWidgetsOrderEditScreen } from './HubWidgetsOrderEditScreen';

const { actions, selectors } = widgetsSlice;

/**
 * The same three widgets each time, in the same order; only those named in the argument are
 * visible, which is what counts as pinned.
 */
const widgetsWith = (pinned: string[]): HubWidget[] =>
  [Id.PET, Id.STAINS, Id.WATER_TRACKER].map((name) => ({
    id: name,
    name,
    default: false,
    createdAt: '2026-01-01T00:00:00Z',
    visible: pinned.includes(name),
  }));

/** What the cloud answers when the page asks for the widgets. */
let answer$ = new Subject<HubWidget[]>();

const meta = {
  component: HubWidgetsOrderEditScreen,
  parameters: {
    slices: [widgetsSlice, hubsSlice, demoSlice],
    epics: [defineEpic('readWidgets', actions.retrieveWidgets, 'latest', () => answer$.pipe(map(actions.saveWidgets)))],
  },
  decorators: [
    (Story) => (
      <StoryStack>
        <Story />
      </StoryStack>
    ),
  ],
  beforeEach() {
    // The epic reads this variable when the request comes, so it uses the new subject, and no
    // subscription from an earlier story is left on it.
    answer$ = new Subject();
    spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
    addTexts({ [Id.PET]: 'Pets', [Id.STAINS]: 'Stains', [Id.WATER_TRACKER]: 'Water' });
    getStore().dispatch(actions.saveWidgets(widgetsWith([Id.PET, Id.STAINS, Id.WATER_TRACKER])));
  },
} satisfies Meta<typeof HubWidgetsOrderEditScreen>;
export default meta;

export const AnotherPhoneHasTakenOneOff: StoryObj<typeof meta> = {
  async play() {
    await userEvent.click(await screen.findByTestId('arrange'));
    await userEvent.click(await screen.findByRole('button', { name: 'Unpin Pets' }));
    // A subject doesn't keep values for later subscribers, so an answer sent before the page has
    // asked would be lost.
    await expect(answer$.observed).toBe(true);
    // The answer takes Water off while the draft has already taken Pets off. Both must hold: of
    // Pets, Stains and Water, only Stains is left after saving.
    answer$.next(widgetsWith([Id.PET, Id.STAINS]));
    // Waits until the editor has taken in the answer; saving earlier would test the old pins.
    await screen.findByRole('button', { name: 'Pin Water' });
    await userEvent.click(screen.getByTestId('save'));
    const pinned = () => selectors.getVisibleWidgets(getStore().getState()).map(({ name }) => name);
    await waitFor(() => expect(pinned()).toEqual([Id.STAINS]));
    await expect(hubsSlice.selectors.getUnsavedWidgetPins(getStore().getState())).toEqual([Id.PET]);
  },
};

export const ARefusedChangeStays: StoryObj<typeof meta> = {
  beforeEach: () => void getStore().dispatch(hubsSlice.actions.setUnsavedWidgetPins([Id.PET])),
  async play() {
    // The page has to be on screen first. Otherwise the check below would pass simply because
    // nothing had been rendered that could ask.
    await screen.findByTestId('arrange');
    await expect(answer$.observed).toBe(false);
  },
};
