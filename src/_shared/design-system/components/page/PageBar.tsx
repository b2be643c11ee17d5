import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDesignSystem } from '../DesignSystemProvider';
import { NavigationTopBar, type NavigationTopBarProps } from '../navigation/NavigationTopBar';

/** The header of every page, below the status bar: the back button, the title and one further action. */
export function PageBar(bar: NavigationTopBarProps) {
  const { colors } = useDesignSystem().semanticTkn;
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ paddingTop: top, backgroundColor: bar.backgroundColor ?? colors.kuv_sem_color_surface_low }}>
      <View style={styles.bar}>
        <NavigationTopBar {...bar} />
      </View>
    </View>
  );
}

// The same height as headers with more content, so that all titles are at the same position.
const styles = StyleSheet.create({
  bar: { alignSelf: 'center', justifyContent: 'center', width: '100%', maxWidth: 640, minHeight: 70 },
});
