import { useState } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { Popup } from '@/_shared/design-system/components/popup/Popup';
import { useAppDispatch } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { useSetting } from '@/appliances/hooks/useSetting';
import { useOutOfReachReason } from '../../../components/useOutOfReachReason';
import { setAwParameters } from '../setAwParameters';
import { useModesInForce } from '../useModesInForce';

const dataOptions = [
  { type: 'dhwPriorityStatus', name: 'PRIORITY', icon: 'icon.hvac.dhw-prio' },
  { type: 'fastDhw', name: 'FAST', icon: 'icon.hvac.fast-dhw' },
] as const;

interface OptionProps {
  option: (typeof dataOptions)[number];
  disabledReason: string | undefined;
  /** Asks before it's switched off. */
  onSwitchOff?: () => void;
}

function Option({ option: { type, name, icon }, disabledReason, onSwitchOff }: OptionProps) {
  const { value, state, choose } = useSetting(type);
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
      testID={type}
    />
  );
}

/** Hot water before the rooms, and hot water as fast as it goes. */
export function WaterOptions() {
  const dispatch = useAppDispatch();
  const outOfReach = useOutOfReachReason();
  const { onGoingHolidayMode } = useModesInForce();
  const [isAsking, setIsAsking] = useState(false);
  const [priority, fast] = dataOptions;
  const close = () => setIsAsking(false);
  return (
    <>
      <List.Item>
        <Option option={priority} disabledReason={outOfReach} onSwitchOff={() => setIsAsking(true)} />
        <Option
          option={fast}
          disabledReason={outOfReach ?? (onGoingHolidayMode ? translate('ATW.DHW_DETAIL.ON_HOLIDAY') : undefined)}
        />
      </List.Item>
      <Popup.Standard
        isVisible={isAsking}
        contents={[
          {
            title: translate('ATW.DHW_DETAIL.DISABLE_DHW.TITLE'),
            description: translate('ATW.DHW_DETAIL.DISABLE_DHW.DESCRIPTION'),
          },
        ]}
        primaryButton={{
          label: translate('GLOBALS.GENERAL.CONFIRM'),
          variant: 'primaryNeutral',
          onPress: () => {
            close();
            dispatch(setAwParameters({ dhwPriorityStatus: '0', sterilizationMode: '0' }));
          },
          testID: 'priority-off',
        }}
        ghostButton={{ label: translate('GLOBALS.GENERAL.CANCEL'), onPress: close }}
        onCloseHandler={close}
      />
    </>
  );
}
