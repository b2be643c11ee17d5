/*
 * Deletes a group by its id once the dialog is confirmed. The outcome isn't awaited here: a
 * failure comes back through the store as the failed change, and the note above the row follows
 * that.
 */
import { useState } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { ApplianceGroupRecord } from '@/appliances/model/ApplianceGroupRecord';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { FailureNote } from './FailureNote';

/** Dissolves a group, after a question. Its members stay. */
export function RemoveGroup({ group: { id, name } }: { group: ApplianceGroupRecord }) {
  const dispatch = useAppDispatch();
  // The failed change names a kind of change and no id, so this tells that a change of the kind
  // 'group' has failed, but not which group it concerned.
  const hasFailed = useAppSelector((state) => appliancesSlice.selectors.getFailedChange(state) === 'group');
  const [isAsking, setIsAsking] = useState(false);
  const remove = () => {
    setIsAsking(false);
    // Clears an earlier failure, whose note would otherwise stay in sight during the new attempt.
    // This has to come before the deletion, as it could wipe out a new failure if it came after.
    dispatch(appliancesSlice.actions.setFailedChange(null));
    dispatch(appliancesSlice.actions.deleteGroup(id));
  };
  return (
    <>
      <FailureNote isVisible={hasFailed} />
      <Item.Action
        title={translate('APPLIANCE_DASHBOARD.REMOVE_GROUP')}
        iconMonochromeName="icon.cross.delete"
        variant="destructive"
        onPress={() => setIsAsking(true)}
      />
      <Popup.Standard
        isVisible={isAsking}
        onCloseHandler={() => setIsAsking(false)}
        contents={[
          {
            title: translate('APPLIANCE_DASHBOARD.REMOVE_GROUP_TITLE', { name }),
            description: translate('APPLIANCE_DASHBOARD.REMOVE_GROUP_DESCRIPTION'),
          },
        ]}
        primaryButton={{ label: translate('GLOBALS.GENERAL.REMOVE'), variant: 'dangerPrimary', onPress: remove }}
        ghostButton={{ label: translate('GLOBALS.GENERAL.CANCEL'), onPress: () => setIsAsking(false) }}
      />
    </>
  );
}
