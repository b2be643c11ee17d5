/*
 * Edits the weekly reminder of one favourite as a draft that is only sent on saving. The draft
 * starts from the reminder that comes with the route's favourite, or from defaults if there is
 * none, and holds a switch, the weekdays and a time. Saving goes through useChange and ends in an
 * update or a delete, depending on the switch. The time drawer's visibility is kept apart from the
 * draft, so opening the drawer changes nothing that would be saved.
 */
import { useState } from 'react';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { TimeDrawer } from '@/_shared/blocks/option-drawer/TimeDrawer';
import { WeekdayPicker } from '@/_shared/blocks/schedule/WeekdayPicker';
import { Item } from '@/_shared/design-system/components/items/Item';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useLoader } from '@/_shared/kuv-ui/components/loader/useLoader';
import { timeText, weekdayOf } from '@/app/core/dates';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { localTimeOf, weeklyReminder } from '@/appliances/favourites/model/Reminder';
import { useChange } from '@/appliances/hooks/useChange';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';

const { updateFavoriteReminder, deleteFavoriteReminder } = appliancesSlice.actions;

/** On which days and when a person is reminded of a favourite. */
export function FavouriteReminderScreen() {
  const { favourite } = useKuvRoute<'FavouriteReminder'>().params;
  const known = favourite.reminder;
  const isDemo = useAppSelector(demoSlice.selectors.getIsDemoMode);
  // Read once on mount, so the default day stays the same if the page is still open past midnight.
  const [today] = useState(() => weekdayOf(new Date()));
  // The switch starts on even without a known reminder: someone who opens the page on a Tuesday is
  // offered Tuesday at 18:00.
  const draft = useDraft({ isOn: true, days: known?.days ?? [today], time: known ? localTimeOf(known) : '18:00' });
  const { isOn, days, time } = draft.values;
  const [isPickingTime, setIsPickingTime] = useState(false);
  // Built on each render, even from an empty choice of days; that case is reported as the draft's
  // problem below.
  const reminder = weeklyReminder(days, time);
  const { submit, isSaving, hasFailed } = useChange({
    change: 'reminder',
    isLoading: useLoader('setFavoriteCommand'),
    // Outside the demo the favourite opens again by itself, with what the cloud knows of it now.
    onSaved() {
      // In the demo the changed favourite is handed back by hand. Going back comes first, because
      // the new params belong to the favourite's page and not to this one. With the switch off,
      // the reminder is set to undefined, which makes that page show its "off" row.
      if (!isDemo) return;
      NavigationService.goBack();
      NavigationService.setParams<'ProgramCycleDetails'>({
        selectedCommandValues: { ...favourite, reminder: isOn ? reminder : undefined },
      });
    },
  });

  const favoriteId = favourite.id;
  // Switched on, the whole reminder is sent, for a first one as well as for a changed one.
  // Switched off, it's deleted by its own id, or by the favourite's id if no reminder was known.
  const save = () =>
    isOn
      ? submit(updateFavoriteReminder({ id: favoriteId, favoriteId, data: reminder }))
      : submit(deleteFavoriteReminder({ reminderId: known?.id ?? favoriteId, favoriteId }));

  return (
    <DraftPage
      title={translate('APPLIANCE_DASHBOARD.REMINDER')}
      subtitle={favourite.favouriteName}
      draft={draft}
      problem={isOn && days.length === 0 ? translate('BLOCKS.SCHEDULE.CHOOSE_DAY') : undefined}
      onSave={save}
      isSaving={isSaving}
      hasFailed={hasFailed}
    >
      <Item.Semantic
        title={translate('APPLIANCE_DASHBOARD.REMIND_ME')}
        interactionType="toggle"
        isSelected={isOn}
        onPress={() => draft.change({ isOn: !isOn })}
      />
      {isOn && (
        <>
          <PageSection title={translate('APPLIANCE_DASHBOARD.DAYS')}>
            <WeekdayPicker days={days} onChange={(chosen) => draft.change({ days: chosen })} />
          </PageSection>
          <Item.Semantic
            title={translate('APPLIANCE_DASHBOARD.TIME')}
            feedback={{ label: timeText(time) }}
            interactionType="navigation"
            onPress={() => setIsPickingTime(true)}
          />
          <TimeDrawer
            isVisible={isPickingTime}
            title={translate('APPLIANCE_DASHBOARD.TIME')}
            value={time}
            minuteStep={5}
            onConfirm={(picked) => draft.change({ time: picked })}
            onClose={() => setIsPickingTime(false)}
          />
        </>
      )}
    </DraftPage>
  );
}
