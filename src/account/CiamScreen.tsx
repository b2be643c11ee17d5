/*
 * Shows the words "Sign in" and nothing else.
 */
import { Text, View } from 'react-native';

export function CiamScreen() {
  return (
    <View>
      <Text>Sign in</Text>
    </View>
  );
}
