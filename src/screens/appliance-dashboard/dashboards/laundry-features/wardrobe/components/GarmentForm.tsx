/*
 * Edits a garment's name, kind, care symbols and tags as one draft, for new and existing garments
 * alike. The values are copied from the garment into useDraft, each control writes its own field
 * back with draft.change, and DraftPage hands the result to onSave, which submits a single update.
 * Nothing is dispatched for an edit itself, so the store keeps the old garment until the save. The
 * controls and the suggested program read the draft, so they follow edits that aren't saved yet.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { useChange } from '@/_shared/blocks/change/useChange';
import { TagEditor } from '@/_shared/blocks/choices/TagEditor';
import { DraftPage } from '@/_shared/blocks/draft-page/DraftPage';
import { useDraft } from '@/_shared/blocks/draft-page/useDraft';
import { ChoiceDrawer } from '@/_shared/blocks/option-drawer/ChoiceDrawer';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { Item } from '@/_shared/design-system/components/items/Item';
import { List } from '@/_shared/design-system/components/items/List';
import { Picture } from '@/_shared/design-system/components/layout/Picture';
import { PageSection } from '@/_shared/design-system/components/page/PageSection';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import type { GarmentLabel } from '@/services/model/records/garmentRecords';
import { garmentsSlice } from '../../state/garmentsSlice';
import { garmentKinds, garmentPicture, kindOf } from '../model/garmentKinds';
import { GarmentProgram } from './GarmentProgram';
import { SymbolEditor } from './SymbolEditor';

const { actions, selectors } = garmentsSlice;

interface GarmentFormProps {
  /**
   * Starting values of the draft. Its fields that the form doesn't edit are sent along on saving.
   */
  garment: GarmentLabel;
  /** The garment isn't saved yet, so leaving the page always asks first, even without changes. */
  isNew?: boolean;
  /**
   * Passed on to the page as the status 'loading'.
   */
  isLoading?: boolean;
  /**
   * Handed to submit together with the update, not called by the form itself.
   */
  onSaved: () => void;
  /** Rendered above the symbols. */
  children?: ReactNode;
}

/** The form for a new or an existing garment. */
export function GarmentForm({ garment, isNew = false, isLoading, onSaved, children }: GarmentFormProps) {
  const dispatch = useAppDispatch();
  const offeredTags = useAppSelector(selectors.getKnownTags);
  // Missing fields get empty defaults, so that the controls have a value to work with. An unknown
  // kind becomes 'TOP' here already, and is saved as that even if the person never opens the kind
  // drawer.
  const draft = useDraft({
    name: garment.name ?? '',
    kind: kindOf(garment.kind),
    symbols: garment.symbols ?? [],
    tags: garment.tags ?? [],
  });
  const { name, kind, symbols, tags } = draft.values;
  // Only submit is used here. The rest describes the running request and is spread into DraftPage.
  const { submit, ...saving } = useChange();
  // Only tells whether the drawer is open. The chosen kind reaches the draft when the drawer is
  // confirmed.
  const [isChoosingKind, setIsChoosingKind] = useState(false);
  // The void makes the effect return undefined, because React would take a returned value for a
  // cleanup function.
  useEffect(() => void dispatch(actions.retrieveLabelInventoryTagList()), [dispatch]);

  // For a new garment, symbols alone count as a change, since they can be there before the first
  // edit. In onSave the order of the spreads matters: the garment first for the fields that aren't
  // edited, then the draft, then the trimmed name. A name typed as ' Shirt ' is saved as 'Shirt',
  // while one of only spaces trims to nothing and shows NAME_FIRST as the problem.
  return (
    <DraftPage
      {...saving}
      draft={{ ...draft, isChanged: draft.isChanged || (isNew && symbols.length > 0) }}
      status={isLoading ? 'loading' : undefined}
      saveLabel={translate(isNew ? 'WARDROBE.SAVE_NEW' : 'BLOCKS.DRAFT.SAVE')}
      problem={name.trim() ? undefined : translate('WARDROBE.NAME_FIRST')}
      guardsWhileSaving
      onSave={(values) =>
        submit(actions.updateLabelInventoryItem({ ...garment, ...values, name: name.trim() }), onSaved)
      }
    >
      <PageSection>
        <TextField
          label={translate('WARDROBE.NAME')}
          value={name}
          maxLength={40}
          onChange={(typed) => draft.change({ name: typed })}
          testID="garment-name"
        />
        <List.Item>
          <Item.Semantic
            title={translate('WARDROBE.KIND_TITLE')}
            feedback={{ label: translate(`WARDROBE.KIND.${kind}`) }}
            interactionType="navigation"
            onPress={() => setIsChoosingKind(true)}
            testID="garment-kind"
          />
        </List.Item>
      </PageSection>
      <PageSection title={translate('WARDROBE.CARE_LABEL')}>
        {children}
        <SymbolEditor symbols={symbols} onChange={(changed) => draft.change({ symbols: changed })} />
      </PageSection>
      {isNew && <GarmentProgram symbols={symbols} />}
      <TagEditor offered={offeredTags} tags={tags} onChange={(changed) => draft.change({ tags: changed })} />
      <ChoiceDrawer
        isVisible={isChoosingKind}
        title={translate('WARDROBE.KIND_TITLE')}
        layout="tiles"
        choices={garmentKinds.map((value) => ({
          value,
          label: translate(`WARDROBE.KIND.${value}`),
          picture: <Picture source={garmentPicture(value)} width={48} height={48} borderRadius={8} />,
        }))}
        value={kind}
        onConfirm={(chosen) => draft.change({ kind: chosen })}
        onClose={() => setIsChoosingKind(false)}
      />
    </DraftPage>
  );
}
