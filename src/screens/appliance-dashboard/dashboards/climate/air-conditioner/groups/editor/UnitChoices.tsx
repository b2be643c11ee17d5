/*
 * Turns the given units into choices keyed by MAC address and shows them as a multiple selection.
 * The selection isn't held here: `chosen` comes from the caller, and changes go back through
 * `onChange`. Ownership decides whether a choice is disabled, while membership in a group merely
 * adds a description.
 */
import { SeveralChoices } from '@/_shared/blocks/choices/SeveralChoices';
import { authSlice } from '@/account/state/authSlice';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { Appliance } from '@/appliances/model/Appliance';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { isApplianceInGroup, isOwnedBy } from '../model/membership';
import { useUnitTitle } from '../useAirConditioners';

interface UnitChoicesProps {
  units: readonly Appliance[];
  /** MAC addresses. */
  chosen: readonly string[];
  onChange: (chosen: string[]) => void;
}

/** The selectable units. A unit of another person is disabled with a reason. */
export function UnitChoices({ units, chosen, onChange }: UnitChoicesProps) {
  const identityId = useAppSelector((state) => authSlice.selectors.userInfoData(state)?.cognitoIdentityId);
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const groups = useAppSelector(appliancesSlice.selectors.getAppliancesGroup);
  const titleOf = useUnitTitle();

  const choices = units.map((unit) => {
    // Demo mode skips the ownership test, so there each unit can be selected.
    const isOwn = isDemoMode || isOwnedBy(unit, identityId);
    const names = isApplianceInGroup(unit.macAddress, groups).map(({ name }) => name);
    const inGroups =
      names.length > 0 ? translate('AC.GROUP_CREATION.IN_GROUPS', { names: names.join(', ') }) : undefined;
    // For a unit of another person the note that it's shared wins over the group names, so the
    // names appear just for own units that are in at least one group.
    return {
      value: unit.macAddress,
      label: titleOf(unit.macAddress),
      description: isOwn ? inGroups : translate('AC.GROUP_CREATION.SHARED'),
      disabledReason: isOwn ? undefined : translate('AC.GROUP_CREATION.NOT_OWN'),
    };
  });
  return (
    <SeveralChoices
      accessibilityLabel={translate('AC.DASHBOARD.HOME_GROUP_TITLE')}
      choices={choices}
      values={chosen}
      onChange={onChange}
    />
  );
}
