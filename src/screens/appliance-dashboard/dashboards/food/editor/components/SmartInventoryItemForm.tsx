/*
 * Lays out the fields of the edited item and turns input into changes of it. The item itself comes
 * from `useSmartInventoryItem`, and edits go back through `updateTmpItem`; the form's own state
 * covers focus, the typed name and the open drawer. A new name or place goes through `renamed` or
 * `moved` together with the catalogue and today's date, so it may affect more than the field that
 * was touched. Rows open a drawer through `ask`, whose answer arrives in `take`, whereas name
 * search and category lead to pages of their own.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { IconButton } from '@/_shared/design-system/components/button/IconButton';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { NavigationService } from '@/app/core/NavigationService';
import { Spoken } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { useToday } from '@/app/core/useToday';
import { CalendarSvg } from '@/generated/icons/food';
import type { FoodCatalogueItem } from '@/services/model/records/foodRecords';
import { getCategoryFoodList } from '../../components/getCategoryFoodList';
import { mayHaveThawed, moved, renamed } from '../../inventory/model/prefill';
import { isDefaultTag } from '../../model/DefaultTag';
import type { EditedItem } from '../../model/EditedItem';
import { FREEZER } from '../../model/places';
import { PIECE } from '../../model/quantityText';
import { FOOD_NAME_LENGTH, shownName } from '../../model/shownName';
import { useKnownFoods } from '../../shopping/useKitchen';
import { getCategoryNames, getKnownTags, getPlaces } from '../../state/inventoryView';
import { smartInventorySlice } from '../../state/smartInventorySlice';
import { DrawerType, type DrawerRequest } from '../model/drawers';
import { ALL_FIELDS, geSmartInventoryDateDDMMYY, INPUT_FOCUS_TYPE, type Field } from '../model/fields';
import { getUnit } from '../model/getUnit';
import { useSmartInventoryItem } from '../useSmartInventoryItem';
import { DrawerSelect } from './DrawerSelect';
import { DrawerTags } from './DrawerTags';
import { FormInput } from './FormInput';
import { FormRow } from './FormRow';
import { QuantityInput } from './QuantityInput';
import { TagsSection } from './TagsSection';

interface SmartInventoryItemFormProps {
  macAddress: string;
  /**
   * Decides which fields are rendered, not their order. A field that is left out keeps its value
   * on the item.
   */
  fields?: readonly Field[];
  /** Tags that aren't shown but stay on the item, like the app's internal ones. */
  hiddenTags?: readonly string[];
  /** Further rows, above the date. */
  children?: ReactNode;
}

const { actions } = smartInventorySlice;

/**
 * Chooses the hint below the date. A date that wasn't prefilled gets one just when the food may
 * have thawed. A prefilled date without an `ownDate` asks for the user's input, and one with an
 * `ownDate` tells whether the food is now in the freezer or out of it.
 */
function dateAlertOf(item: EditedItem, catalogue: readonly FoodCatalogueItem[], today: Date) {
  const { isDatePrefilled, ownDate, preservationType } = item;
  if (!isDatePrefilled) return mayHaveThawed(item, catalogue, today) ? 'ONCE_THAWED_DATE_ALERT' : undefined;
  if (!ownDate) return 'INPUT_DATE_ALERT';
  return preservationType === FREEZER.id ? 'FROZEN_DATE_ALERT' : 'THAWED_DATE_ALERT';
}

/** The fields of the item that is being edited, with their drawers. */
export function SmartInventoryItemForm(props: SmartInventoryItemFormProps) {
  const { macAddress, fields = ALL_FIELDS, hiddenTags = [], children } = props;
  const dispatch = useAppDispatch();
  const { tmpItem: item, updateTmpItem } = useSmartInventoryItem();
  const categoryNames = useAppSelector(getCategoryNames);
  const places = useAppSelector(getPlaces);
  const knownTags = useAppSelector((state) => getKnownTags(state, macAddress));
  const catalogue = useKnownFoods();
  const today = useToday();
  const alert = dateAlertOf(item, catalogue, today);
  const dateAlert = alert && translate(`REF.SMART_INVENTORY.${alert}`);
  const [focus, setFocus] = useState<INPUT_FOCUS_TYPE>();
  // A known food's name is a text key, and what is typed may pass through it.
  const [typedName, setTypedName] = useState('');
  // Kept after closing, as the drawer is still visible while it slides out.
  const [request, setRequest] = useState<DrawerRequest>({ type: DrawerType.UNIT });
  // One state for both drawers, so they can't be open together.
  const [openDrawer, setOpenDrawer] = useState<'select' | 'tags'>();

  // The lists behind the category, place and tag fields are requested on mounting. The form
  // renders meanwhile with what the store has.
  useEffect(() => {
    dispatch(actions.retrieveSmartInventoryCategories());
    dispatch(actions.retrieveSmartInventoryAllPositions());
    dispatch(actions.retrieveSmartInventoryTags());
  }, [dispatch]);

  // Rows that depend on this are absent rather than disabled.
  const has = (field: Field) => fields.includes(field);
  // Spread into an input, this connects it to the shared focus state. Since one value holds the
  // focus, two labels can't be raised by focus at once.
  const focusOf = (field: INPUT_FOCUS_TYPE) => ({
    isFocused: focus === field,
    onFocus: () => setFocus(field),
    onBlur: () => setFocus(undefined),
  });
  // The keyboard belongs to a field that the drawer is about to cover, so it is closed first.
  const open = (drawer: typeof openDrawer) => {
    Keyboard.dismiss();
    setOpenDrawer(drawer);
  };
  // Returns a handler, so it can be given to `onPress` directly. The request and the opening are
  // set in the same event, and the drawer opens with the new request, not the former one.
  const ask = (type: DrawerType, selectedValue?: string) => () => {
    setRequest({ type, selectedValue });
    open('select');
  };

  // Keeps the raw text beside the item's name. Suppose "Salmon" is a key shown as "Salmone": on
  // the way to "Salmone" the field would already turn into that word at "Salmon", and the last
  // letter would make it "Salmonee". While the two names are equal, the typed text is shown
  // instead.
  const typeName = (name: string) => {
    setTypedName(name);
    updateTmpItem(renamed(item, name, catalogue, today));
  };
  const pickName = () => {
    // Without this, a food picked on the next page whose key equals the typed text would be shown
    // as that key instead of its translated name.
    setTypedName('');
    NavigationService.navigate('SmartInventoryItemType', { macAddress });
  };

  // Anything that is neither a unit nor a date is taken as a place id, so a further drawer type
  // needs a branch of its own before the last one.
  const take = (type: DrawerType, value: string) => {
    // Picking a date makes it the user's: it no longer counts as prefilled and `ownDate` is
    // cleared, which ends the hints for prefilled dates. For a place, the flag comes after the
    // spread, so it wins over whatever `moved` returns.
    if (type === DrawerType.UNIT) updateTmpItem({ unit: value });
    else if (type === DrawerType.DATE)
      updateTmpItem({ expirationDate: value, isDatePrefilled: false, ownDate: undefined });
    else updateTmpItem({ ...moved(item, value, catalogue, today), isPlacePrefilled: false });
  };

  // Default tags are held back as well as those the caller hides. The same test serves the item's
  // tags and the suggestions.
  const isShown = (tag: string) => !isDefaultTag(tag) && !hiddenTags.includes(tag);
  const allTags = item.tags ?? [];
  // A fallback for display and for the drawer's selection. The item gets a unit when one is
  // picked.
  const unit = item.unit ?? PIECE;
  const tags = allTags.filter(isShown);
  // The section and the drawer know just the visible tags, so the others are put back here. With a
  // hidden tag "x" and a visible "bio", removing "bio" passes an empty list and leaves ["x"];
  // writing that list directly would lose "x".
  const setTags = (shown: readonly string[]) =>
    updateTmpItem({ tags: [...allTags.filter((tag) => !isShown(tag)), ...shown] });

  // The names are looked up by text, so the id is converted first.
  const category = categoryNames.get(String(item.idMacrocategoryCategory));
  // A unit that isn't in the list is shown by its own symbol.
  const unitName = getUnit().find(({ symbol }) => symbol === unit)?.name ?? unit;

  return (
    <Box gap={16}>
      <Box paddingHorizontal={16} paddingBottom={16} borderRadius={16} backgroundColor={colors.solidWhite}>
        {has('name') && (
          <FormInput
            {...focusOf(INPUT_FOCUS_TYPE.NAME)}
            label={`*${translate('REF.SMART_INVENTORY.NAME')}`}
            value={item.name === typedName ? typedName : shownName(item.name)}
            onChangeText={typeName}
            maxLength={FOOD_NAME_LENGTH}
            testID="item-name"
            trailing={
              <IconButton
                iconMonochromeName="icon.common.search"
                accessibilityLabel={translate('REF.INVENTORY.SEARCH')}
                onPress={pickName}
              />
            }
          />
        )}
        {has('category') && (
          <FormRow
            label={translate('REF.INVENTORY.PICK_CATEGORY')}
            value={shownName(category)}
            icon={
              category ? (
                getCategoryFoodList(category, colors.veniceBlu, 28)
              ) : (
                <IconMonochrome name="icon.common.chevron-right" />
              )
            }
            onPress={() => NavigationService.navigate('SmartInventoryItemCategory')}
            testID="item-category"
          />
        )}
        <Box flexDirection="row" gap={16}>
          {has('quantity') && (
            <Box flex={1}>
              <QuantityInput
                {...focusOf(INPUT_FOCUS_TYPE.QUANTITY)}
                quantity={item.quantity}
                onChange={(quantity) => updateTmpItem({ quantity })}
              />
            </Box>
          )}
          {has('unit') && (
            <Box flex={1}>
              <FormRow
                label={translate('REF.SMART_INVENTORY.UNIT')}
                value={shownName(unitName)}
                onPress={ask(DrawerType.UNIT, unit)}
                testID="item-unit"
              />
            </Box>
          )}
        </Box>
        {has('place') && (
          <FormRow
            label={translate('REF.SMART_INVENTORY.POSITION')}
            value={shownName(places.find(({ id }) => id === item.preservationType)?.name)}
            onPress={ask(DrawerType.INVENTORY, item.preservationType)}
            testID="item-place"
          />
        )}
        {children}
        {has('date') && (
          <FormRow
            label={`*${translate('REF.INVENTORY.EXPIRATION_DATE_OPTION_TITLE')}`}
            value={geSmartInventoryDateDDMMYY(item.expirationDate)}
            icon={<CalendarSvg />}
            onPress={ask(DrawerType.DATE, item.expirationDate)}
            testID="item-date"
          />
        )}
        {has('date') && dateAlert && (
          <Spoken text={dateAlert} style={styles.alert}>
            <IconMonochrome name="icon.cross.info" color={colors.orangeYellow} />
            <Typography variant="body_xs_regular" color={colors.orangeYellow} style={styles.words}>
              {dateAlert}
            </Typography>
          </Spoken>
        )}
        {has('note') && (
          <FormInput
            {...focusOf(INPUT_FOCUS_TYPE.NOTE)}
            label={translate('REF.SMART_INVENTORY.NOTE')}
            value={item.note ?? ''}
            onChangeText={(note) => updateTmpItem({ note })}
            maxLength={200}
            testID="item-note"
          />
        )}
      </Box>
      {has('tags') && (
        <TagsSection
          tags={tags}
          onEdit={() => open('tags')}
          onRemove={(removed) => setTags(tags.filter((tag) => tag !== removed))}
        />
      )}
      <DrawerSelect
        macAddress={macAddress}
        request={request}
        isVisible={openDrawer === 'select'}
        onSelect={take}
        onClose={() => setOpenDrawer(undefined)}
      />
      <DrawerTags
        isVisible={openDrawer === 'tags'}
        tags={tags}
        knownTags={knownTags.filter(isShown)}
        onConfirm={setTags}
        onClose={() => setOpenDrawer(undefined)}
      />
    </Box>
  );
}

const styles = StyleSheet.create({
  alert: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 8 },
  words: { flex: 1 },
});
