/*
 * Draws one learnt duration as a row that can be ticked, with the usual time as the description
 * and the person's own time as the feedback. The row holds no selection itself: the parent passes
 * isSelected and changes it in onPress.
 */
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { ItemFrame } from '@/_shared/design-system/components/items/ItemFrame';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { ItemCore } from '@/_shared/design-system/components/lists/ItemCore';
import { hoursAndMinutes } from '@/app/core/durations';
import { useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { getStartProgram } from '@/appliances/state/activeAppliance';
import { contentPicture } from '@/media/pictures/model/contentPicture';
import type { PersonalDuration } from '@/services/model/records/Recipe';
import { cleanStringFromNonNumericCharacter, findElementByRecipeID } from './model/recipeIds';

interface DurationRowProps {
  item: PersonalDuration;
  /**
   * Sets both the drawn checkbox and the state that screen readers announce, as the frame is the
   * pressable part and the icon is just a picture.
   */
  isSelected: boolean;
  onPress: () => void;
}

export function DurationRow({ item, isSelected, onPress }: DurationRowProps) {
  // The id is reduced to its number before the program is looked up: "09#OV" becomes "9" and finds
  // the program whose recipeId is 9. If there is neither a title nor such a program, the row is
  // called DURATIONS.UNNAMED.
  const { id, image, duration, defaultDuration, probe } = item;
  // Without a title, the program's name is shown.
  const programName = useAppSelector(
    (state) => findElementByRecipeID(getStartProgram(state), cleanStringFromNonNumericCharacter(id))?.programName,
  );
  // The probe's note is added to this text, since it belongs to the description and not to the
  // person's own time.
  const usual = translate('DURATIONS.USUAL', { time: hoursAndMinutes(defaultDuration) });
  return (
    <ItemFrame
      onPress={onPress}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSelected }}
      testID={`duration-${id}`}
    >
      <Picture source={contentPicture('recipe', image)} width={64} height={64} borderRadius={12} />
      <ItemCore
        title={translate(item.title ?? programName ?? 'DURATIONS.UNNAMED')}
        description={probe ? `${usual} · ${translate('IH.COMMON.WITH_PROBE')}` : usual}
        feedback={{ label: translate('DURATIONS.YOURS', { time: hoursAndMinutes(duration) }) }}
      />
      <IconMonochrome
        name={isSelected ? 'icon.common.icon-checkbox-filled' : 'icon.common.icon-checkbox-blank'}
        size="sm"
        colorKey={isSelected ? 'kuv_sem_color_accent_primary' : undefined}
      />
    </ItemFrame>
  );
}
