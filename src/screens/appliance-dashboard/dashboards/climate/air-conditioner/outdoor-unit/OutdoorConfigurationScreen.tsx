/*
 * Lets the user choose the outdoor configuration of one unit. The choices come from the
 * configuration slice, which is asked for them when the page opens, while the unit's present value
 * comes from its appliance record. The choice stays in local state until the user confirms; an
 * unchanged one just closes the page, and a changed one is submitted as an update of the
 * appliance.
 */
import { useEffect, useState } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useClosePage } from '@/app/core/useClosePage';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { useFromAppliance } from '@/appliances/hooks/useFromAppliance';
import { useMacAddress } from '@/appliances/hooks/useMacAddress';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { useOutsideDemo } from '@/appliances/hooks/useOutsideDemo';
import type { UnitConfiguration } from '@/services/configuration/model/configEnums';
import { configSlice } from '@/services/configuration/state/configSlice';
import { configList, configurationOf } from './configList';
import { OutdoorConfigurationHeader } from './OutdoorConfigurationHeader';

const { getOutdoorUnitConfigurationLoader, getOutdoorUnitConfigurations } = configSlice.selectors;

/**
 * Expects a value that has an entry in the list of configurations, which holds because the offered
 * values have gone through configurationOf.
 */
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
  // Entries that the app doesn't know become an empty array, which flatMap removes. A list of two
  // known entries and one unknown one offers two choices.
  const offered = (useAppSelector(getOutdoorUnitConfigurations) ?? []).flatMap((entry) => configurationOf(entry) ?? []);
  const isLoading = useAppSelector(getOutdoorUnitConfigurationLoader);
  const outsideDemo = useOutsideDemo();
  const { submit, isSaving, outcome } = useChange();
  const closePage = useClosePage();
  // The saved value only seeds the state on the first render. If it changes while the page is
  // open, the user's choice stays, and save compares it with the new value.
  const [chosen, setChosen] = useState(saved);

  // An effect may return only a cleanup function or nothing, so void discards the result of the
  // dispatch.
  useEffect(() => void dispatch(configSlice.actions.retrieveUnitConfiguration()), [dispatch]);

  // Reached only with a choice, since the button is disabled without one.
  function save() {
    if (chosen === saved) return closePage();
    submit(appliancesSlice.actions.updateApplianceParameters({ macAddress, unitConfiguration: chosen }), closePage);
  }

  // Choices that are already there win over the loading state, so fetching them again doesn't hide
  // the page. With none, the page shows loading or, once that ends, a failure with a retry, also
  // if the list came back empty.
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
          isLoading: isSaving,
          onPress: () => outsideDemo(save),
          testID: 'save',
        },
      }}
    >
      <NotSavedNote outcome={outcome} />
      <OneChoice choices={offered.map(choiceOf)} value={chosen} onChange={setChosen} />
    </OutdoorConfigurationHeader>
  );
}
