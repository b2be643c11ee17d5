/*
 * Lets the user choose a unit for each physical quantity in availableUM. Each quantity gets its
 * own field, which opens a sheet of units and dispatches the choice at once, so there is no save
 * button. The current units are read from widgetsSlice, while changes go out as an action of
 * hubsSlice. The mass unit chosen here is the one in which the virtual scale shows its weights.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { CustomPressable } from '@/_shared/design-system/components/CustomPressable';
import { PageFrame } from '@/_shared/design-system/components/page/PageFrame';
import { SectionTitle } from '@/_shared/design-system/components/SectionTitle';
import { BottomSheet } from '@/_shared/design-system/components/sheet/BottomSheet';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { useAppDispatch, useAppSelector } from '@/app/core/hooks';
import { translate } from '@/app/core/translate';
import { availableUM, getOtherUMByPhysicalQuantity, type PhysicalName } from '@/app/frame/utils/model/unitsOfMeasure';
import { measureUnitsOf } from '@/app/frame/widgets/model/MeasureUnits';
import { widgetsSlice } from '@/app/frame/widgets/state/widgetsSlice';
import { CommonDown } from '@/generated/icons/signs';
import { CheckRow } from '../components/CheckRow';
import { hubsSlice } from '../state/hubsSlice';

const GREEN = '#1E7145';

/**
 * One quantity's row, with its own open or closed sheet. The chosen unit isn't kept locally: the
 * field and the checked row follow the store, so they change once the store holds the new symbol.
 */
function UnitField({ quantity }: { quantity: PhysicalName }) {
  const dispatch = useAppDispatch();
  const measureUnits = useAppSelector(widgetsSlice.selectors.getMeasureUnitsWidget);
  const [isOpen, setIsOpen] = useState(false);
  const label = translate(`HUBS.MEASURE_UNIT.${quantity.toUpperCase()}`);
  const current = measureUnits[quantity];
  // A quantity without a list of units gives an empty sheet instead of an error in map.
  const units = getOtherUMByPhysicalQuantity(quantity) ?? [];

  // Symbols, not ids, are stored and compared, so they must be unique within a quantity. A mass
  // symbol also needs an entry in gramsIn of model/mass.ts, or the scale's figures become NaN.
  const updateUnitMeasure = (symbol: string) => {
    // Closes first, so that tapping the current unit also closes the sheet, though nothing is
    // dispatched.
    setIsOpen(false);
    if (symbol === current) return;
    // The action takes the full set of units, so the others are copied and one is replaced: for
    // mass and "lb", the set keeps its other units and gets mass: "lb".
    dispatch(hubsSlice.actions.updateUnitMeasureWidget(measureUnitsOf({ ...measureUnits, [quantity]: symbol })));
  };

  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap={16}
      padding={16}
      borderRadius={16}
      backgroundColorKey="kuv_sem_color_surface_containerLow"
    >
      <Typography variant="body_md_bold" style={{ flexShrink: 1 }}>
        {label}
      </Typography>
      <CustomPressable accessibilityLabel={`${label}: ${current}`} onPress={() => setIsOpen(true)} style={styles.field}>
        <Typography variant="body_md_bold">{current}</Typography>
        <CommonDown />
      </CustomPressable>
      <BottomSheet.Standard title={label} isVisible={isOpen} onClose={() => setIsOpen(false)}>
        <View role="radiogroup">
          {units.map(({ id, unitName, symbol }, place) => (
            <CheckRow
              key={id}
              label={translate(`GLOBAL.UNIT.${unitName.toUpperCase()}`)}
              note={`(${symbol})`}
              isChosen={symbol === current}
              isLast={place === units.length - 1}
              height={40}
              checkColor={GREEN}
              onPress={() => updateUnitMeasure(symbol)}
            />
          ))}
        </View>
      </BottomSheet.Standard>
    </Box>
  );
}

export const HubMeasureUnitEditScreen = () => (
  <PageFrame title={translate('HUBS.HEADERS.UNIT_OF_MEASURE')}>
    <Box gap={4}>
      <SectionTitle variant="body_md_bold">{translate('HUBS.MEASURE_UNIT.TITLE')}</SectionTitle>
      <Typography variant="body_md_regular" color={colors.dimGrey}>
        {translate('HUBS.MEASURE_UNIT.DESCRIPTION')}
      </Typography>
    </Box>
    {availableUM.map(({ id, physicalName }) => (
      <UnitField key={id} quantity={physicalName} />
    ))}
  </PageFrame>
);

/**
 * The fixed width keeps the fields of all rows aligned, however long their symbols are.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: 129,
    height: 48,
    paddingStart: 16,
    borderBottomWidth: 1,
    borderColor: colors.dimGrey,
    backgroundColor: colors.solidWhite,
  },
});
