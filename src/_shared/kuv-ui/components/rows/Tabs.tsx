import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { TabBar } from '@/_shared/design-system/components/navigation/TabBar';
import { gradientFill } from '../charts/gradientFill';

interface TabsProps {
  tabHeaders: readonly { title: string }[];
  /** In place of the usual label. */
  renderTabHeader?: (title: string, isSelected: boolean) => ReactNode;
  renderContent: (index: number) => ReactNode;
  /** Makes it a controlled component: change the index in `onTabPress`. */
  currentTabIndex?: number;
  onTabPress?: (index: number) => void;
  /** Of the content. */
  onLayout?: ViewProps['onLayout'];
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A row of headers, and the content of the chosen one. */
export function Tabs(props: TabsProps) {
  const { tabHeaders, renderTabHeader, renderContent, currentTabIndex, onTabPress, disabled = false } = props;
  const [selected, setSelected] = useState(currentTabIndex ?? 0);
  if (Number.isInteger(currentTabIndex) && currentTabIndex !== selected) setSelected(currentTabIndex!);

  return (
    <View style={[styles.container, props.style]}>
      <TabBar
        tabs={tabHeaders.map(({ title }, id) => ({
          id,
          label: renderTabHeader?.(title, id === selected) ?? title,
          isDisabled: disabled,
        }))}
        selected={selected}
        onSelect={(index) => {
          setSelected(index);
          onTabPress?.(index);
        }}
      />
      <View onLayout={props.onLayout} style={styles.content}>
        <View style={[styles.content, styles.shade]}>{renderContent(selected)}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1 },
  content: { flex: 1 },
  // The headers throw a faint shadow on the content.
  shade: gradientFill(['rgba(110, 110, 110, 0.4)', 'rgba(244, 243, 239, 0.1) 10%'], 180),
});
