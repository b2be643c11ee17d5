/*
 * Shows a toggle and a choice of durations, and sends them as parameters of the heat pump. The
 * toggle starts turbo mode with the duration selected at that moment. Picking a duration sends it
 * at once while turbo mode runs; otherwise it's only kept in local state until the toggle is used.
 */
import { useState } from 'react';
import { SegmentedControl } from '@/_shared/blocks/segmented-control/SegmentedControl';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PagePicture } from '@/_shared/design-system/components/page/PagePicture';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { hoursAndMinutes } from '@/app/core/durations';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { numberOf } from '@/app/core/units';
import { useParameter } from '@/appliances/hooks/useParameter';
import { useSetting } from '@/appliances/hooks/useSetting';
import { getSettingsSetParameters } from '@/appliances/state/activeAppliance';
import { ReachNotice } from '../ReachNotice';
import { setAwParameters } from '../setAwParameters';
import { useKnown } from '../useKnown';

/** The settings of turbo mode. */
export function TurboMode() {
  const dispatch = useAppDispatch();
  const turbo = useSetting('turboMode');
  const duration = useSetting('turboDuration');
  // A value that hasn't been read counts as off.
  const isOn = turbo.value === '1';
  // With zero or no minutes left, the row has no description.
  const minutesLeft = numberOf(useParameter('turboTimeLeft'));
  const durations = useAppSelector((state) => getSettingsSetParameters(state)?.parameters?.turboDuration?.enumValues);
  const [chosen, setChosen] = useState<string>();
  // The choice made on this page wins over the reported value, and '60' is used if there is
  // neither. With '30' reported and '90' chosen, the result is '90', and it stays so while the
  // page is mounted.
  const turboDuration = chosen ?? duration.value ?? '60';

  // Decides whether the duration may go into the command at all.
  const hasDuration = useKnown(['turboDuration']).length > 0;

  // Spreading `false` adds nothing: '90' gives turboMode '1' with turboDuration '90' if the
  // duration is known, otherwise turboMode '1' alone.
  const start = (minutes: string) =>
    dispatch(setAwParameters({ turboMode: '1', ...(hasDuration && { turboDuration: minutes }) }));
  // Passes the minutes on directly, because `turboDuration` still holds the previous choice until
  // the next render.
  function choose(minutes: string) {
    setChosen(minutes);
    if (isOn) start(minutes);
  }

  return (
    <PageFrame subtitle={translate('ATW.TURBO.DESCRIPTION')}>
      <ReachNotice />
      <PagePicture name="heat-pump-turbo" />
      <List.Item>
        <Item.Semantic
          interactionType="toggle"
          title={translate('ATW.TURBO.TITLE')}
          description={
            isOn && minutesLeft ? translate('ATW.TURBO.LEFT', { time: hoursAndMinutes(minutesLeft) }) : undefined
          }
          isSelected={isOn}
          state={turbo.state ?? duration.state}
          onPress={() => (isOn ? dispatch(setAwParameters({ turboMode: '0' })) : start(turboDuration))}
          testID="turbo-mode"
        />
      </List.Item>
      {!!durations?.length && (
        <PageSection title={translate('ATW.TURBO.DURATION')}>
          <SegmentedControl
            accessibilityLabel={translate('ATW.TURBO.DURATION')}
            segments={durations.map((minutes) => ({ value: String(minutes), label: hoursAndMinutes(Number(minutes)) }))}
            value={turboDuration}
            onChange={choose}
          />
        </PageSection>
      )}
    </PageFrame>
  );
}
