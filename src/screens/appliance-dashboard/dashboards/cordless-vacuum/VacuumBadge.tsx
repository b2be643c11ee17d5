/*
 * Shows which vacuum the help is about, above a description from the caller. The active
 * appliance's series is turned into a kind, and the kind's entry in `seriesCVC` gives the icon and
 * the label. If there is no entry, a general drawing of the type appears without a label.
 */
import { StyleSheet, View } from 'react-native';
import { Box } from '@/_shared/design-system/components/Box';
import { IconIllustrative } from '@/_shared/design-system/components/icon/IconIllustrative';
import { IconMonochrome } from '@/_shared/design-system/components/icon/IconMonochrome';
import { Typography } from '@/_shared/design-system/components/Typography';
import { colors } from '@/_shared/design-system/model/legacyColors';
import { translate } from '@/app/core/translate';
import { useApplianceRecord } from '@/appliances/hooks/useApplianceRecord';
import { ApplianceDrawing } from '@/media/appliances/ApplianceDrawing';
import { checkTypeCVC, seriesCVC } from '@/screens/enrollment/model/typeCVC';

/** The type of vacuum that the help is for. */
export function VacuumBadge({ description }: { description: string }) {
  const kind = checkTypeCVC(useApplianceRecord()?.series);
  // `undefined` for a series without an entry, so both uses below have to check it.
  const card = seriesCVC.find(({ id }) => id === kind);
  return (
    <Box alignItems="center" gap={8}>
      <View style={styles.disc}>
        {card ? (
          <View style={styles.large}>
            <IconIllustrative name={card.iconName} size="lg" />
          </View>
        ) : (
          <ApplianceDrawing type="CVC" size={72} />
        )}
        <View style={styles.badge}>
          <IconMonochrome name="icon.cross.info" size="sm" color={colors.solidWhite} />
        </View>
      </View>
      {card && <Typography variant="body_sm_regular">{translate(card.label)}</Typography>}
      <Typography variant="body_md_bold" textAlign="center">
        {description}
      </Typography>
    </Box>
  );
}

/**
 * The disc is round because its radius is half its side, 52 of 104, as for the badge with 16 of
 * 32. The scale enlarges the icon without changing its layout size. `end` puts the badge on the
 * left in right-to-left languages.
 */
const styles = StyleSheet.create({
  disc: {
    width: 104,
    height: 104,
    borderRadius: 52,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.solidWhite,
  },
  large: { transform: 'scale(1.6)' },
  badge: {
    position: 'absolute',
    end: 0,
    bottom: 0,
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.veniceBlu,
  },
});
