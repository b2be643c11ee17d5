/*
 * Explains smart drying for the program in the current draft and lets the person switch it, start
 * the program or hide the explanation in future. The outer component fetches the draft and leaves
 * for the dashboard when there is none; the inner one is rendered with a draft at hand. The switch
 * writes to the draft and the checkbox to the popup store, so neither keeps a state of its own.
 */
import { useEffect } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { Checkbox } from '@/_shared/design-system/components/input/Checkbox';
import { ItemSemantic } from '@/_shared/design-system/components/items/ItemSemantic';
import { ListItem } from '@/_shared/design-system/components/items/ListItem';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { showDashboard } from '@/app/frame/navigation/showDashboard';
import { packagedAddress } from '@/media/pictures/model/contentPicture';
import { popupsSlice } from '@/notifications/state/popupsSlice';
import { useProgramActions } from '@/programs/detail/hooks/useProgramActions';
import { otherText } from '@/programs/engine/model/labels/textKeys';
import { isOn, OFF, ON } from '@/programs/engine/model/values';
import { useProgramDraft, type OpenProgram } from '@/programs/engine/useProgramDraft';
import { DryingWeather } from './DryingWeather';
import { SMART_AI_POPUP } from './model/smartAiPopup';

const { hidePopup, showPopup } = popupsSlice.actions;

function SmartAiInfo({ open }: { open: OpenProgram }) {
  const dispatch = useAppDispatch();
  // The popup store holds a mark for a hidden popup, so a truthy value means ticked, and pressing
  // the checkbox dispatches the opposite action.
  const isHidden = useAppSelector((state) => popupsSlice.selectors.getPopup(state, SMART_AI_POPUP));
  const { startButton } = useProgramActions(open, 'smartAi');
  const { programName, parameters } = open.draft.command;
  // ironRemindStatus is the parameter behind the switch. A press changes the draft to the opposite
  // value, which comes back through open.
  const isActive = isOn(parameters.ironRemindStatus);
  return (
    <PageFrame title={translate(otherText('SMART_AI'))} buttons={{ buttonPrimary: startButton }}>
      <Picture source={{ uri: packagedAddress('smart-drying') }} height={200} borderRadius={16} />
      <Typography variant="body_md_regular">{translate('START.SMART_AI.ABOUT')}</Typography>
      <ListItem>
        <ItemSemantic
          title={translate('START.SMART_AI.SWITCH', { program: translate(programName) })}
          leadingIcon={{ iconMonochromeName: 'icon.cross.ai' }}
          interactionType="toggle"
          isSelected={isActive}
          onPress={() => open.change({ ironRemindStatus: isActive ? OFF : ON })}
          testID="smart-ai"
        />
      </ListItem>
      <DryingWeather macAddress={open.draft.draftFor} minutes={open.figures.minutes} />
      <Box>
        <Checkbox
          label={translate('GLOBALS.GENERAL.DONT_SHOW_THIS_MESSAGE_AGAIN')}
          isSelected={isHidden}
          onPress={() => dispatch((isHidden ? showPopup : hidePopup)(SMART_AI_POPUP))}
        />
      </Box>
    </PageFrame>
  );
}

/** What smart drying does for the program that is being prepared, with its switch and the start. */
export function SmartAiInfoScreen() {
  const open = useProgramDraft();
  // The effect depends on this boolean rather than on the draft itself, so it runs when a draft
  // appears or goes and not on every edit.
  const hasProgram = !!open;
  useEffect(() => {
    if (!hasProgram) showDashboard();
  }, [hasProgram]);
  return open ? <SmartAiInfo open={open} /> : null;
}
