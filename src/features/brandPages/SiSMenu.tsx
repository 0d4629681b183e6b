import {ScrollView, StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {Touchable} from '@/components/Touchable/Touchable';
import type {ShopInShopMenuItem} from '@/models/promotions';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {byPosition} from './byPosition';
import {openBrandLink} from './openBrandLink';

interface SiSMenuProps {
  menu: readonly ShopInShopMenuItem[];
  /** Items whose address contains this are marked. */
  activeUrl?: string;
  isAppleTheme: boolean;
}

/** The links at the top of a brand's pages. */
export function SiSMenu({menu, activeUrl, isAppleTheme}: SiSMenuProps) {
  const {colors, isDark, roles} = useTheme();
  const plain = isDark
    ? {background: colors.primaryBlack, text: roles.text}
    : {background: colors.lightGray, text: colors.darkGray};
  const looks = isAppleTheme ? {background: 'black', text: 'white'} : plain;
  const activeColor = isAppleTheme ? colors.secondaryColor : colors.primaryColor;

  return (
    <View style={{backgroundColor: looks.background}}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {isAppleTheme && (
          <View style={styles.item}>
            <Icons.Apple width={22} height={22} fill="white" />
          </View>
        )}
        {byPosition(menu).map(({name, url, position}) => {
          const isActive = !!activeUrl && url.includes(activeUrl);
          return (
            <Touchable
              key={`${position} ${url}`}
              role="link"
              testID="Brand/MenuItem"
              aria-current={isActive ? 'page' : undefined}
              style={styles.item}
              onPress={() => openBrandLink(url)}
            >
              <Text variant="caption" style={{color: isActive ? activeColor : looks.text}}>
                {name}
              </Text>
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {alignItems: 'center'},
  item: {padding: DEFAULT_SIZE},
});
