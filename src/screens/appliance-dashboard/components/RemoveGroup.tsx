import { useState } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { ApplianceGroupRecord } from '@/appliances/model/ApplianceGroupRecord';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';

/** Dissolves a group, after a question. Its members stay. */
export function RemoveGroup({ group: { id, name } }: { group: ApplianceGroupRecord }) {
  const dispatch = useAppDispatch();
  const [isAsking, setIsAsking] = useState(false);
  const remove = () => {
    setIsAsking(false);
    NavigationService.goBack();
    dispatch(appliancesSlice.actions.deleteGroup(id));
  };
  return (
    <>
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
