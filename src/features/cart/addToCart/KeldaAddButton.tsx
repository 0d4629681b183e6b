/*
 * Draws an outlined button with a filled icon square at its start, taking the same props as
 * AddButton plus an optional accent. Two colours are derived first, one for the outline and the
 * square, one for the label, and the layout is the same in all states.
 */
import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {Touchable} from '@/components/Touchable/Touchable';
import {ProductTestIDs} from '@/constants/enums';
import {t} from '@/i18n';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import type {AddButtonProps} from './AddButton';

/** The second edition's outlined button. For open-box units it is only a label: the page has a link to them. */
export function KeldaAddButton({
  label,
  disabled,
  leadsToResealed,
  isSpecialCampaign,
  accent,
  onAdd,
}: AddButtonProps & {accent?: string}) {
  const {colors, roles} = useTheme();
  // Open-box green wins over the accent, and the accent over the secondary colour.
  const color = leadsToResealed ? colors.resealedGreen : (accent ?? colors.secondaryColor);
  // The campaign is checked first because its background is black and needs a white label. With an
  // accent in a campaign, the outline is therefore accented but the label white. The secondary
  // colour never reaches the label, which falls back to the normal text colour.
  const labelColor = isSpecialCampaign ? colors.white : leadsToResealed || accent ? color : roles.text;
  return (
    <Touchable
      testID={ProductTestIDs.AddToCart}
      disabled={disabled}
      style={[
        styles.button,
        {borderColor: color, backgroundColor: isSpecialCampaign ? colors.black : roles.surface},
        disabled && styles.faded,
      ]}
      onPress={onAdd}
    >
      <View style={[styles.icon, {backgroundColor: color}]}>
        <Icons.ShopCart width={22} height={22} fill={roles.textOnButton} />
      </View>
      <Text
        variant="label"
        testID={leadsToResealed ? 'seeResealedText' : 'addToCartText'}
        style={[styles.label, {color: labelColor}]}
      >
        {leadsToResealed ? t('misc:seeResealed') : label}
      </Text>
    </Touchable>
  );
}

/**
 * The border takes 2 from each side of the height of 45 and leaves 41, so the icon square of 45
 * overflows. Hiding the overflow trims it and fits it to the rounded corners.
 */
const styles = StyleSheet.create({
  button: {
    height: 45,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 2,
    borderRadius: 6,
    overflow: 'hidden',
  },
  faded: {opacity: 0.4},
  icon: {width: 45, height: 45, alignItems: 'center', justifyContent: 'center'},
  label: {flex: 1, textAlign: 'center'},
});
