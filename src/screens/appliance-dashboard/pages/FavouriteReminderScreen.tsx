import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chips } from '@/_shared/design-system/components/input/Chips';
import { Inputs } from '@/_shared/design-system/components/input/Inputs';
import { Item } from '@/_shared/design-system/components/items/Item';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useLoader } from '@/_shared/kuv-ui/components/loader/useLoader';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { useKuvRoute } from '@/app/core/useKuvRoute';
import { localTimeOf, weeklyReminder } from '@/appliances/favourites/model/Reminder';
import { useChange } from '@/appliances/hooks/useChange';
import type { FavoriteCommand } from '@/appliances/model/appliancesEndpoints';
import { appliancesSlice } from '@/appliances/state/appliancesSlice';
import { demoSlice } from '@/appliances/state/demoSlice';
import { FailureNote } from '../components/FailureNote';
import { weekdays } from '../model/reminderText';

const { updateFavoriteReminder, deleteFavoriteReminder } = appliancesSlice.actions;

const HALF_HOURS = Array.from({ length: 48 }, (_, index) => {
  const time = `${String(Math.floor(index / 2)).padStart(2, '0')}:${index % 2 ? '30' : '00'}`;
  return { id: time, label: time };
});

/** Monday is 0. */
const today = () => (new Date().getDay() + 6) % 7;

/** On which days and when a person is reminded of a favourite. */
export function FavouriteReminderScreen() {
  const { favourite } = useKuvRoute<{ favourite: FavoriteCommand }>().params;
  const known = favourite?.reminder;
  const isDemo = useAppSelector(demoSlice.selectors.getIsDemoMode);
  const [isOn, setIsOn] = useState(true);
  const [days, setDays] = useState<readonly number[]>(() => known?.days ?? [today()]);
  const [time, setTime] = useState(known ? localTimeOf(known) : '18:00');
  const reminder = weeklyReminder(days, time);
  const { submit, isSaving, hasFailed } = useChange({
    change: 'reminder',
    isLoading: useLoader('setFavoriteCommand'),
    // Outside the demo the favourite opens again by itself, with what the cloud knows of it now.
    onSaved() {
      if (!isDemo) return;
      NavigationService.goBack();
      NavigationService.setParams({ selectedCommandValues: { ...favourite, reminder: isOn ? reminder : undefined } });
    },
  });

  const favoriteId = favourite?.id;
  const save = () =>
    isOn
      ? submit(updateFavoriteReminder({ id: favoriteId, favoriteId, data: reminder }))
      : submit(deleteFavoriteReminder({ reminderId: known?.id ?? favoriteId, favoriteId }));
  const toggle = (day: number) =>
    setDays(days.includes(day) ? days.filter((other) => other !== day) : [...days, day].sort((a, b) => a - b));

  return (
    <PageFrame
      title={translate('APPLIANCE_DASHBOARD.REMINDER')}
      subtitle={favourite?.favouriteName}
      buttons={{
        buttonPrimary: {
          label: translate('APPLIANCE_DASHBOARD.SAVE'),
          variant: 'primaryBrand',
          isDisabled: isOn && days.length === 0,
          isLoading: isSaving,
          onPress: save,
          testID: 'save',
        },
      }}
    >
      <FailureNote isVisible={hasFailed} />
      <Item.Semantic
        title={translate('APPLIANCE_DASHBOARD.REMIND_ME')}
        interactionType="toggle"
        isSelected={isOn}
        onPress={() => setIsOn(!isOn)}
      />
      {isOn && (
        <>
          <PageSection title={translate('APPLIANCE_DASHBOARD.DAYS')}>
            <View style={styles.days}>
              {weekdays('short').map((name, day) => (
                <Chips key={name} label={name} isSelected={days.includes(day)} onPress={() => toggle(day)} />
              ))}
            </View>
          </PageSection>
          <Inputs.Dropdown
            label={translate('APPLIANCE_DASHBOARD.TIME')}
            options={HALF_HOURS.some(({ id }) => id === time) ? HALF_HOURS : [{ id: time, label: time }, ...HALF_HOURS]}
            selectedId={time}
            onSelect={({ id }) => setTime(id)}
          />
        </>
      )}
    </PageFrame>
  );
}

const styles = StyleSheet.create({ days: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
