/*
 * Bundles the steps around a profile's activation: sending temperatures, ending default modes,
 * switching the stored profile off, and remembering whether to ask first. The steps are separate
 * and the hook sets no order. None of them selects a profile.
 */
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { mixpanelCtaInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import type { RefrigeratorZone } from '../model/RefrigeratorZone';
import { refrigeratorSlice } from '../state/refrigeratorSlice';
import { disableActivatedDefaultModes } from '../zones/sendZoneMode';
import { sendProfileTemperatures } from './sendProfileTemperatures';

/**
 * The same key has to be used for reading and changing the preference.
 */
const QUESTION = 'activatePersonalProfileREFModal';
const { hidePopup, showPopup } = popupsSlice.actions;
const { actions, selectors } = refrigeratorSlice;

/** Activates a profile's temperatures on the active refrigerator, and deactivates them. */
export function usePersonalProfileDetails() {
  const dispatch = useAppDispatch();
  // profileisActive is only the stored flag here. The field of that name in useProfileTemperature
  // also compares the refrigerator's temperatures, so the two can differ.
  return {
    profileisActive: useAppSelector((state) => !!selectors.getProfile(state)?.active),
    setParameters: (fridgeTemp: number, freezerTemp: number, overrulesModes: boolean) =>
      dispatch(sendProfileTemperatures({ fridgeTemp, freezerTemp }, overrulesModes)),
    disableActivatedDefaultModes: () => dispatch(disableActivatedDefaultModes()),
    /** The person controls this zone manually from now on. The others keep the profile's temperatures. */
    deactivateProfile(zone: RefrigeratorZone) {
      // The zone only goes into the analytics event, as the flag below applies to the whole
      // profile.
      mixpanelCtaInteraction({ ctaType: MixpanelCtaTypes.TURN_OFF, zoneType: zone });
      dispatch(actions.setProfileTemperature(false));
    },
    getActivatePersonalProfileREFModalCheckbox: useAppSelector((state) =>
      popupsSlice.selectors.getPopup(state, QUESTION),
    ),
    dontShowActivatePersonalProfileREFModal: (isHidden: boolean) =>
      void dispatch((isHidden ? hidePopup : showPopup)(QUESTION)),
  };
}
