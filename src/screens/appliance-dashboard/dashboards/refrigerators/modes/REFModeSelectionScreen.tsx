/*
 * Lets the user pick a mode for an upright cabinet and sends it on confirmation. The
 * refrigerator's status gives the cabinet function, and both together give the list of modes and
 * the active one. Tapping a card changes local state, while the command goes out when the confirm
 * button is pressed, just before the screen is left.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { ProgramsNote } from '../../../components/ProgramsNote';
import { cabinetFunctionOf } from '../model/RefrigeratorStatus';
import { activeModeOf, getObjNoMode, modesOfZone, NO_MODE } from '../model/zoneModes';
import { usePersonalProfileDetails } from '../profiles/usePersonalProfileDetails';
import { sendZoneMode } from '../zones/sendZoneMode';
import { useObstacle } from '../zones/useObstacle';
import { useRefrigeratorStatus } from '../zones/useRefrigeratorStatus';
import { ModeCard } from './ModeCard';

/** The modes of an upright cabinet, depending on whether it's currently a fridge or a freezer. At most one is on. */
export function REFModeSelection() {
  const dispatch = useAppDispatch();
  const status = useRefrigeratorStatus();
  const obstacle = useObstacle();
  const { profileisActive, deactivateProfile } = usePersonalProfileDetails();
  const cabinet = cabinetFunctionOf(status);
  const modes = modesOfZone(status, cabinet);
  // Stays undefined until the first tap, so until then the selection follows the reported status.
  // Switching a card off stores NO_MODE, which overrides the active mode as well.
  const [chosen, setTarget] = useState<string>();
  const target = chosen ?? activeModeOf(status, cabinet).commandType;

  // The text of an obstacle takes precedence. Without one, the button can only be disabled because
  // the list of modes is empty, which the second text is for.
  const confirm = {
    label: translate('GLOBALS.GENERAL.CONFIRM'),
    isDisabled: !!obstacle || modes.length === 0,
    disabledReason: obstacle ?? translate('REF.ZONE_DRAWER.NOT_DESCRIBED'),
    testID: 'confirm-option',
    onPress() {
      // If the target isn't in the list, as when the last card was switched off, the entry for no
      // mode is sent.
      const mode = modes.find(({ commandType }) => commandType === target) ?? getObjNoMode(cabinet);
      // An active profile is ended before the command for the mode is dispatched.
      if (profileisActive) deactivateProfile(cabinet);
      dispatch(sendZoneMode(cabinet, mode, { originScreen: 'REFModeSelection' }));
      NavigationService.goBack();
    },
  };

  return (
    <PageFrame
      title={translate('REF.GENERAL.MODE_SELECTION')}
      subtitle={translate('REF_CMD&CTRL.MODE_SELECTION_UPRIGHT.SUBTITLE')}
      buttons={{ buttonPrimary: confirm }}
    >
      <View>
        {modes.length === 0 && <ProgramsNote macAddress={status.macAddress} />}
        {modes.map((mode) => (
          <ModeCard
            key={mode.commandType}
            mode={mode}
            cabinet={cabinet}
            isSelected={mode.commandType === target}
            disabledReason={obstacle}
            onToggle={(name, isOn) => setTarget(isOn ? name : NO_MODE)}
          />
        ))}
      </View>
    </PageFrame>
  );
}
