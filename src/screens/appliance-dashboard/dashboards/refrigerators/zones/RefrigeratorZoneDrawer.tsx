/*
 * Opens the drawer that fits the tapped row: temperature, food, cabinet function or mode. Except
 * for the food drawer, a confirmed choice passes through `byHand`, which ends what was set
 * automatically before the command goes out. A temperature that would turn the cabinet's function
 * is held back until the user has answered a question.
 */
import { useState } from 'react';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { mixpanelApplianceInteraction } from '@/appliances/analytics/events';
import { MixpanelCtaTypes } from '@/app/frame/analytics/model/vocabulary';
import { cabinetFunctionOf, turnsCabinet } from '../model/RefrigeratorStatus';
import { activeModeOf } from '../model/zoneModes';
import { usePersonalProfileDetails } from '../profiles/usePersonalProfileDetails';
import { DrawerVisualZone } from '../tar-nix/DrawerVisualZone';
import { forgetTarNixFood } from './forgetTarNixFood';
import { ModeDrawer } from './ModeDrawer';
import { drawerTextsOf, type OpenDrawer } from './model/drawerTexts';
import { fixingModesOf } from './model/fixingModes';
import { sendTemperature } from './sendTemperature';
import { sendZoneMode } from './sendZoneMode';
import { SwitchZoneAlert } from './SwitchZoneAlert';
import { ZoneTemperatureDrawer } from './ZoneTemperatureDrawer';
import { cabinetName, useCabinetSwitch } from './useCabinetSwitch';
import { useRefrigeratorStatus } from './useRefrigeratorStatus';
import { useTarNixConfirm } from './useTarNixConfirm';
import { useTemperature } from './useTemperature';

export interface ZoneDrawerProps extends OpenDrawer {
  isVisible: boolean;
  onClose: () => void;
}

const cabinets = [
  { value: 'fridge', icon: 'icon.cool.fridge' },
  { value: 'freezer', icon: 'icon.cool.freezer' },
] as const;

/**
 * A component of its own, so that useTarNixConfirm runs only when this drawer is shown; hooks
 * can't be called conditionally in the switch below.
 */
const VisualZoneDrawer = ({ zone, isVisible, onClose }: Omit<ZoneDrawerProps, 'type'>) => {
  const drawer = useTarNixConfirm(zone, onClose);
  return <DrawerVisualZone {...drawer} isVisible={isVisible} />;
};

/**
 * The drawer that a row of a zone's card opens. It's remounted for each opening, and stays mounted after closing, as it
 * may still show a question.
 */
export function RefrigeratorZoneDrawer({ type, zone, isVisible, onClose }: ZoneDrawerProps) {
  const dispatch = useAppDispatch();
  const status = useRefrigeratorStatus();
  const temperatures = useTemperature(zone);
  const switchCabinet = useCabinetSwitch();
  const { profileisActive, deactivateProfile } = usePersonalProfileDetails();
  // The temperature that waits for an answer, or undefined without a question. It's compared with
  // undefined, as 0 °C is a valid choice.
  const [questioned, setQuestioned] = useState<number>();

  const [title, description] = drawerTextsOf(status, { type, zone });
  // Shared by the drawers below. A description that is the same key as the title is left out, so
  // the text doesn't appear twice.
  const drawer = {
    isVisible,
    onClose,
    title: translate(title),
    description: description === title ? undefined : translate(description),
  };

  /** Manual changes deactivate the personal profile, and the drawer is no longer set by its food. */
  const byHand =
    <Choice,>(confirm: (choice: Choice) => void) =>
    (choice: Choice) => {
      // Both clean-ups are done before the choice is confirmed, and only for a zone that they
      // concern: the food is forgotten just for the TarNix room.
      if (profileisActive) deactivateProfile(zone);
      if (zone === status.vtRoomTarNix) dispatch(forgetTarNixFood());
      confirm(choice);
    };

  // Because the wrapper runs only here, cancelling the question leaves the profile and the food as
  // they were. Without a known parameter the question closes and no command is sent.
  const setTemperature = byHand((celsius: number) => {
    setQuestioned(undefined);
    if (temperatures.parameter) dispatch(sendTemperature(zone, temperatures.parameter, celsius));
  });

  // The choice is tracked even if the question is cancelled later. If turnsCabinet holds for, say,
  // -18, then -18 is kept in `questioned`, and setTemperature(-18) runs only from the alert.
  function confirmTemperature(celsius: number) {
    mixpanelApplianceInteraction({ ctaType: MixpanelCtaTypes.SELECT_TEMPERATURE, zoneType: zone });
    if (turnsCabinet(status, celsius)) setQuestioned(celsius);
    else setTemperature(celsius);
  }

  switch (type) {
    case 'TEMPERATURE': {
      // When a mode fixes the temperature, the warning is spread after `drawer` and replaces its
      // description. Otherwise it's false, and spreading false adds nothing.
      const isFixed = fixingModesOf(status, zone).length > 0;
      const warning = isFixed && {
        description: translate('REF.ZONE_DRAWER.ENDS_MODE', { mode: activeModeOf(status, zone).title }),
      };
      // The alert is a sibling of the drawer and doesn't depend on isVisible, so it can still ask
      // after the drawer has closed.
      return (
        <>
          <ZoneTemperatureDrawer {...drawer} {...warning} temperatures={temperatures} onConfirm={confirmTemperature} />
          {questioned !== undefined && (
            <SwitchZoneAlert
              celsius={questioned}
              onConfirm={() => setTemperature(questioned)}
              onCancel={() => setQuestioned(undefined)}
            />
          )}
        </>
      );
    }
    // Not wrapped in `byHand`: here the food itself sets the drawer, so it mustn't be forgotten.
    case 'VISUAL_ZONE':
      return <VisualZoneDrawer zone={zone} isVisible={isVisible} onClose={onClose} />;
    case 'CABINET_SETTINGS':
      return (
        <ChoiceDrawer
          {...drawer}
          choices={cabinets.map((cabinet) => ({ ...cabinet, label: cabinetName(cabinet.value) }))}
          value={cabinetFunctionOf(status)}
          onConfirm={byHand(switchCabinet)}
        />
      );
    // All other types select a mode; ModeDrawer gets the type to find the modes that belong to it.
    default:
      return (
        <ModeDrawer
          {...drawer}
          type={type}
          zone={zone}
          onConfirm={byHand((mode) => dispatch(sendZoneMode(zone, mode)))}
        />
      );
  }
}
