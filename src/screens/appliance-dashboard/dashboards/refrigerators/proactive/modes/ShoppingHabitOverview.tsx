/*
 * Shows the chosen supermarkets and shopping days in two sections, each closed by a link that
 * hands control back through a callback. It keeps no state and dispatches nothing: the caller
 * passes the places and days in and decides what a change leads to. Texts travel as keys and are
 * translated where they are rendered.
 */
import { Box } from '@/_shared/design-system/components/Box';
import { Button } from '@/_shared/design-system/components/button/Button';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';
import type { ShoppingDay, SuperMarketPlace } from '@/services/model/records/HabitProfile';
import { isChosen } from '../model/shoppingDays';

interface ShoppingHabitOverviewProps {
  places: readonly SuperMarketPlace[];
  days: readonly ShoppingDay[];
  onChangePlaces: () => void;
  onChangeDays: () => void;
}

/**
 * The last branch is reached by a day with morning false, whatever its evening flag is. A day with
 * neither part would therefore read as evening, which is why the list below filters with isChosen
 * before it calls this. For example, morning true and evening false gives the MORNING key.
 */
function partsOf({ morning, evening }: ShoppingDay) {
  if (morning && evening) return 'REF.PROFILE_HABIT.MORNING_AND_EVENING';
  return morning ? 'REF.PROFILE_HABIT.MORNING' : 'REF.PROFILE_HABIT.EVENING';
}

const Change = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Box alignItems="flex-end">
    <Button.Link label={translate(label)} onPress={onPress} />
  </Box>
);

/** The person's supermarkets and shopping days. */
export const ShoppingHabitOverview = ({ places, days, onChangePlaces, onChangeDays }: ShoppingHabitOverviewProps) => (
  <>
    <PageSection title={translate('REF.PROFILE_HABIT.YOUR_SUPERMARKETS')}>
      <List.Item>
        {places.map(({ place_id, name, vicinity }) => (
          <Item.Info
            key={place_id}
            title={name}
            description={vicinity}
            leadingIcon={{ iconMonochromeName: GlyphMap['geolocation-marker'] }}
          />
        ))}
      </List.Item>
      <Change label="REF.PROFILE_HABIT.CHANGE_SUPERMARKETS" onPress={onChangePlaces} />
    </PageSection>
    <PageSection title={translate('REF.PROFILE_HABIT.YOUR_DAYS')}>
      <List.Item>
        {days.filter(isChosen).map((day) => (
          <Item.Inline key={day.name} title={translate(day.name)} feedback={translate(partsOf(day))} />
        ))}
      </List.Item>
      <Change label="REF.PROFILE_HABIT.CHANGE_DAYS" onPress={onChangeDays} />
    </PageSection>
  </>
);
