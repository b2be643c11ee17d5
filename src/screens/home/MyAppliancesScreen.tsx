import { Text, View } from 'react-native';

export function MyAppliancesScreen() {
  return (
    <View>
      <Text>Home</Text>
    </View>
  );
}
