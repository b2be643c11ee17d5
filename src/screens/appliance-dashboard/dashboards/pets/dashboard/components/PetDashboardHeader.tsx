/*
 * Lays out the dashboard's title and, unless it's hidden, the button to add a pet.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { useIsLargeText } from '@/_shared/design-system/components/useIsLargeText';
import { translate } from '@/app/core/translate';
import { AddButton } from '../../components/AddButton';

interface PetDashboardHeaderProps {
  totalPets: number;
  hideAddButton: boolean;
  onAddPet: () => void;
}

/**
 * The second text is for 2 pets or more; 0 and 1 share the first.
 */
const getHeaderTitle = (totalPets: number) =>
  translate(totalPets > 1 ? 'PET.DASHBOARD.HEADER_TITLE_2' : 'PET.DASHBOARD.HEADER_TITLE');

/** With large text the button is below the title. */
export const PetDashboardHeader = ({ totalPets, hideAddButton, onAddPet }: PetDashboardHeaderProps) => (
  <View style={styles.row}>
    <View style={!useIsLargeText() && styles.title}>
      <Typography variant="title_md" headingLevel={2} numberOfLines={1}>
        {getHeaderTitle(totalPets)}
      </Typography>
    </View>
    {!hideAddButton && <AddButton label={translate('PET.DASHBOARD.ADD_PET')} onPress={onAddPet} testID="add-pet" />}
  </View>
);

/**
 * The title's limit of 70% leaves room for the button beside it. With large text the limit isn't
 * applied, so a long title can take the whole row, and `flexWrap` then moves the button to the
 * next line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
  },
  title: { maxWidth: '70%' },
});
