import { useEffect, useEffectEvent, useState } from 'react';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import type { UnitConfiguration } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { FailureNote } from '../../../../components/FailureNote';
import { configList, configurationOf } from './configList';
import { OutdoorConfigurationHeader } from './OutdoorConfigurationHeader';

const { getOutdoorUnitConfigurationLoader, getOutdoorUnitConfigurations } = configSlice.selectors;

function choiceOf(value: UnitConfiguration) {
  const { svg: Drawing, title, description } = configList[value];
  return { value, label: translate(title), description: translate(description), picture: <Drawing /> };
}

/** Sets how many indoor units are connected to this unit's outdoor unit. */
export function OutdoorConfiguration() {
  const dispatch = useAppDispatch();
  const macAddress = useMacAddress(useKuvRoute<'OutdoorConfiguration'>().params.unit);
  const name = useFromAppliance((unit) => unit?.nickName, macAddress);
  const saved = useFromAppliance((unit) => configurationOf(unit?.unitConfiguration), macAddress);
  const offered = (useAppSelector(getOutdoorUnitConfigurations) ?? []).flatMap((entry) => configurationOf(entry) ?? []);
  const isLoading = useAppSelector(getOutdoorUnitConfigurationLoader);
  const isDemoMode = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const isSaving = useLoader('updateParametersLoading');
  const [chosen, setChosen] = useState(saved);
  const [sent, setSent] = useState<UnitConfiguration>();

  useEffect(() => void dispatch(configSlice.actions.retrieveUnitConfiguration()), [dispatch]);
  const isSaved = sent !== undefined && sent === saved;
  const leave = useEffectEvent(useClosePage());
  useEffect(() => {
    if (isSaved) leave();
  }, [isSaved]);

  function save() {
    if (isDemoMode) return void dispatch(demoSlice.actions.setShowToast(true));
    if (chosen !== saved)
      dispatch(appliancesSlice.actions.updateApplianceParameters({ macAddress, unitConfiguration: chosen }));
    setSent(chosen);
  }

  return (
    <OutdoorConfigurationHeader
      backButton
      subtitle={translate('AC.UNIT_CONFIGURATION.QUESTION', { name: name || translate('AC.name') })}
      status={offered.length > 0 ? undefined : isLoading ? 'loading' : 'failed'}
      onRetry={() => dispatch(configSlice.actions.retrieveUnitConfiguration())}
      buttons={{
        buttonPrimary: {
          label: translate('GLOBALS.GENERAL.CONFIRM'),
          isDisabled: !chosen,
          disabledReason: translate('BLOCKS.DRAWER.CHOOSE_FIRST'),
          isLoading: !!sent && isSaving,
          onPress: save,
          testID: 'save',
        },
      }}
    >
      <FailureNote isVisible={!!sent && !isSaved && !isSaving} />
      <OneChoice choices={offered.map(choiceOf)} value={chosen} onChange={setChosen} />
    </OutdoorConfigurationHeader>
  );
}
