import {StyleSheet, View} from 'react-native';

import {Text} from '@/theme/Text';

export const EmptyText = ({children}: {children: string}) => (
  <View style={styles.place}>
    <Text variant="title" style={styles.text}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  place: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 40},
  text: {textAlign: 'center'},
});
