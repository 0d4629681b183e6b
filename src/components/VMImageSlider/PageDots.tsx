import {StyleSheet, View} from 'react-native';

import {useTheme} from '@/theme/useTheme';

/** Pagination dots. The row keeps its height without dots, so that pictures that load later don't move the page. */
export function PageDots({count, activePage}: {count: number; activePage: number}) {
  const {roles} = useTheme();
  const color = {backgroundColor: roles.activeDot};
  return (
    <View aria-hidden style={styles.dots}>
      {Array.from({length: count > 1 ? count : 0}, (_, page) => (
        <View key={page} style={[styles.dot, color, page === activePage && styles.activeDot]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  dots: {minHeight: 14, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center'},
  dot: {width: 4, height: 4, marginHorizontal: 3, marginVertical: 5, borderRadius: 2, opacity: 0.5},
  activeDot: {width: 6, height: 6, marginTop: 4, borderRadius: 3, opacity: 1},
});
