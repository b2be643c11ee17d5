/*
 * Lets the user choose air conditioners that aren't in the group yet and adds them in one request.
 * The choice lives only in this component until it is submitted. Both the finished change and the
 * step back lead to showGroup, which swaps the page's content in place. A failed change is
 * reported above the list.
 */
import { useState } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { useStepBack } from '@/_shared/blocks/draft-page/useLeaveGuard';
import { InfoBox } from '@/_shared/design-system/components/charts/InfoBox';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { ApplianceGroupRecord } from '@/appliances/model/ApplianceGroupRecord';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { airConditionerSlice } from '@/scheduling/state/airConditionerSlice';
import { useAirConditioners } from '../useAirConditioners';
import { UnitChoices } from './UnitChoices';

/**
 * Changes only the parameters of the current route. AirConditionerGroupCreation then renders
 * GroupDetail instead of this component, so no page is opened or closed.
 */
const showGroup = () => NavigationService.setParams<'AirConditionerGroupCreation'>({ singleAdd: false });

export function AddMembers({ group }: { group: ApplianceGroupRecord }) {
  const others = useAirConditioners().filter(({ macAddress }) => !group.appliances.includes(macAddress));
  // True only if at least one schedule is active. If the group's schedules are undefined, the
  // result is undefined too and the info box is left out.
  const hasSchedules = useAppSelector((state) =>
    airConditionerSlice.selectors.getSchedulesOfGroup(state, group.id)?.some(({ isActive }) => isActive),
  );
  const [chosen, setChosen] = useState<readonly string[]>([]);
  const { submit, isSaving, outcome } = useChange();

  // Without this, going back would leave the whole page instead of returning to the group's
  // details.
  useStepBack(true, showGroup);

  // Only the newly chosen addresses are sent, not the complete list of members.
  const add = () => submit(appliancesSlice.actions.editGroup({ id: group.id, joining: chosen }), showGroup);
  return (
    <PageFrame
      subtitle={translate('AC.GROUP_CREATION.ADD_DESCRIPTION', { name: group.name })}
      buttons={{
        buttonPrimary: {
          label: translate('AC.GROUP_CREATION.ADD_TO_GROUP'),
          isDisabled: chosen.length === 0,
          disabledReason: translate('BLOCKS.DRAWER.CHOOSE_FIRST'),
          isLoading: isSaving,
          onPress: add,
          testID: 'save',
        },
      }}
    >
      <NotSavedNote outcome={outcome} />
      {hasSchedules && <InfoBox.Standalone type="default" description={translate('AC.GROUP_CREATION.HAS_SCHEDULES')} />}
      <UnitChoices units={others} chosen={chosen} onChange={setChosen} />
    </PageFrame>
  );
}
