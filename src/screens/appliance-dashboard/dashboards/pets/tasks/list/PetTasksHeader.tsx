/*
 * Draws the title of the tasks page between the pets' photos and a button for adding a task. The
 * button is left out without pets.
 */
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/_shared/design-system/components/Typography';
import { NavigationService } from '@/app/core/NavigationService';
import { translate } from '@/app/core/translate';
import type { StoredPet } from '../../model/getPetDataFromApiResult';
import { AddButton } from '../../components/AddButton';
import { PetPhotos } from '../components/PetPhotos';

/**
 * Passes no taskId, unlike the edit button of the detail page. The empty state of the tasks page
 * uses it too, so both buttons lead to the same place.
 */
export const addTask = () => NavigationService.navigate('AddPetTask');

export const PetTasksHeader = ({ pets }: { pets: readonly StoredPet[] }) => (
  <View style={styles.row}>
    <PetPhotos pets={pets} />
    <View style={styles.title}>
      <Typography variant="title_md" headingLevel={2} numberOfLines={1}>
        {translate('PET.DASHBOARD_MENU.TASKS')}
      </Typography>
    </View>
    {pets.length > 0 && <AddButton label={translate('PET.TASKS.ADD')} onPress={addTask} testID="add-task" />}
  </View>
);

/**
 * The title takes the free width, which moves the button to the end of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  title: { flexGrow: 1 },
});
