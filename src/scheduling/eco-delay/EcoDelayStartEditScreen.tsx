/*
 * Edits a draft of the saved configuration: the switch and the week grid both write into the
 * draft, and the draft page passes it on to be saved. An active service with an empty grid counts
 * as a problem, whereas an inactive one may have no hours. After a save, the confirmation shows
 * the text for the chosen state, and closing it goes back.
 */
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import { ConfigurationStep } from './components/ConfigurationStep';
import { SavedConfirmation } from './components/SavedConfirmation';
import { hasHours } from './model/weekHours';
import { useEcoDelayConfig } from './useEcoDelayConfig';
import { useEcoDelaySave } from './useEcoDelaySave';

/** Changes the cheap hours, and switches eco delay start on and off. */
export function EcoDelayStartEditScreen() {
  const { ecoDelayConfig, withoutConfig } = useEcoDelayConfig();
  const { save, closeModal, ...saving } = useEcoDelaySave();
  // The defaults, off and without hours, hold while there is no configuration. They come first, so
  // that the fields of a loaded one win over them.
  const draft = useDraft({ isActive: false, hours: {}, ...ecoDelayConfig });
  const { isActive, hours } = draft.values;

  function finish() {
    closeModal();
    NavigationService.goBack();
  }

  return (
    <DraftPage
      {...(!ecoDelayConfig && withoutConfig)}
      isScrollable={false}
      draft={draft}
      onSave={save}
      {...saving}
      guardsWhileSaving
      problem={isActive && !hasHours(hours) ? translate('DW.ECODELAYSTART.HOURS.NONE') : undefined}
    >
      <List.Item>
        <Item.Semantic
          title={translate('DW.ECODELAYSTART.SWITCH')}
          interactionType="toggle"
          isSelected={isActive}
          onPress={() => draft.change({ isActive: !isActive })}
        />
      </List.Item>
      <ConfigurationStep value={hours} onChange={(changed) => draft.change({ hours: changed })} />
      <SavedConfirmation isVisible={saving.isSaved} isActive={isActive} onClose={finish} />
    </DraftPage>
  );
}
