/*
 * Lays out services as a wrapping row of tiles inside one card. The icon key of a service is
 * looked up in a fixed table, and a press opens the services screen with the url and type of that
 * service. The component keeps no state, so the order of the array alone decides where a tile sits
 * and which lines it draws.
 */
import {StyleSheet, View} from 'react-native';

import {Icons, type IconName} from '@/brands/Icons';
import {Touchable} from '@/components/Touchable/Touchable';
import {ScreenRoutes} from '@/navigation/routes';
import {fonts} from '@/theme/fonts';
import {leafCorners} from '@/theme/leafCorners';
import {themeStyles} from '@/theme/palettes';
import {DEFAULT_SIZE, EXTRA_LARGE_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {sharedStyles} from '@/theme/sharedStyles';
import {Text} from '@/theme/Text';

interface HeroService {
  icon: string;
  description: string;
  url: string;
  serviceType: string;
}

interface VMHeroCardProps {
  services: HeroService[];
  navigation: {navigate: (route: string, params: object) => void};
}

/**
 * Maps the icon keys of the services to names in Icons. The type is partial, so a lookup can give
 * undefined, and such a tile shows its description without an icon.
 */
const serviceIcons: Partial<Record<string, IconName>> = {
  truck: 'Delivery',
  package: 'ReturnProduct',
  twox: 'TwoXDifference',
  shield: 'ExtraGuarantee',
};

/** The shop's services as tiles in two columns. */
export function VMHeroCard({services, navigation}: VMHeroCardProps) {
  return (
    <View style={[styles.card, sharedStyles.shadowContainer]}>
      {services.map(({icon, description, url, serviceType}, index) => {
        const iconName = serviceIcons[icon];
        const ServiceIcon = iconName && Icons[iconName];
        // The index is part of the key because two services may share a type. It also picks the
        // lines: with four services, tiles 0 and 2 get the right one and tiles 0 and 1 the bottom
        // one, which draws a cross.
        return (
          <Touchable
            key={`${serviceType}${index}`}
            style={[styles.tile, index % 2 === 0 && styles.rightLine, index < 2 && styles.bottomLine]}
            onPress={() => navigation.navigate(ScreenRoutes.ServicesScreen, {url, serviceType})}
          >
            {ServiceIcon && <ServiceIcon />}
            <Text style={styles.description}>{description}</Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * On a window 320 wide the card is 304 wide, which fits two tiles of the minimum width 150, and
 * flexGrow shares out the rest.
 */
const styles = StyleSheet.create({
  card: {
    width: '95%',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignSelf: 'center',
    marginTop: EXTRA_LARGE_SIZE,
    backgroundColor: themeStyles.white,
    ...leafCorners,
  },
  tile: {
    flexGrow: 1,
    flexBasis: 100,
    minWidth: 150,
    height: 120,
    alignItems: 'center',
    paddingHorizontal: DEFAULT_SIZE,
    paddingTop: 18,
    paddingBottom: SMALL_SIZE,
    borderColor: themeStyles.lightGray,
  },
  rightLine: {borderRightWidth: 1},
  bottomLine: {borderBottomWidth: 1},
  description: {
    marginTop: SMALL_SIZE,
    color: themeStyles.textColor,
    fontFamily: fonts.regularFont,
    fontSize: 12,
    lineHeight: 15.6,
    textAlign: 'center',
  },
});
