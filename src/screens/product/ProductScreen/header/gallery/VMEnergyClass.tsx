import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {BottomModal} from '@/components/BottomModal/BottomModal';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMBottomActionArea} from '@/components/VMBottomActionArea/VMBottomActionArea';
import {VMImage} from '@/components/VMImage/VMImage';
import {t} from '@/i18n';
import {MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {getImagePath} from '@/utils/images';

const badges = {
  A: Icons.EnergyClassA,
  B: Icons.EnergyClassB,
  C: Icons.EnergyClassC,
  D: Icons.EnergyClassD,
  E: Icons.EnergyClassE,
  F: Icons.EnergyClassF,
  G: Icons.EnergyClassG,
};

interface VMEnergyClassProps {
  energyType: string;
  energyImage: string;
  productName?: string;
}

/** The energy class as a badge, which opens the official label. */
export function VMEnergyClass({energyType, energyImage, productName}: VMEnergyClassProps) {
  const [isLabelOpen, setIsLabelOpen] = useState(false);
  const closeLabel = () => setIsLabelOpen(false);
  const Badge = Object.hasOwn(badges, energyType) ? badges[energyType as keyof typeof badges] : undefined;
  return (
    <>
      {Badge && (
        <Touchable
          label={`Clasa energetica ${energyType}: vezi eticheta`}
          testID="Product/EnergyClass"
          onPress={() => setIsLabelOpen(true)}
        >
          <Badge width={64} height={64} />
        </Touchable>
      )}
      <BottomModal visible={isLabelOpen} onClose={closeLabel} white>
        <View style={styles.sheet}>
          {productName && (
            <Text variant="heading" accessibilityRole="header" style={styles.name}>
              {productName}
            </Text>
          )}
          <VMImage
            source={{uri: getImagePath(energyImage)}}
            resizeMode="contain"
            accessibilityLabel={`Eticheta energetica: clasa ${energyType}`}
            style={styles.label}
          />
        </View>
        <VMBottomActionArea isFlat primaryButton={t('misc:close')} onPressPrimaryButton={closeLabel} />
      </BottomModal>
    </>
  );
}

const styles = StyleSheet.create({
  sheet: {alignItems: 'center', gap: MEDIUM_SIZE, padding: MEDIUM_SIZE},
  name: {textAlign: 'center'},
  label: {width: 250, height: 250},
});
