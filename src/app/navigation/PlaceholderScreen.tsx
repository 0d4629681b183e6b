import {useNavigation, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';

import {VMHeader} from '@/components/VMHeader/VMHeader';
import {loadingFinish} from '@/state/general/actions';
import {useAppDispatch} from '@/state/storeHooks';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** Stands in for a screen that isn't part of the app yet. */
export function PlaceholderScreen() {
  const {name} = useRoute();
  const navigation = useNavigation();
  const {colors} = useTheme();
  const dispatch = useAppDispatch();

  // The previous screen may expect this one to hide the app-wide loader.
  useEffect(() => {
    dispatch(loadingFinish());
  }, [dispatch]);

  return (
    <View style={[styles.screen, {backgroundColor: colors.bgColor}]}>
      <VMHeader navigationRef={navigation} title={name} />
      <View style={styles.body}>
        <Text style={[styles.title, {color: colors.textColor}]}>{name}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  body: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 30},
  title: {fontFamily: fonts.mediumBoldFont, fontSize: 18},
});
