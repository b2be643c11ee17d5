/*
 * Fills `ModePage` for each mode. Weather and habits do little more than name theirs, while
 * shopping adds the chosen places and days, and warns if the mode is on but can't work for this
 * refrigerator. At most one warning is shown, and the one about the location comes first.
 */
import { useChange } from '@/_shared/blocks/change/useChange';
import { NotSavedNote } from '@/_shared/blocks/draft-page/NotSavedNote';
import { InfoBoxStandalone } from '@/_shared/design-system/components/charts/InfoBoxStandalone';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { refrigeratorSlice } from '../../state/refrigeratorSlice';
import { useLocationRemedy } from '../consent/useLocationRemedy';
import { getIsAnotherWatched } from '../getIsAnotherWatched';
import { allowsShopping } from '../model/locationAccess';
import { useProfileHabitPermission } from '../useProfileHabitPermission';
import { ModePage } from './ModePage';
import { ShoppingHabitOverview } from './ShoppingHabitOverview';

const { actions, selectors } = refrigeratorSlice;

function LocationNote() {
  const { description, button } = useLocationRemedy();
  return (
    <InfoBoxStandalone
      type="warning"
      title={translate('REF.PROACTIVE.SHOPPING.NOT_WATCHING')}
      description={translate(description)}
      button={button}
    />
  );
}

function AnotherWatchedNote() {
  const profile = useAppSelector(selectors.habitProfileInfo);
  const { submit, outcome } = useChange();
  return (
    <>
      <InfoBoxStandalone
        type="warning"
        title={translate('REF.PROACTIVE.WATCHING_ANOTHER')}
        description={translate('REF.PROACTIVE.SHOPPING.ONLY_ONE')}
        button={{
          label: translate('REF.PROACTIVE.SHOPPING.COOL_THIS_ONE'),
          // The profile is sent unchanged. The effect lies in the save itself, after which
          // `habitProfileSaved` gets the id of the refrigerator that it was made for.
          onPress: () => submit(actions.saveProfileHabitInfo(profile)),
        }}
      />
      <NotSavedNote outcome={outcome} />
    </>
  );
}

export function ShoppingBasedTemperature() {
  const { enabled, shoppingPlaces, shoppingDays } = useAppSelector(selectors.habitProfileInfo);
  // With 0 checks nothing is known about the location yet, so no warning appears. After a check,
  // even a granted permission counts as blind if the accuracy is `reduced` or the location service
  // is off.
  const isBlind = useAppSelector(
    (state) => selectors.getLocationChecks(state) > 0 && !allowsShopping(selectors.getLocationAccess(state)),
  );
  const isAnotherWatched = useAppSelector(getIsAnotherWatched);
  useProfileHabitPermission();
  return (
    <ModePage
      mode="SHOPPING"
      note={enabled && (isBlind ? <LocationNote /> : isAnotherWatched && <AnotherWatchedNote />)}
    >
      <ShoppingHabitOverview
        places={shoppingPlaces}
        days={shoppingDays}
        onChangePlaces={() => NavigationService.navigate('ProfileHabitRefrigerator')}
        onChangeDays={() => NavigationService.navigate('ProfileHabitQuestionTwoRefrigerator')}
      />
    </ModePage>
  );
}

/**
 * Uses the same permission hook as the shopping page, but passes no note to the page.
 */
export function WeatherBasedTemperature() {
  useProfileHabitPermission();
  return <ModePage mode="WEATHER" />;
}

export const HabitsBasedTemperature = () => <ModePage mode="HABITS" />;
