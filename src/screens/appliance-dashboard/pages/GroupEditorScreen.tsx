/*
 * Edits a group's name and members as one draft, for a new group and an existing one alike. Which
 * of the two it is depends on whether the route's id matches a group in the store. The members are
 * kept as MAC addresses and toggled from the list of air conditioners. Saving sends the trimmed
 * values through useChange and then returns to the hub.
 */
import { toggled } from '@/_shared/blocks/choices/model/Choice';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { Inputs } from '@/_shared/design-system/components/input/Inputs';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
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
import { useAirConditioners } from '../components/useAirConditioners';

const { actions, selectors } = appliancesSlice;

/** Makes a group, or changes the one that the route names. */
export function GroupEditorScreen() {
  const { id } = useKuvRoute<'AirConditionerGroupCreation'>().params;
  // Undefined without a match, and this alone makes the page create a group instead of editing
  // one.
  const group = useAppSelector((state) => selectors.getAppliancesGroup(state).find((known) => known.id === id));
  const units = useAirConditioners();
  // An existing group fills the fields; a new one starts without a name or members.
  const draft = useDraft({ name: group?.name ?? '', members: group?.appliances ?? [] });
  const { name, members } = draft.values;
  const { submit, isSaving, hasFailed } = useChange({
    change: 'group',
    isLoading: useLoader('saveGroup'),
    // Goes to the hub rather than one page back, so a save ends there even if the editor was
    // opened from a group's page.
    onSaved: () => NavigationService.popToFirsOrLastOccurrence(Screen.AirConditionerHub),
  });

  // The check and the save both use the trimmed name: " Attic " is saved as "Attic", and a name of
  // spaces counts as missing. The name is checked first, then the members, so an unnamed group
  // with one member reports the name. Two members are enough.
  const changed = { name: name.trim(), appliances: [...members] };
  const missing =
    (changed.name === '' && 'APPLIANCE_DASHBOARD.NAME_MISSING') ||
    (members.length < 2 && 'APPLIANCE_DASHBOARD.MEMBERS_MISSING');
  // For an existing group the changed values are spread last, so they replace the old name and
  // members while its other fields, such as the id, are kept.
  return (
    <DraftPage
      draft={draft}
      problem={missing ? translate(missing) : undefined}
      onSave={() => submit(group ? actions.editGroup({ ...group, ...changed }) : actions.createGroup(changed))}
      isSaving={isSaving}
      hasFailed={hasFailed}
    >
      <Inputs.TextField
        label={translate('APPLIANCE_DASHBOARD.GROUP_NAME')}
        value={name}
        onChange={(typed) => draft.change({ name: typed })}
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
              onPress={() => draft.change({ members: toggled(members, unit.macAddress) })}
            />
          ))}
        </List.Item>
      </PageSection>
    </DraftPage>
  );
}
