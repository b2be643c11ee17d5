/*
 * Shows two toggles for hot water, each bound to one parameter through useSetting. A press
 * normally flips that parameter at once. Priority is the exception: switching it off opens a
 * dialog first, and the confirmed answer sends its own command instead of going through the
 * toggle.
 */
import { useState } from 'react';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useSetting } from '@/appliances/hooks/useSetting';
import { useOutOfReachReason } from '../../../components/useOutOfReachReason';
import { setAwParameters } from '../setAwParameters';
import { useModesInForce } from '../useModesInForce';

/**
 * As a constant tuple it keeps the literal names, from which the text keys are built: 'FAST' gives
 * ATW.DHW_DETAIL.FAST.TITLE.
 */
const dataOptions = [
  { type: 'dhwPriorityStatus', name: 'PRIORITY', icon: 'icon.hvac.dhw-prio' },
  { type: 'fastDhw', name: 'FAST', icon: 'icon.hvac.fast-dhw' },
] as const;

/**
 * Taken by position, so reordering dataOptions would swap the two names.
 */
export const [priority, fastHotWater] = dataOptions;

interface WaterOptionProps {
  option: (typeof dataOptions)[number];
  /**
   * A text both disables the toggle and explains why; undefined leaves it enabled.
   */
  disabledReason: string | undefined;
  /** Asks for confirmation before it's switched off. */
  onSwitchOff?: () => void;
  testID?: string;
}

/**
 * If onSwitchOff is given, it replaces the change to 0, so the caller has to send that itself.
 * Switching on goes straight to choose(1).
 */
export function WaterOption({ option, disabledReason, onSwitchOff, testID = option.type }: WaterOptionProps) {
  const { type, name, icon } = option;
  const { value, state, choose } = useSetting(type);
  // A value that isn't known yet counts as off, so a press then asks for 1.
  const isOn = value === '1';
  return (
    <Item.Semantic
      title={translate(`ATW.DHW_DETAIL.${name}.TITLE`)}
      description={translate(`ATW.DHW_DETAIL.${name}.DESCRIPTION`)}
      leadingIcon={{ iconMonochromeName: icon }}
      interactionType="toggle"
      isSelected={isOn}
      state={state}
      isEnabledByChildren={!disabledReason}
      disabledReason={disabledReason}
      onPress={() => (isOn && onSwitchOff ? onSwitchOff() : choose(isOn ? 0 : 1))}
      testID={testID}
    />
  );
}

/** The options for giving hot water priority over rooms, and for heating it as fast as possible. */
export function WaterOptions() {
  const dispatch = useAppDispatch();
  // Being out of reach comes before the holiday as the reason shown, and it's the only one of the
  // two that blocks priority.
  const outOfReach = useOutOfReachReason();
  const { onGoingHolidayMode } = useModesInForce();
  const [isAsking, setIsAsking] = useState(false);
  return (
    <>
      <List.Item>
        <WaterOption option={priority} disabledReason={outOfReach} onSwitchOff={() => setIsAsking(true)} />
        <WaterOption
          option={fastHotWater}
          disabledReason={outOfReach ?? (onGoingHolidayMode ? translate('ATW.DHW_DETAIL.ON_HOLIDAY') : undefined)}
        />
      </List.Item>
      <QuestionDialog
        isVisible={isAsking}
        title={translate('ATW.DHW_DETAIL.DISABLE_DHW.TITLE')}
        description={translate('ATW.DHW_DETAIL.DISABLE_DHW.DESCRIPTION')}
        button={{ label: translate('GLOBALS.GENERAL.CONFIRM'), testID: 'priority-off' }}
        onAnswer={(isConfirmed) => {
          setIsAsking(false);
          // Giving up priority also ends sterilisation, and both go out in one command. Declining
          // sends nothing, so the toggle stays on.
          if (isConfirmed) dispatch(setAwParameters({ dhwPriorityStatus: '0', sterilizationMode: '0' }));
        }}
      />
    </>
  );
}
