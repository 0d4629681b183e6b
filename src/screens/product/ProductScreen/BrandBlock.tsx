import {Image} from 'expo-image';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {TextLink} from '@/components/TextLink/TextLink';
import {followShopLink} from '@/navigation/inAppLinking';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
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

/** A long logo stands lower than a compact one, so that both weigh about the same. */
const widthOf = ({width, height}: {width: number; height: number}) =>
  (width * (width > 2 * height ? HEIGHT / 2 : HEIGHT)) / height;

export function BrandBlock({logo, link}: BrandBlockProps) {
  const {roles} = useTheme();
  const [width, setWidth] = useState(0);
  const address = link && (isUrl(link) ? link : getPageURL(link));
  return (
    <View style={styles.row}>
      <Image
        source={{uri: getBannerUri(logo)}}
        contentFit="contain"
        accessibilityLabel=""
        // One that has no width yet would not be loaded.
        style={{width: width || 1, height: HEIGHT}}
        onLoad={({source}) => setWidth(widthOf(source))}
      />
      {address && (
        <Text variant="body">
          <TextLink
            address={address}
            testID="Product/BrandLink"
            style={[styles.link, {color: roles.link}]}
            onPress={() => followShopLink(address)}
          >
            Vezi toate produsele
          </TextLink>
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: MEDIUM_SIZE, marginHorizontal: DEFAULT_SIZE},
  link: {paddingVertical: 10, textDecorationLine: 'underline'},
});
