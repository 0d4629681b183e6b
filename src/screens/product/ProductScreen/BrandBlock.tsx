import {Image} from 'expo-image';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {PictureField} from '@/components/PictureField/PictureField';
import {TextLink} from '@/components/TextLink/TextLink';
import {openShopLink} from '@/navigation/openShopLink';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {getBannerUri} from '@/utils/images';
import {getPageURL, isUrl} from '@/utils/webAddresses';

interface BrandBlockProps {
  logo: string;
  /** A web address, or a path of the shop. */
  link?: string;
}

const HEIGHT = 40;

/** Wide logos get a smaller height, so that all logos look about equally large. */
const widthOf = ({width, height}: {width: number; height: number}) =>
  (width * (width > 2 * height ? HEIGHT / 2 : HEIGHT)) / height;

export function BrandBlock({logo, link}: BrandBlockProps) {
  const {roles, isDark} = useTheme();
  const [width, setWidth] = useState(0);
  const address = link && (isUrl(link) ? link : getPageURL(link));
  return (
    <View style={styles.row}>
      {/* Logos are made for white pages. */}
      <PictureField style={[styles.logo, isDark && width > 0 ? styles.darkLogo : styles.plainLogo]}>
        <Image
          source={{uri: getBannerUri(logo)}}
          contentFit="contain"
          accessibilityLabel=""
          // An image without a width wouldn't load.
          style={{width: width || 1, maxWidth: '100%', height: HEIGHT}}
          onLoad={({source}) => setWidth(widthOf(source))}
        />
      </PictureField>
      {address && (
        <Text variant="body" style={styles.linkLine}>
          <TextLink
            address={address}
            testID="Product/BrandLink"
            style={[styles.link, {color: roles.link}]}
            onPress={() => openShopLink(address)}
          >
            Vezi toate produsele
          </TextLink>
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Reserves the logo's height, so that the link doesn't move.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: MEDIUM_SIZE,
    marginHorizontal: DEFAULT_SIZE,
  },
  logo: {flexShrink: 1},
  linkLine: {flexShrink: 0},
  plainLogo: {backgroundColor: 'transparent'},
  darkLogo: {paddingHorizontal: SMALL_SIZE},
  link: {paddingVertical: 10, textDecorationLine: 'underline'},
});
