import { useState } from 'react';
import { Inputs } from '@/_shared/design-system/components/input/Inputs';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useLoader } from '@/_shared/kuv-ui/components/loader/useLoader';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useChange } from '@/appliances/hooks/useChange';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { FailureNote } from '../components/FailureNote';
import { useAirConditioners } from '../components/useAirConditioners';

const { actions, selectors } = appliancesSlice;

/** Makes a group, or changes the one that the route names. */
export function GroupEditorScreen() {
  const { id } = useKuvRoute<{ id: string }>().params;
  const group = useAppSelector((state) => selectors.getAppliancesGroup(state).find((known) => known.id === id));
  const units = useAirConditioners();
  const [name, setName] = useState(group?.name ?? '');
  const [members, setMembers] = useState<readonly string[]>(group?.appliances ?? []);
  const { submit, isSaving, hasFailed } = useChange({
    change: 'group',
    isLoading: useLoader('saveGroup'),
    onSaved: () => NavigationService.popToFirsOrLastOccurrence(Screen.AirConditionerHub),
  });

  const toggle = (macAddress: string) =>
    setMembers(
      members.includes(macAddress) ? members.filter((member) => member !== macAddress) : [...members, macAddress],
    );
  const changed = { name: name.trim(), appliances: [...members] };
  return (
    <PageFrame
      title={translate(group ? 'APPLIANCE_DASHBOARD.EDIT_GROUP' : 'APPLIANCE_DASHBOARD.NEW_GROUP')}
      buttons={{
        buttonPrimary: {
          label: translate('APPLIANCE_DASHBOARD.SAVE'),
          variant: 'primaryBrand',
          isDisabled: changed.name === '' || members.length < 2,
          isLoading: isSaving,
          onPress: () => submit(group ? actions.editGroup({ ...group, ...changed }) : actions.createGroup(changed)),
          testID: 'save',
        },
      }}
    >
      <FailureNote isVisible={hasFailed} />
      <Inputs.TextField
        label={translate('APPLIANCE_DASHBOARD.GROUP_NAME')}
        value={name}
        onChange={setName}
        maxLength={60}
        returnKeyType="done"
        testID="name"
      />
      <PageSection title={translate('APPLIANCE_DASHBOARD.MEMBERS')}>
        <List.Item>
          {units.map((unit) => (
            <Item.Semantic
              key={unit.macAddress}
              title={getApplianceLabel(unit)}
              interactionType="toggle"
              isSelected={members.includes(unit.macAddress)}
              onPress={() => toggle(unit.macAddress)}
            />
          ))}
        </List.Item>
      </PageSection>
    </PageFrame>
  );
}
