import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { translate } from '@/app/core/translate';
import type { WineBottle } from '@/services/model/records/wineRecords';
import type { BottleDraft } from '../model/bottleDraft';
import type { ZonePlan } from '../useZonePlan';
import { BottleDetailsForm } from './BottleDetailsForm';
import { EditBottleHeader } from './EditBottleHeader';
import { InventoryField } from './InventoryField';
import { PairingRows } from './PairingRows';
import { RatingBlock } from './RatingBlock';
import { ZoneChoice } from './ZoneChoice';

interface BottleEditorPanelProps {
  wine: Partial<WineBottle>;
  draft: BottleDraft;
  onChange: (changed: Partial<BottleDraft>) => void;
  /** The rating service knows the wine, so type, country and grapes can't be edited. */
  isKnown: boolean;
  isAdding: boolean;
  /** When adding a wine that is already in the list, the number of its bottles there. */
  present?: number;
  /** Undefined for a list without an appliance. */
  plan?: ZonePlan;
}

/** All fields of a bottle. */
export function BottleEditorPanel({ wine, draft, onChange, isKnown, isAdding, present, plan }: BottleEditorPanelProps) {
  return (
    <>
      <EditBottleHeader
        draft={draft}
        onChange={onChange}
        isKnown={isKnown}
        fewestBottles={isAdding ? 1 : 0}
        present={present}
      />
      {!isKnown && <BottleDetailsForm draft={draft} onChange={onChange} />}
      {isKnown && draft.grapes !== '' && (
        <List.Item>
          <Item.Info title={translate('WC.EDIT_BOTTLE_TAB_WINE_TRAITS.GRAPES')} description={draft.grapes} />
        </List.Item>
      )}
      {plan && <ZoneChoice plan={plan} onChange={onChange} />}
      <InventoryField tags={draft.tags} onChange={(tags) => onChange({ tags })} />
      <RatingBlock
        userRating={draft.userRating}
        rating={isKnown ? (wine.rating ?? 0) : undefined}
        onChange={(userRating) => onChange({ userRating })}
      />
      <PairingRows foods={wine.foods ?? []} />
    </>
  );
}
