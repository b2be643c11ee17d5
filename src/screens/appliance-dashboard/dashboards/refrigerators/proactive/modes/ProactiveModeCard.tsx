/*
 * Offers the choice between cooling automatically and asking first, and the time if the mode has
 * one. No setting is kept here: the values come in as props, and a choice leaves through
 * `onChange`, for `ModePage` to merge and save. The only state is whether the time drawer is open.
 */
import { useState } from 'react';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { lazyPart } from '@/_shared/design-system/components/lazyPart';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { timeText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import { useReachesClosedApp } from '@/app/frame/permissions/useReachesClosedApp';
import { RadioMode } from '../model/modes';
import type { ModeSetting } from './modeRows';

/**
 * The dynamic import keeps the drawer's code out of this module.
 */
const TimeDrawer = lazyPart(
  'TimeDrawer',
  async () => (await import('@/_shared/blocks/option-drawer/TimeDrawer')).TimeDrawer,
);

interface ProactiveModeCardProps extends Omit<ModeSetting, 'isOn'> {
  /**
   * Gets only the field that has changed. Pressing the way that is already selected doesn't call
   * it.
   */
  onChange: (change: Partial<ModeSetting>) => void;
  /** If set, nothing can be changed. */
  disabledReason?: string;
}

/** Selects how an active mode works. */
export function ProactiveModeCard({ radioMode, time, onChange, disabledReason }: ProactiveModeCardProps) {
  // Stays false for a mode without a time, as the row that opens the drawer is drawn only if
  // `time` isn't empty.
  const [isPicking, setIsPicking] = useState(false);
  // The text depends on whether the phone can reach a closed app; if not, it's the one for asking
  // only while the app is open. The key is put together here, so a search for
  // `REF.PROACTIVE.MANUAL_ONLY_OPEN` doesn't find this use.
  const asking = `REF.PROACTIVE.MANUAL_${useReachesClosedApp('phone') ? 'DESCRIPTION' : 'ONLY_OPEN'}`;
  const ways = [
    { way: RadioMode.AUTOMATIC, title: 'REF.PROACTIVE.AUTOMATIC', description: 'REF.PROACTIVE.AUTOMATIC_DESCRIPTION' },
    { way: RadioMode.MANUAL, title: 'REF.PROACTIVE.MANUAL', description: asking },
  ];
  return (
    <PageSection title={translate('REF.PROACTIVE.HOW')}>
      <List.Item>
        {ways.map(({ way, title, description }) => (
          <Item.Select
            key={way}
            title={translate(title)}
            description={translate(description)}
            isSelected={way === radioMode}
            isDisabled={!!disabledReason}
            disabledReason={disabledReason}
            onPress={() => way !== radioMode && onChange({ radioMode: way })}
          />
        ))}
        {!!time && (
          <Item.Semantic
            interactionType="navigation"
            title={translate('REF.PROACTIVE.HABITS.TIME')}
            feedback={{ label: timeText(time) }}
            isEnabledByChildren={!disabledReason}
            disabledReason={disabledReason}
            onPress={() => setIsPicking(true)}
          />
        )}
      </List.Item>
      {!!time && (
        <TimeDrawer
          isVisible={isPicking}
          title={translate('REF.PROACTIVE.HABITS.TIME')}
          value={time}
          minuteStep={5}
          onConfirm={(chosen) => onChange({ time: chosen })}
          onClose={() => setIsPicking(false)}
        />
      )}
    </PageSection>
  );
}
