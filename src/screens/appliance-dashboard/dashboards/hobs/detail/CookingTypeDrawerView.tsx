/*
 * Shows one drawer with either of two contents, chosen by kind: a picker for the minutes, or a
 * toggle with a wheel for the core's temperature. OptionDrawer passes down the value that is being
 * tried, and the controls hand changes back through its onChange. Both kinds use a plain number,
 * so the caller has to know which kind is open to interpret a confirmed value.
 */
import { OptionDrawer } from '@/_shared/blocks/option-drawer/OptionDrawer';
import { Item } from '@/_shared/design-system/components/items/Item';
import { translate } from '@/app/core/translate';
import { HobProbe } from '@/generated/icons/hob';
import { USUAL_CORE } from '../../ovens/model/vocabulary';
import { DurationPicker } from '../../ovens/options/DurationPicker';
import { ProbeWheel } from '../manual/ProbeWheel';
import { CookingTypeDrawer } from '../model/cookingDetail';

interface CookingTypeDrawerViewProps {
  kind: CookingTypeDrawer;
  isVisible: boolean;
  /** The duration in minutes, or the probe's target temperature; 0 means without the probe. */
  value: number;
  /**
   * Limits the duration picker only, which starts at 1 minute.
   */
  maxMinutes: number;
  /**
   * For the probe, 0 is a real choice and not a missing value: the toggle switches between 0 and
   * USUAL_CORE, and the wheel is hidden at 0.
   */
  onConfirm: (value: number) => void;
  onClose: () => void;
}

/** Selects what ends the cooking: a duration, or the probe's temperature. */
export function CookingTypeDrawerView({ kind, maxMinutes, ...drawer }: CookingTypeDrawerViewProps) {
  const isTime = kind === CookingTypeDrawer.TIME;
  return (
    <OptionDrawer
      {...drawer}
      title={translate(isTime ? 'IH.DETAIL.TIMER' : 'IH.DETAIL.PROBE')}
      description={translate(isTime ? 'IH.POWER_TIME.ENDS_BY_TIME' : 'IH.POWER_TIME.ENDS_BY_PROBE')}
      information={isTime ? undefined : [{ description: translate('IH.DETAIL.PROBE_INFO') }]}
    >
      {(tried, onChange) =>
        isTime ? (
          <DurationPicker value={tried ?? 1} onChange={onChange} range={{ min: 1, max: maxMinutes, step: 1 }} />
        ) : (
          <>
            <Item.Semantic
              title={translate('IH.COMMON.WITH_PROBE')}
              leadingIcon={{ iconMonochromeName: HobProbe }}
              interactionType="toggle"
              isSelected={!!tried}
              onPress={() => onChange(tried ? 0 : USUAL_CORE)}
              testID="with-probe"
            />
            {!!tried && <ProbeWheel value={tried} onChange={onChange} />}
          </>
        )
      }
    </OptionDrawer>
  );
}
