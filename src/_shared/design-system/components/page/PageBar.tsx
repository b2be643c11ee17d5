import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { pageColumn } from '../../model/pageColumn';
import { Box } from '../Box';
import { NavigationTopBar, type NavigationTopBarProps } from '../navigation/NavigationTopBar';

/** The header of every page, below the status bar: the back button, the title and one further action. */
export function PageBar(bar: NavigationTopBarProps) {
  const { top } = useSafeAreaInsets();
  return (
    <Box paddingTop={top} backgroundColor={bar.backgroundColor} backgroundColorKey="kuv_sem_color_surface_low">
      {/* The same height as headers with more content, so that all titles are at the same position. */}
      <Box {...pageColumn} justifyContent="center" minHeight={70}>
        <NavigationTopBar {...bar} />
      </Box>
    </Box>
  );
}
