/*
 * Removes an appliance from the account in two steps: the row only opens a dialog, and confirming
 * that submits the disenrollment through useChange. The hook tells whether the removal is being
 * saved, which disables the row, and whether it has failed, which shows the note above it.
 */
import { useState } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useLoader } from '@/_shared/kuv-ui/components/loader/useLoader';
import { translate } from '@/app/core/translate';
import { useChange } from '@/appliances/hooks/useChange';
import { disenrollmentOf } from '@/appliances/maintenance/model/disenrollmentOf';
import type { Appliance } from '@/appliances/model/Appliance';
import { getApplianceLabel } from '@/appliances/model/applianceNames';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { FailureNote } from './FailureNote';

/** Takes an appliance out of the account for good, after a question. */
export function RemoveAppliance({ appliance }: { appliance: Appliance }) {
  const [isAsking, setIsAsking] = useState(false);
  // The loader of the disenrollment request is handed in, so that the hook can follow a request
  // which runs outside this component. Nothing is left to do here after a success.
  const { submit, isSaving, hasFailed } = useChange({
    change: 'removal',
    isLoading: useLoader('disenrollAppliance'),
    // The dashboard closes when its appliance is gone.
    onSaved: () => {},
  });
  // The dialog closes before the request goes out, so that it doesn't cover the row, which is
  // disabled meanwhile, or the note about a failure. To try again, the person has to open and
  // confirm it once more.
  const remove = () => {
    setIsAsking(false);
    submit(appliancesSlice.actions.submitApplianceDisenrollment(disenrollmentOf(appliance)));
  };
  return (
    <>
      <FailureNote isVisible={hasFailed} />
      <Item.Action
        title={translate('APPLIANCE_DASHBOARD.REMOVE')}
        iconMonochromeName="icon.cross.delete"
        variant="destructive"
        isDisabled={isSaving}
        onPress={() => setIsAsking(true)}
      />
      <Popup.Standard
        isVisible={isAsking}
        onCloseHandler={() => setIsAsking(false)}
        contents={[
          {
            title: translate('APPLIANCE_DASHBOARD.REMOVE_TITLE', { name: getApplianceLabel(appliance) }),
            description: translate('APPLIANCE_DASHBOARD.REMOVE_DESCRIPTION'),
          },
        ]}
        primaryButton={{
          label: translate('GLOBALS.GENERAL.REMOVE'),
          variant: 'dangerPrimary',
          onPress: remove,
          testID: 'confirm-removal',
        }}
        ghostButton={{ label: translate('GLOBALS.GENERAL.CANCEL'), onPress: () => setIsAsking(false) }}
      />
    </>
  );
}
