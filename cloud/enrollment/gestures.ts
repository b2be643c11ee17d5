/*
 * Builds the slides that explain how to make an appliance ready for pairing. The appliance type
 * selects a gesture, and the gesture's steps are reshaped for the app, with picture names turned
 * into addresses.
 */
import type { WakeUpSlides } from '@/services/model/records/WakeUpSlides';
import { pictureAddress } from '../api/assets';

type Step = readonly [title: string, text: string, picture: string, delay?: number];

/**
 * Shared by the `dial` and `key` gestures, so a change here shows in both.
 */
const blinks: Step = ['Hold the Wi-Fi key', 'Let go when the Wi-Fi sign begins to blink.', 'pairing-key'];

/**
 * `satisfies` checks the steps but keeps the exact keys, from which the table of types below takes
 * its allowed values.
 */
const gestures = {
  dial: [['Turn the dial to the Wi-Fi sign', 'Close the door first. The display lights up.', 'pairing-dial'], blinks],
  cold: [
    ['Unlock the panel', 'Touch the padlock until it goes out.', 'pairing-unlock'],
    ['Hold the fridge key', 'Let go after the beep, when the Wi-Fi sign blinks.', 'pairing-cold', 3],
  ],
  remote: [
    ['Switch it on with the remote control', 'Choose cooling at the lowest fan speed.', 'pairing-remote'],
    ['Hold the Wi-Fi key on the remote', 'Point it at the unit until you hear two beeps.', 'pairing-key'],
  ],
  screen: [
    ['Open the settings on its screen', 'Choose Network, then Wi-Fi.', 'pairing-screen'],
    ['Choose your home network there', 'Type its password on the appliance, then come back here.', 'pairing-password'],
  ],
  key: [['Switch it on', 'Wait until its lights stay on.', 'pairing-power'], blinks],
} satisfies Record<string, readonly Step[]>;

/**
 * Types that aren't listed get the `key` gesture. `untold` is different: it means that there are
 * no slides.
 */
const gestureOfType: Partial<Record<string, keyof typeof gestures | 'untold'>> = {
  WM: 'dial',
  WD: 'dial',
  TD: 'dial',
  OV: 'dial',
  REF: 'cold',
  FRE: 'cold',
  AC: 'remote',
  VE: 'untold',
};

/** How an appliance is made ready for pairing. For one type nobody has written it down. */
export function wakeUpSlides(cloudUrl: string, type: string, hasOwnSetup: boolean): WakeUpSlides {
  // An appliance with its own setup gets the `screen` steps whatever its type, even one that is
  // otherwise `untold`.
  const gesture = hasOwnSetup ? 'screen' : (gestureOfType[type] ?? 'key');
  if (gesture === 'untold') return {};
  // Typing the parameter as `Step` allows reading `delay` from steps that have only three entries,
  // where it's undefined.
  const steps = gestures[gesture].map(([step_title, step_subtitle, picture, delay]: Step) => ({
    step_title,
    step_subtitle,
    image_path: pictureAddress(cloudUrl, picture),
    delay,
  }));
  return {
    title: 'Wake your appliance up',
    description: 'This lets your phone find it.',
    phases: [{ type: 'wakeup', steps }],
  };
}
