/*
 * Plays out two link requests in a row on one open confirmation page. A small wrapper supplies the
 * route and swaps in a new one at the press of a button, so the screen stays mounted while its
 * params change. A story epic answers the consent action with success at once, so the story needs
 * no cloud.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { expect, userEvent } from 'storybook/test';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { defineEpic } from '@/app/core/defineEpic';
import { loadersSlice } from '@/app/frame/state/loadersSlice';
import { authSlice } from '../state/authSlice';
import { AlexaAuthConfirmationViewScreen } from './AlexaAuthConfirmationViewScreen';
import { assistantsSlice } from './state/assistantsSlice';

const { consentAlexaAuth, setConsented } = assistantsSlice.actions;

/** The page stays open while the person is in Alexa's app, which asks again. */
function AskedTwice() {
  const [request, setRequest] = useState(1);
  // Kept in state so that params stays the same object between renders; the screen starts over
  // whenever that object changes.
  const [route, setRoute] = useState(routeOf(request));
  return (
    <NavigationRouteContext value={route}>
      <AlexaAuthConfirmationViewScreen />
      <ActionButton
        label="Ask again"
        onPress={() => {
          setRequest(request + 1);
          // request still holds the old number here, hence the repeated sum: the first press turns
          // request_state from '1' into '2'.
          setRoute(routeOf(request + 1));
        }}
      />
    </NavigationRouteContext>
  );
}

const routeOf = (request: number) => ({
  key: 'alexa',
  name: 'AlexaAuthConfirmationView',
  params: { client_id: 'a', redirect_uri: 'https://layla.kuv.example/r', request_state: String(request) },
});

const meta = {
  title: 'Account/Alexa',
  component: AskedTwice,
  parameters: {
    slices: [assistantsSlice, authSlice, loadersSlice],
    epics: [defineEpic('consent', consentAlexaAuth, 'latest', () => [setConsented()])],
  },
} satisfies Meta<typeof AskedTwice>;
export default meta;

export const CanBeLinkedAgain: StoryObj<typeof meta> = {
  play: async ({ canvas }) => {
    await userEvent.click(await canvas.findByRole('button', { name: 'Link' }));
    await canvas.findByText('Alexa is linked');
    await userEvent.click(canvas.getByRole('button', { name: 'Ask again' }));
    // Found only if the second request has brought the button back, since the screen hides it once
    // consent is given.
    await userEvent.click(await canvas.findByRole('button', { name: 'Link' }));
    await expect(await canvas.findByText('Alexa is linked')).toBeVisible();
  },
};
