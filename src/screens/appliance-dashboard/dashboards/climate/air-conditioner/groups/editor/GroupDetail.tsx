/*
 * Shows a group's name and members and lets the user rename it, add or remove members, or delete
 * it. Every change goes through save, which notes its kind and submits the action together with
 * the matching follow-up. Because all changes share one useChange, the noted kind decides where
 * progress and failure appear: in the name dialog for a new name, on the page for the others.
 * Removals and deletions are confirmed with a question first.
 */
import type { Action } from '@reduxjs/toolkit';
import { useState } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { capitalizeFirstLetter } from '@/app/frame/utils/model/valueUtils';
import type { ApplianceGroupRecord } from '@/appliances/model/ApplianceGroupRecord';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { CountLine } from '../hub/CountLine';
import { useAirConditioners, useUnitTitle } from '../useAirConditioners';
import { useGroupToast } from '../useGroupToast';
import { GroupName, GroupNameDialog } from './GroupName';
import { leaveDeletedGroup } from './leaveDeletedGroup';
import { useDeletionQuestion } from './useDeletionQuestion';

const { actions } = appliancesSlice;

/**
 * Adding members isn't among these kinds, since AddMembers submits that change itself.
 */
type Change = 'name' | 'removal' | 'deletion';

/** A group's name and members. Each change is saved immediately, one request at a time. */
export function GroupDetail({ group }: { group: ApplianceGroupRecord }) {
  const dispatch = useAppDispatch();
  const units = useAirConditioners();
  const titleOf = useUnitTitle();
  const ask = useDeletionQuestion();
  const [isNaming, setIsNaming] = useState(false);
  // Stays set after the request has ended, because the outcome still has to be shown in the right
  // place. It is undefined until the first change.
  const [change, setChange] = useState<Change>();
  useGroupToast();

  // What follows each kind of change: the dialog closes, a toast appears, or the deleted group's
  // page is left. The dialog isn't closed on confirmation, so it can still show the progress and a
  // failure.
  const afterwards: Record<Change, () => void> = {
    name: () => setIsNaming(false),
    removal: () => dispatch(actions.showGroupToast({ visible: true, type: 'DELETE_SINGLE' })),
    deletion: () => dispatch(leaveDeletedGroup(group)),
  };
  const { submit, isSaving, outcome } = useChange();
  // The kind is set along with the request, so the outcome of the new change isn't shown in the
  // place of the previous one.
  function save(kind: Change, action: Action) {
    setChange(kind);
    submit(action, afterwards[kind]);
  }

  const askToDelete = () => ask('ENTIRE_GROUP', group.name, () => save('deletion', actions.deleteGroup(group.id)));
  // Ignored while a change is being saved, which keeps a second removal from starting before the
  // first has finished.
  function askToRemove(macAddress: string, title: string) {
    if (isSaving) return;
    // Removing the last member means deleting the group. With the members ['a'], removing 'a' asks
    // about the entire group, while with ['a', 'b'] it asks about the one unit and sends leaving:
    // ['a'].
    if (group.appliances.every((member) => member === macAddress)) askToDelete();
    else ask('SINGLE_AC', title, () => save('removal', actions.editGroup({ id: group.id, leaving: [macAddress] })));
  }

  // Taken from the known units and in their order. An address in the group without a matching unit
  // is neither listed nor counted.
  const members = units.filter(({ macAddress }) => group.appliances.includes(macAddress));
  return (
    <PageFrame
      buttons={{
        buttonGhost: {
          label: translate('AC.GROUP_CREATION.DELETE_GROUP'),
          iconMonochromeName: 'icon.cross.delete',
          isLoading: isSaving && change !== 'name',
          onPress: askToDelete,
          testID: 'delete-group',
        },
      }}
    >
      {change !== 'name' && <NotSavedNote outcome={outcome} />}
      <PageSection>
        <GroupName name={group.name} onPress={() => setIsNaming(true)} />
        <Typography variant="body_md_regular">{translate('AC.GROUP_CREATION.DETAIL_DESCRIPTION')}</Typography>
      </PageSection>
      <PageSection>
        <CountLine
          text={translate('AC.GROUP_DASHBOARD.CONDITIONERS_QUANTITY', { count: members.length })}
          add={{
            isDisabled: members.length === units.length,
            disabledReason: translate('AC.GROUP_CREATION.ALL_ARE_MEMBERS'),
            // Stays on the same route: the parameter makes AirConditionerGroupCreation render
            // AddMembers in place of this component.
            onPress: () => NavigationService.setParams<'AirConditionerGroupCreation'>({ singleAdd: true }),
            testID: 'add-members',
          }}
        />
        <List.Item>
          {members.map((unit) => {
            // Used three times, for the row, the label of its delete button and the question, so
            // that all of them name the unit alike.
            const title = titleOf(unit.macAddress);
            return (
              <Item.Info
                key={unit.macAddress}
                title={title}
                description={capitalizeFirstLetter(unit.series)}
                leadingIcon={{ iconMonochromeName: 'icon.hvac.air-conditioner' }}
                trailingAction={{
                  iconMonochromeName: 'icon.cross.delete',
                  accessibilityLabel: translate('AC.GROUP_CREATION.REMOVE_UNIT', { name: title }),
                  onPress: () => askToRemove(unit.macAddress, title),
                }}
              />
            );
          })}
        </List.Item>
      </PageSection>
      {isNaming && (
        <GroupNameDialog
          name={group.name}
          onConfirm={(name) => save('name', actions.editGroup({ id: group.id, name }))}
          onClose={() => setIsNaming(false)}
          isSaving={isSaving}
          outcome={change === 'name' ? outcome : undefined}
        />
      )}
    </PageFrame>
  );
}
