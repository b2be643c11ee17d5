/*
 * Shows a sheet with a single switch for holiday mode. The switch keeps no state of its own: its
 * position comes from the appliance's setting, and a press only sends a command for the zone of
 * the given mode. While there is an obstacle, the switch is disabled and shows it as the reason.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useSetting } from '@/appliances/hooks/useSetting';
import { ModeHoliday } from '@/generated/icons/refrigerator';
import { getObjNoMode, type ModeEntry } from '../model/zoneModes';
import { usePersonalProfileDetails } from '../profiles/usePersonalProfileDetails';
import { sendZoneMode } from '../zones/sendZoneMode';
import { useObstacle } from '../zones/useObstacle';

export interface DrawerEcoBoxProps {
  holiday: ModeEntry;
  isVisible: boolean;
  onClose: () => void;
}

/** Explains holiday mode, and switches it on or off. */
export function DrawerEcoBox({ holiday, isVisible, onClose }: DrawerEcoBoxProps) {
  const dispatch = useAppDispatch();
  const obstacle = useObstacle();
  const { value, state } = useSetting('holidayMode');
  const { profileisActive, deactivateProfile } = usePersonalProfileDetails();
  // The setting is text; anything but '1', also a value not yet known, counts as off.
  const isOn = value === '1';

  function toggle() {
    // An active profile is ended first, so that the profile and the newly sent mode don't both
    // apply to the zone.
    if (profileisActive) deactivateProfile(holiday.zone);
    // There is no separate command for switching off: the zone is sent its entry for having no
    // mode instead.
    dispatch(sendZoneMode(holiday.zone, isOn ? getObjNoMode(holiday.zone) : holiday));
  }

  return (
    <BottomSheet.Standard
      isVisible={isVisible}
      onClose={onClose}
      title={translate('REF.HEADER_BOX.HOLIDAY')}
      description={translate('REF.HEADER_BOX.HOLIDAY_DESCRIPTION')}
    >
      <Item.Semantic
        title={holiday.title}
        leadingIcon={{ iconMonochromeName: ModeHoliday }}
        interactionType="toggle"
        isSelected={isOn}
        state={state}
        isEnabledByChildren={!obstacle}
        disabledReason={obstacle}
        onPress={toggle}
        testID="holiday-switch"
      />
    </BottomSheet.Standard>
  );
}
