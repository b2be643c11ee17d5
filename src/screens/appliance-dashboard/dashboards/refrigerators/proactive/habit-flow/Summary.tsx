/*
 * Shows the answers before they're saved and lets the person adjust them. The switch and the mode
 * card change the profile in place, while the places and days are changed by jumping back to their
 * steps. Nothing is kept here: each change goes to the caller and comes back as a new profile.
 */
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { translate } from '@/app/core/translate';
import type { HabitProfile } from '@/services/model/records/HabitProfile';
import { RadioMode } from '../model/modes';
import { ProfileHabitStep } from '../model/routes';
import { ProactiveModeCard } from '../modes/ProactiveModeCard';
import { ShoppingHabitOverview } from '../modes/ShoppingHabitOverview';
import { ProactivePicture } from '../ProactivePicture';
import { Question } from './Question';

/**
 * The profile has to be complete, as each field is shown. A change, in contrast, names only the
 * fields that differ.
 */
interface SummaryProps {
  profile: Required<HabitProfile>;
  onChange: (change: Partial<HabitProfile>) => void;
  /**
   * After a jump to the places, the next button leads through the days again before it reaches the
   * summary.
   */
  goTo: (step: number) => void;
}

/**
 * The profile stores the mode as a boolean, which is translated to a RadioMode for the card and
 * back again. Switching the feature off disables the card but leaves the boolean alone, so the
 * earlier mode is there again when it's switched on.
 */
export const Summary = ({ profile, onChange, goTo }: SummaryProps) => (
  <>
    <Question title="REF.PROFILE_HABIT.SUMMARY" />
    <List.Item>
      <Item.Semantic
        interactionType="toggle"
        title={translate('REF.PROACTIVE.COOL_AHEAD')}
        description={translate('REF.PROACTIVE.SHOPPING.SUMMARY')}
        isSelected={profile.enabled}
        onPress={() => onChange({ enabled: !profile.enabled })}
      />
    </List.Item>
    <ProactiveModeCard
      radioMode={profile.automaticProactiveTemperature ? RadioMode.AUTOMATIC : RadioMode.MANUAL}
      disabledReason={profile.enabled ? undefined : translate('REF.PROACTIVE.SWITCH_ON_FIRST')}
      onChange={({ radioMode }) => onChange({ automaticProactiveTemperature: radioMode === RadioMode.AUTOMATIC })}
    />
    <ShoppingHabitOverview
      places={profile.shoppingPlaces}
      days={profile.shoppingDays}
      onChangePlaces={() => goTo(ProfileHabitStep.question_where)}
      onChangeDays={() => goTo(ProfileHabitStep.question_when)}
    />
    <ProactivePicture name="proactive-cooling" />
  </>
);
