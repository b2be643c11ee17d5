/*
 * Shows an item's tags in a sheet with three modes: the list, a field for renaming a tag and a
 * field for adding one. One draft holds the mode, the list and the typed text. Each finished step
 * goes through `showing`, which returns to the list with duplicates removed. The parent learns of
 * the changes only through `onConfirm`, so closing the sheet in another way drops them.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { ActionButton } from '@/_shared/design-system/components/button/ActionButton';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { Chips } from '@/_shared/design-system/components/input/Chips';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { ItemAction } from '@/_shared/design-system/components/items/ItemAction';
import { ListItem } from '@/_shared/design-system/components/items/ListItem';
import { Separator } from '@/_shared/design-system/components/items/Separator';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { GlyphMap } from '@/generated/icons/glyphs';
import { shownName } from '../../model/shownName';
import { ContentDrawerType } from '../model/drawers';
import { distinctTags, isAddEntry, tagEntries } from '../model/tagList';

interface DrawerTagsProps {
  isVisible: boolean;
  tags: readonly string[];
  /** The tags of other items, offered for quick selection. */
  knownTags: readonly string[];
  onConfirm: (tags: readonly string[]) => void;
  onClose: () => void;
}

const { SHOW, EDIT, ADD } = ContentDrawerType;
const TAG_LENGTH = 20;

/**
 * The list is carried along in each mode, so going back from the text field loses only the typed
 * text.
 */
interface Draft {
  mode: ContentDrawerType;
  list: readonly string[];
  /** The tag that is being renamed. */
  chosen?: string;
  /**
   * What the text field holds. It's empty while the list is shown.
   */
  text: string;
}

/**
 * Leaves out `chosen`, so no tag remains selected for renaming once the list is shown again.
 */
const showing = (list: readonly string[]): Draft => ({ mode: SHOW, list: distinctTags(list), text: '' });

/** Edits an item's tags. Changes apply only when the drawer is confirmed. */
export function DrawerTags({ isVisible, tags, knownTags, onConfirm, onClose }: DrawerTagsProps) {
  const [draft, setDraft] = useState(showing(tags));
  // Remembers the last visibility in order to notice when the sheet opens or closes.
  const [wasVisible, setWasVisible] = useState(isVisible);
  // Opening starts a new draft from the item's tags, which discards what an earlier, unconfirmed
  // visit left behind. This runs during the render, so the old draft is never shown. `wasVisible`
  // must be updated in the same step, or the condition would hold again and again. Closing leaves
  // the draft alone, and new `tags` that arrive while the sheet is open don't disturb it.
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    if (isVisible) setDraft(showing(tags));
  }
  const { mode, list, chosen, text } = draft;
  const name = text.trim();
  const show = (changed: readonly string[]) => setDraft(showing(changed));

  const takeText = () => {
    // The keyboard's done key gets here even while the button is disabled, so a blank name has to
    // be stopped here as well.
    if (!name) return;
    // A stored tag may differ from the text that's shown for it. If `tag-a` is shown as "Organic"
    // and confirmed untouched, `tag-a` is kept; only a different text such as "Organic milk"
    // replaces it. Renaming a tag to one that's already listed merges the two, as `show` removes
    // duplicates.
    if (mode === ADD) show([...list, name]);
    else show(list.map((tag) => (tag === chosen && name !== shownName(tag) ? name : tag)));
  };
  const confirm = () => {
    onClose();
    onConfirm(list);
  };
  // `list` has no duplicates and comes first, so cutting off its length leaves the known tags that
  // the item lacks. With the list A, B and the known tags B, C, the distinct tags are A, B, C, and
  // C is offered.
  const offered = distinctTags([...list, ...knownTags]).slice(list.length);

  // The confirm button exists only while the list is shown, so a half-typed tag has to be taken or
  // dropped first. Deleting is offered only while a tag is being renamed, and it takes effect on
  // the draft.
  return (
    <BottomSheet.Standard
      isVisible={isVisible}
      onClose={onClose}
      title={translate(`REF.SMART_INVENTORY.TAGS_TITLE.${mode}`)}
      headerAction={
        mode === EDIT && (
          <IconButton
            iconMonochromeName={GlyphMap['trash-can']}
            color={colors.red}
            accessibilityLabel={translate('REF.SMART_INVENTORY.DELETE_TAG')}
            onPress={() => show(list.filter((tag) => tag !== chosen))}
          />
        )
      }
      primaryButton={
        mode === SHOW
          ? {
              label: translate('GLOBALS.GENERAL.CONFIRM'),
              variant: 'dark',
              onPress: confirm,
              testID: 'NextBtn',
            }
          : undefined
      }
    >
      <Separator />
      <Typography variant="body_md_regular" color={colors.doveGrey}>
        {translate(`REF.SMART_INVENTORY.TAGS_DESCRIPTION.${mode}`)}
      </Typography>
      {mode === SHOW ? (
        <>
          <ListItem>
            {tagEntries(list).map((entry) => (
              <ItemAction
                key={entry.id}
                title={shownName(entry.name)}
                iconMonochromeName={GlyphMap[isAddEntry(entry) ? 'add-circle' : 'pencil']}
                onPress={() =>
                  setDraft(
                    isAddEntry(entry)
                      ? { mode: ADD, list, text: '' }
                      : { mode: EDIT, list, chosen: entry.name, text: shownName(entry.name) },
                  )
                }
              />
            ))}
          </ListItem>
          <Box flexDirection="row" flexWrap="wrap" gap={8}>
            {offered.map((tag) => (
              <Chips
                key={tag}
                label={shownName(tag)}
                iconMonochromeName={GlyphMap['add-circle']}
                onPress={() => show([...list, tag])}
              />
            ))}
          </Box>
        </>
      ) : (
        <>
          <TextField
            label={translate('REF.SMART_INVENTORY.TAG')}
            value={text}
            onChange={(typed) => setDraft({ ...draft, text: typed })}
            onSubmitEditing={takeText}
            maxLength={TAG_LENGTH}
            returnKeyType="done"
            autoFocus
          />
          <Box flexDirection="row" alignItems="center" gap={12}>
            <IconButton
              variant="secondary"
              iconMonochromeName={GlyphMap['arrow-left']}
              accessibilityLabel={translate('GLOBALS.GENERAL.BACK')}
              onPress={() => show(list)}
            />
            <Box flex={1}>
              <ActionButton
                label={translate(`GLOBALS.GENERAL.${mode === ADD ? 'ADD' : 'CONFIRM'}`)}
                variant="dark"
                isDisabled={!name}
                disabledReason={translate('REF.SMART_INVENTORY.NEEDS_NAME')}
                onPress={takeText}
                isFullWidth
                testID="take-tag"
              />
            </Box>
          </Box>
        </>
      )}
    </BottomSheet.Standard>
  );
}
