/*
 * Lists the voice assistants as cards, each marked as linked or not, and lets the person open an
 * assistant's guide or unlink it. Unlinking takes two steps: a card only remembers which assistant
 * is meant, and the dialog's confirmation dispatches the action. The epic then removes the link
 * and asks the cloud for the list again, so this page never edits the list itself. A row below the
 * cards leads to the sample voice commands.
 */
import { useState } from 'react';
import { QuestionDialog } from '@/_shared/blocks/question-dialog/QuestionDialog';
import { Box } from '@/_shared/design-system/components/Box';
import { Item } from '@/_shared/design-system/components/items/Item';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { useLoader } from '@/_shared/blocks/page-status/useLoader';
import { Notice } from '@/account/components/Notice';
import { useAppDispatch } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { rowTo } from '@/app/frame/navigation/rowTo';
import { useAssets } from '@/app/frame/utils/useAssets';
import { SmartHomeAssistantCard } from './components/SmartHomeAssistantCard';
import { assistantNames, assistants, type Assistant } from './model/assistants';
import { assistantsSlice } from './state/assistantsSlice';
import { useLinks } from './useLinks';

/** The voice assistants that can be linked, and those that are. */
export function LinkSmartHomeAssistantScreen() {
  const dispatch = useAppDispatch();
  const { getAsset } = useAssets();
  const { linked, status, hasFailed, reload } = useLinks();
  // One flag for all cards: while any assistant is being unlinked, each card is told so, not just
  // the one concerned.
  const isUnlinking = useLoader('unlinkSmartHome');
  // Holds the assistant awaiting confirmation and doubles as the dialog's visibility: undefined
  // means closed, 'alexa' means the dialog asks about Alexa.
  const [leaving, setLeaving] = useState<Assistant>();
  return (
    <PageFrame
      title={translate('ASSISTANTS.TITLE')}
      subtitle={translate('ASSISTANTS.SUBTITLE')}
      status={status}
      onRetry={reload}
    >
      {hasFailed && <Notice text={translate('ASSISTANTS.FAILED')} />}
      <Box gap={16}>
        {assistantNames.map((assistant) => {
          // The names, guide routes and images come from the model, so a card needs no code of its
          // own here, apart from the flag for Alisa.
          const { name, route, asset } = assistants[assistant];
          return (
            <SmartHomeAssistantCard
              key={assistant}
              accessibilityLabel={name}
              assistantImage={getAsset(asset)?.assetPath}
              linked={linked.includes(assistant)}
              isUnlinking={isUnlinking}
              onAssistantPress={() => NavigationService.navigate(route)}
              onAssistantUnlinkPress={() => setLeaving(assistant)}
              unlinkButtonText={translate('ASSISTANTS.UNLINK')}
              isAlisaCard={assistant === 'alisa'}
            />
          );
        })}
      </Box>
      <Item.Semantic
        {...rowTo('ASSISTANTS.SHOWCASE_TITLE', 'icon.cross.microphone', 'ShowcaseSmartApplianceCommands')}
        testID="voice-commands"
      />
      <QuestionDialog
        isVisible={leaving !== undefined}
        title={translate('ASSISTANTS.UNLINK_TITLE', { name: leaving && assistants[leaving].name })}
        description={translate('ASSISTANTS.UNLINK_DESCRIPTION')}
        button={{ label: translate('ASSISTANTS.UNLINK'), variant: 'dangerPrimary', testID: 'confirm-unlink' }}
        onAnswer={(isConfirmed) => {
          // The check on leaving also narrows its type, as the state may be undefined.
          if (isConfirmed && leaving) dispatch(assistantsSlice.actions.unlink(leaving));
          // Runs for either answer, since clearing the state is what closes the dialog. A failed
          // unlink shows up as the notice on the page, not in the dialog.
          setLeaving(undefined);
        }}
      />
    </PageFrame>
  );
}
