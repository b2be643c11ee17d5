/*
 * Draws the kitchen converter: an ingredient, a source unit with an amount, and a target unit with
 * the result. The input lives in useConversion, which derives the result on each render; the
 * screen itself keeps only which list the bottom sheet shows and whether it is open. Pressing a
 * field sets both, a chosen row writes its change into the conversion, and SelectionList then has
 * the sheet closed.
 */
import { useState } from 'react';
import { Box } from '@/_shared/design-system/components/Box';
import { TextField } from '@/_shared/design-system/components/input/TextField';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { compareNames } from '@/app/core/languageTag';
import { SpokenChange } from '@/app/core/Spoken';
import { translate } from '@/app/core/translate';
import { numberText } from '@/app/core/units';
import { IngredientField } from './components/IngredientField';
import { ResetControl } from './components/ResetControl';
import { SelectionList, type SelectionRow } from './components/SelectionList';
import { UnitField } from './components/UnitField';
import { useConversion } from './components/useConversion';
import { ingredientsMock } from './model/ingredients';
import { shortUnit, unitNameKey, type KitchenUnit } from './model/kitchenUnits';

/**
 * One entry per selection list. Each is the title of the sheet, and the two unit titles also name
 * their fields.
 */
const titles = {
  INGREDIENT: 'HUBS.WIDGET.VIRTUAL_LIBRA_HOME.INGREDIENTS_TITLE',
  UNIT_ONE: 'HUBS.WIDGET.VIRTUAL_LIBRA_HOME.FROM',
  UNIT_TWO: 'HUBS.WIDGET.VIRTUAL_LIBRA_HOME.TO',
};
type DrawerContentVirtualLibra = keyof typeof titles;

/**
 * The chosen unit is found by identity, which works because getListUnits hands out the same unit
 * objects on each call.
 */
const unitRows = (units: readonly KitchenUnit[], chosen: KitchenUnit | undefined, take: (unit: KitchenUnit) => void) =>
  units.map((unit) => ({
    name: translate(unitNameKey(unit)),
    abbr: shortUnit(unit),
    isChosen: unit === chosen,
    choose: () => take(unit),
  }));

export function HubVirtualLibraScreen() {
  const { ingredient, from, to, value, unitLists, isUnreadable, result, canReset, change, reset } = useConversion();
  // Closing leaves this as it is, so the sheet keeps its title and rows instead of changing them
  // on the way out.
  const [content, setContent] = useState<DrawerContentVirtualLibra>('INGREDIENT');
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  // Returns the handler, so that its call can be given directly as onPress.
  const open = (wanted: DrawerContentVirtualLibra) => () => {
    setContent(wanted);
    setIsOpen(true);
  };

  // The three lists are built on each render, whichever is shown. A new source unit clears target
  // and amount in the same change, so an amount typed for one unit is not read in another. Sorting
  // goes by the translated names and works on the array that map returns, so ingredientsMock keeps
  // its own order.
  const rows: Record<DrawerContentVirtualLibra, SelectionRow[]> = {
    INGREDIENT: ingredientsMock
      .map((each) => ({
        name: translate(each.name),
        isChosen: each === ingredient,
        // Units and amount stay, so the result is worked out at once for the new ingredient.
        choose: () => change({ ingredient: each }),
      }))
      .sort((one, other) => compareNames(one.name, other.name)),
    UNIT_ONE: unitRows(unitLists[0], from, (unit) => change({ from: unit, to: undefined, value: '' })),
    UNIT_TWO: unitRows(unitLists[1], to, (unit) => change({ to: unit })),
  };
  const converted = `= ${numberText(result, 2)}`;
  // True if exactly one of the two units is grams: cup to g needs a density, cup to ml and g to g
  // don't. A defined result implies both units and a readable amount, so the hint waits for these.
  // It also appears where a general factor gives a number, as with 2 cups = 300 g.
  const lacksDensity = !ingredient && result !== undefined && (from?.abbr === 'g') !== (to?.abbr === 'g');

  // The key on SelectionList makes a new instance when the content changes, so a search typed for
  // ingredients doesn't filter the units.
  return (
    <PageFrame subtitle={translate('HUBS.WIDGET.VIRTUAL_LIBRA_DESC')}>
      <IngredientField ingredient={ingredient} onPress={open('INGREDIENT')} />
      <Box gap={12}>
        <Box flexDirection="row" alignItems="center" justifyContent="space-between">
          <SectionTitle>{translate('HUBS.WIDGET.VIRTUAL_LIBRA_HOME.CONVERT_SECTION.TITLE')}</SectionTitle>
          <ResetControl canReset={canReset} onPress={reset} />
        </Box>
        {/* The unit is the first field, as choosing it clears the amount. */}
        <Box flexDirection="row" alignItems="flex-start" gap={12}>
          <UnitField unit={from} name={translate(titles.UNIT_ONE)} onPress={open('UNIT_ONE')} />
          <Box flex={1}>
            <TextField
              label={translate('GLOBALS.GENERAL.QUANTITY')}
              value={value}
              onChange={(text) => change({ value: text })}
              keyboardType="decimal-pad"
              maxLength={7}
              errorMessage={isUnreadable ? translate('HUBS.WIDGET.VIRTUAL_LIBRA_HOME.NOT_A_NUMBER') : undefined}
            />
          </Box>
        </Box>
        <Box flexDirection="row" alignItems="center" gap={12}>
          <UnitField unit={to} name={translate(titles.UNIT_TWO)} onPress={open('UNIT_TWO')} />
          <SpokenChange text={converted} testID="converted">
            <Typography variant="title_lg" color={colors.veniceBlu} numberOfLines={1}>
              {converted}
            </Typography>
          </SpokenChange>
        </Box>
        {lacksDensity && (
          <Typography variant="body_sm_regular" color={colors.dimGrey}>
            {translate('HUBS.WIDGET.VIRTUAL_LIBRA_HOME.CHOOSE_INGREDIENT')}
          </Typography>
        )}
      </Box>
      <Typography variant="body_sm_regular" color={colors.dimGrey}>
        {translate('HUBS.WIDGET.VIRTUAL_LIBRA_HOME.INFO')}
      </Typography>
      <BottomSheet.Standard title={translate(titles[content])} isVisible={isOpen} onClose={close}>
        <SelectionList key={content} rows={rows[content]} onChosen={close} />
      </BottomSheet.Standard>
    </PageFrame>
  );
}
