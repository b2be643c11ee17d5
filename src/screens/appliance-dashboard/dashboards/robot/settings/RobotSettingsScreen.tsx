/*
 * Lists what can be set for the active robot: entries that lead to the power mode and the model
 * data, a slider for the sound, and the removal. SoundLevel reads its own data and renders nothing
 * when the robot has no such setting, so the screen doesn't have to check for it.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import { useSetting } from '@/appliances/hooks/useSetting';
import { getActiveApplianceCommands } from '@/appliances/state/activeAppliance';
import { SoundOnMax, SoundOnMin } from '@/generated/icons/robot';
import { rangeOf } from '@/scheduling/forms/model/StepDrawer';
import { ReachNotes } from '../../../components/ReachNotes';
import { useIsShared } from '../../../settings/info/useIsShared';
import { SliderIconsHorizontal } from './SliderIconsHorizontal';

const { navigate } = NavigationService;

/**
 * Combines two sources: the robot's commands give the allowed range, and the setting gives the
 * current value, its state and the function that changes it.
 */
function SoundLevel() {
  // Commands, settings or parameters may each be absent, in which case rangeOf gets undefined.
  const settings = useAppSelector(getActiveApplianceCommands)?.settings?.setParameters;
  const { value, state, choose } = useSetting('soundLevel');
  // Spread into the slider below, where it provides min, max and step.
  const range = rangeOf(settings?.parameters?.soundLevel);
  // The value is compared with undefined and not tested for truth, so a level of 0 still shows the
  // slider, with the text for silent.
  if (!range || value === undefined) return null;
  return (
    <SliderIconsHorizontal
      {...range}
      title={translate('RVC.SETTINGS.SOUND')}
      text={translate(Number(value) > 0 ? 'RVC.SETTINGS.SOUND_DESCRIPTION' : 'RVC.SETTINGS.SILENT')}
      value={Number(value)}
      state={state}
      onChange={choose}
      icons={[<SoundOnMin key="min" color="grey" />, <SoundOnMax key="max" color="grey" />]}
    />
  );
}

/** The active robot's settings, with a button that removes the robot. */
export function RobotSettingsScreen() {
  const macAddress = useMacAddress();
  // Someone who only shares the robot doesn't get the button for removing it.
  const isShared = useIsShared();
  // Receives the navigation to the removal as a callback, so it depends on this function whether
  // the screen opens.
  const outsideDemo = useOutsideDemo();
  return (
    <PageFrame title={translate('SMALL_APPLIANCE_MENU.ROBOT_SETTINGS')}>
      <ReachNotes macAddress={macAddress} />
      <List.Item>
        <Item.Semantic
          title={translate('RVC.MODE.TITLE')}
          description={translate('RVC.SETTINGS.POWER_DESCRIPTION')}
          leadingIcon={{ iconMonochromeName: 'icon.cross.wind' }}
          interactionType="navigation"
          onPress={() => navigate('RobotPowerMode')}
          testID="power-mode"
        />
        <Item.Semantic
          title={translate('RVC.INFORMATION.TITLE')}
          description={translate('RVC.SETTINGS.INFORMATION_DESCRIPTION')}
          leadingIcon={{ iconMonochromeName: 'icon.cross.info' }}
          interactionType="navigation"
          onPress={() => navigate('ApplianceInformation')}
          testID="information"
        />
      </List.Item>
      <SoundLevel />
      {!isShared && (
        <Item.Action
          title={translate('APPLIANCE_DASHBOARD.REMOVE')}
          iconMonochromeName="icon.cross.delete"
          variant="destructive"
          onPress={() => outsideDemo(() => navigate('ApplianceUnpairing'))}
        />
      )}
    </PageFrame>
  );
}
