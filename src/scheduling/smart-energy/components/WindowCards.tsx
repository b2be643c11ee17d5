/*
 * Shows the two ends of a start window as rows and lets each be changed in its own time drawer.
 * Both the rows and the drawers are drawn from bounds, and the edited type links a pressed row to
 * its drawer. The window itself belongs to the parent: a confirmed time goes out through onChange
 * as a copy with one side replaced.
 */
import { useState } from 'react';
import { TimeDrawer } from '@/_shared/blocks/option-drawer/TimeDrawer';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { timeText } from '@/app/core/dates';
import { translate } from '@/app/core/translate';
import type { StartWindow } from '../model/startWindow';
import { ScheduleType } from '../model/vocabulary';

/**
 * The type serves as key, test id and value of edited, while side picks the field of the window.
 * The const assertion keeps side as the literals 'start' and 'end', which indexing a StartWindow
 * needs.
 */
const bounds = [
  { type: ScheduleType.AFTER, side: 'start', title: 'SMART_ENERGY.PLAN.START_AFTER' },
  { type: ScheduleType.BEFORE, side: 'end', title: 'SMART_ENERGY.PLAN.START_BEFORE' },
] as const;

/** The earliest start and the latest, each with its wheels. */
export function WindowCards({ window, onChange }: { window: StartWindow; onChange: (window: StartWindow) => void }) {
  // Undefined while both drawers are closed.
  const [edited, setEdited] = useState<ScheduleType>();
  return (
    <>
      <List.Item>
        {bounds.map(({ type, side, title }) => (
          <Item.Semantic
            key={type}
            title={translate(title)}
            feedback={{ label: timeText(window[side]) }}
            interactionType="navigation"
            onPress={() => setEdited(type)}
            testID={type}
          />
        ))}
      </List.Item>
      {bounds.map(({ type, side, title }) => (
        <TimeDrawer
          key={type}
          isVisible={edited === type}
          title={translate(title)}
          value={window[side]}
          onConfirm={(time) => onChange({ ...window, [side]: time })}
          onClose={() => setEdited(undefined)}
        />
      ))}
    </>
  );
}
