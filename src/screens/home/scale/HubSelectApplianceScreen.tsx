/*
 * Offers the washing machines as a single choice and stores the chosen one's capacity as the
 * scale's. Each capacity is worked out by capacityOf from the machine's programs, in grams, and is
 * converted to the user's unit for display alone. Saving dispatches the grams and goes back; the
 * other button leads to choosing a capacity without a machine.
 */
import { useState } from 'react';
import { OneChoice } from '@/_shared/blocks/choices/OneChoice';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { NO_VALUE } from '@/app/core/units';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { hubsSlice } from '../state/hubsSlice';
import { useMaxCapacityVirtualScale } from './components/useMaxCapacityVirtualScale';
import { useNumberOfWashingAppliance } from './components/useNumberOfWashingAppliance';
import { capacityOf } from './model/load';
import { massText } from './model/mass';

/** Takes the scale's capacity from one of several machines. */
export function HubSelectApplianceScreen() {
  const dispatch = useAppDispatch();
  const { appliancesWash } = useNumberOfWashingAppliance();
  const { unitSymbol } = useMaxCapacityVirtualScale();
  const applianceCommands = useAppSelector(appliancesSlice.selectors.getApplianceCommands);
  // The MAC address of the chosen machine, which is also its key in applianceCommands.
  const [chosen, setChosen] = useState<string>();
  // Looked up again on each render rather than kept with the choice, so it follows the store if
  // the machine's programs change meanwhile. Undefined disables the save button.
  const chosenCapacity = chosen === undefined ? undefined : capacityOf(applianceCommands[chosen]);

  // A machine whose programs give no capacity stays in the list, but disabled and with a reason. A
  // nickname that is missing or only spaces gives way to the translated name of the type.
  const choices = appliancesWash.map(({ macAddress, nickName, applianceTypeName: type }) => {
    const capacity = capacityOf(applianceCommands[macAddress]);
    return {
      value: macAddress,
      label: nickName?.trim() || translate(`${type}.NAME`),
      description: capacity ? massText(capacity, unitSymbol) : NO_VALUE,
      picture: <ApplianceDrawing type={type} size={56} isStill />,
      disabledReason: capacity ? undefined : translate('HUBS.VIRTUAL_SCALE.CAPACITY_UNKNOWN'),
    };
  });
  // The check narrows the type for the dispatch, which must get grams and not the converted
  // figure.
  const updateMaxCapacity = () => {
    if (chosenCapacity) dispatch(hubsSlice.actions.setMaxCapacityVirtualScaleWidget(chosenCapacity));
    NavigationService.goBack();
  };

  return (
    <PageFrame
      title={translate('HUBS.CAPACITY.TITLE')}
      subtitle={translate('HUBS.VIRTUAL_SCALE.WHICH_APPLIANCE')}
      buttons={{
        buttonPrimary: {
          label: translate('BLOCKS.DRAFT.SAVE'),
          isDisabled: !chosenCapacity,
          disabledReason: translate('BLOCKS.FLOW.ANSWER_FIRST'),
          onPress: updateMaxCapacity,
          testID: 'save',
        },
        buttonGhost: {
          label: translate('HUBS.VIRTUAL_SCALE.OTHER_CAPACITY'),
          // Replacing this screen, rather than opening another on top, means that going back from
          // there doesn't return to this choice.
          onPress: () => NavigationService.replace('HubLoadCapacitySelect'),
        },
      }}
    >
      <OneChoice choices={choices} value={chosen} onChange={setChosen} />
    </PageFrame>
  );
}
