/*
 * Renders up to two toggles that write to the open draft: smart drying, kept in ironRemindStatus,
 * and the switch against creases, whose state and change come ready from antiCreaseOf. A
 * lockedReason disables both. A toggle that isn't available is left out, and without either
 * nothing is rendered, not even the list item around them.
 */
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { ListItem } from '@/_shared/design-system/components/items/ListItem';
import { useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Screen } from '@/app/core/Screen';
import { translate } from '@/app/core/translate';
import { isTD } from '@/appliances/model/ApplianceType';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { otherText } from '../../engine/model/labels/textKeys';
import { antiCreaseOf } from '../../engine/model/tresk/payloadRules';
import { isOn, OFF, ON } from '../../engine/model/values';
import { SMART_AI_POPUP } from '../../start/smart-ai/model/smartAiPopup';
import type { Options } from '../hooks/useOptions';
import { detailText } from '../model/detailText';

/** The dry level that leaves laundry damp for ironing. Smart drying has nothing to adapt there. */
const READY_TO_IRON = '12';

/**
 * ProgramDetailTreskScreen passes these keys to MoreOptionsContainerView as already placed, so an
 * option that gets a switch here belongs in this list too.
 */
export const TRESK_SWITCHES = ['ironRemindStatus', 'permanentPressStatus', 'antiCreaseTime'];

function SmartAiSwitch({ options }: { options: Options }) {
  const { open, lockedReason } = options;
  const { ironRemindStatus, dryLevelAllowed } = open.draft.command.parameters;
  const isSmartAiInfoHidden = useAppSelector((state) => popupsSlice.selectors.getPopup(state, SMART_AI_POPUP));
  const isRuledOut = dryLevelAllowed === READY_TO_IRON;
  // With ironRemindStatus on and a dry level of '12' the switch shows as off and is disabled,
  // while the draft keeps its stored status. At another level the same status shows as on.
  const isSmartAiActive = isOn(ironRemindStatus) && !isRuledOut;
  // A lock that covers all options is named before the conflict with the dry level.
  const disabledReason = lockedReason ?? (isRuledOut ? detailText('OPTION_IN_CONFLICT') : undefined);

  function press() {
    // Unless the popup's state says that the information is hidden, a press opens that screen and
    // leaves the draft as it is. Otherwise the new value is the opposite of what the switch shows.
    if (isSmartAiInfoHidden) open.change({ ironRemindStatus: isSmartAiActive ? OFF : ON });
    else NavigationService.navigate(Screen.SmartAiInfo);
  }

  return (
    <ItemSemantic
      title={translate(otherText('SMART_AI'))}
      description={translate(otherText('SMART_AI_DESCRIPTION'))}
      leadingIcon={{ iconMonochromeName: 'icon.cross.ai' }}
      interactionType="toggle"
      isSelected={isSmartAiActive}
      isEnabledByChildren={!disabledReason}
      disabledReason={disabledReason}
      onPress={press}
      testID="option-ironRemindStatus"
    />
  );
}

/** Smart drying, and the one switch against creases, which dryers call Tamblo Vire. */
export function TreskSwitches({ options }: { options: Options }) {
  const { open, lockedReason } = options;
  const hasSmartAi = open.draft.command.parametersUIScreen.ironRemindStatus?.isVisible;
  // What the switch shows and what a press changes come from the same reading of the draft, so
  // 'toggled' is handed to open.change as it is.
  const antiCrease = antiCreaseOf(open.draft);
  const [title, description] = isTD(open.cycle.type)
    ? [detailText('ADD_TAMBLO_VIRE'), detailText('ADD_TAMBLO_VIRE_DESCRIPTION')]
    : [translate(otherText('TUMBLING')), translate(otherText('TUMBLING_DESCRIPTION'))];
  if (!hasSmartAi && !antiCrease.isAvailable) return null;

  return (
    <ListItem>
      {hasSmartAi && <SmartAiSwitch options={options} />}
      {antiCrease.isAvailable && (
        <ItemSemantic
          title={title}
          description={description}
          leadingIcon={{ iconMonochromeName: 'icon.wash.spin' }}
          interactionType="toggle"
          isSelected={antiCrease.isOn}
          isEnabledByChildren={!lockedReason}
          disabledReason={lockedReason}
          onPress={() => open.change(antiCrease.toggled)}
          testID="option-antiCrease"
        />
      )}
    </ListItem>
  );
}
