/*
 * Lets the user change the name of the active appliance. The typed text stays in local state until
 * it is saved; `useChange` then follows the request through the store's loading flag, with going
 * back as its step after success and a note on this page after a failure.
 */
import { useState } from 'react';
import { Inputs } from '@/_shared/design-system/components/input/Inputs';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useChange } from '@/appliances/hooks/useChange';
import { typeToFullTypeName } from '@/appliances/model/applianceNames';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { FailureNote } from '../components/FailureNote';

const { actions, selectors } = appliancesSlice;
/**
 * Limits the typed text, including spaces at its ends that saving removes.
 */
const LONGEST = 60;

export function ApplianceNameScreen() {
  const appliance = useAppSelector(selectors.getActiveAppliance);
  const isLoading = useAppSelector(selectors.getIsNameLoading);
  // The stored name is only the starting value. A later update of the appliance doesn't overwrite
  // what has been typed.
  const [name, setName] = useState(appliance?.nickName ?? '');
  const { submit, isSaving, hasFailed } = useChange({
    change: 'name',
    isLoading,
    onSaved: NavigationService.goBack,
  });

  if (!appliance) return null;
  const { macAddress, applianceTypeName, seriesVersion } = appliance;
  // Spaces at the ends are dropped here and not while typing, where they would vanish between two
  // words. The button uses the same trimmed text, so a name of three spaces can't be saved.
  const save = () => submit(actions.updateApplianceName({ macAddress, name: name.trim() }));
  return (
    <PageFrame
      title={translate('APPLIANCE_DASHBOARD.NAME')}
      buttons={{
        buttonPrimary: {
          label: translate('APPLIANCE_DASHBOARD.SAVE'),
          variant: 'primaryBrand',
          isDisabled: name.trim() === '',
          isLoading: isSaving,
          onPress: save,
          testID: 'save',
        },
      }}
    >
      <FailureNote isVisible={hasFailed} />
      <Inputs.TextField
        label={translate('APPLIANCE_DASHBOARD.NAME_LABEL')}
        placeholder={typeToFullTypeName(applianceTypeName, { seriesVersion })}
        value={name}
        onChange={setName}
        maxLength={LONGEST}
        autoFocus
        returnKeyType="done"
        testID="name"
      />
    </PageFrame>
  );
}
