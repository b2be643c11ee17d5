/*
 * Creates a group from a name and a choice of air conditioners. Both are held in a draft that
 * starts with a proposed name and no members, and nothing is sent until the user saves. The page
 * closes as the follow-up of the submitted change, and too small a choice is passed to DraftPage
 * as a problem.
 */
import { useState } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import type { ApplianceGroupRecord } from '@/appliances/model/ApplianceGroupRecord';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { FEWEST_MEMBERS, proposedGroupName } from '../model/membership';
import { useAirConditioners } from '../useAirConditioners';
import { GroupName, GroupNameDialog } from './GroupName';
import { UnitChoices } from './UnitChoices';

const { actions, selectors } = appliancesSlice;

export function NewGroup() {
  const groups = useAppSelector(selectors.getAppliancesGroup);
  const units = useAirConditioners();
  // Worked out once, on the first render. Otherwise the proposal could change as soon as the list
  // of groups does, for example when the new group appears in it.
  const [proposed] = useState(() => proposedGroupName(groups));
  const draft = useDraft<Pick<ApplianceGroupRecord, 'name' | 'appliances'>>({ name: proposed, appliances: [] });
  const [isNaming, setIsNaming] = useState(false);
  // Everything but submit is handed to DraftPage as it is, so the progress and outcome of saving
  // are shown there.
  const { submit, ...saving } = useChange();
  const closePage = useClosePage();

  // Read from the draft and not from the proposal, so the page shows the name as last confirmed.
  const { name, appliances } = draft.values;
  return (
    <DraftPage
      {...saving}
      draft={draft}
      saveLabel={translate('AC.GROUP_CREATION.CREATE')}
      problem={appliances.length < FEWEST_MEMBERS ? translate('AC.GROUP_CREATION.TOO_FEW_CHOSEN') : undefined}
      onSave={(group) => submit(actions.createGroup(group), closePage)}
      guardsWhileSaving
    >
      <PageSection>
        <GroupName name={name} onPress={() => setIsNaming(true)} />
        <Typography variant="body_md_regular">{translate('AC.GROUP_CREATION.NEW_DESCRIPTION')}</Typography>
      </PageSection>
      <UnitChoices units={units} chosen={appliances} onChange={(chosen) => draft.change({ appliances: chosen })} />
      {isNaming && (
        <GroupNameDialog
          name={name}
          onConfirm={(typed) => {
            // Changes only the draft, unlike in GroupDetail, where a confirmed name is saved at
            // once. The dialog can therefore close without waiting for a request.
            draft.change({ name: typed });
            setIsNaming(false);
          }}
          onClose={() => setIsNaming(false)}
        />
      )}
    </DraftPage>
  );
}
