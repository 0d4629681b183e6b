import type {ComponentType} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {VMImage} from '@/components/VMImage/VMImage';
import {activeOpacity, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {getImagePath} from '@/utils/images';

import {CardInfoAction} from './CardInfoAction';
import {CardInfoRow} from './CardInfoRow';

const CARD_INFO_IMAGE_SIZE = 48;
const CARD_INFO_MAX_TITLE_LINES_NUMBER = 3;

export interface CardInfoDetail {
  label: string;
  info?: string | number | null;
  infoStyle?: StyleProp<TextStyle>;
  isHidden?: boolean;
}

interface CardInfoProps {
  details: readonly CardInfoDetail[];
  headerProps?: {title?: string; source?: string; onHeaderPress?: () => void};
  /** Adds a pressable row at the bottom. */
  buttonProps?: {
    label?: string;
    onPress?: () => void;
    Icon?: ComponentType;
    iconPosition?: 'left' | 'right';
  };
  /** Shows a spinner over that row. */
  loading?: boolean;
}

/** A card with rows of label and value. */
export function CardInfo({details, headerProps, buttonProps, loading = false}: CardInfoProps) {
  const {colors} = useTheme();

  return (
    <CardFrame>
      {headerProps && (
        <TouchableOpacity
          accessibilityRole={headerProps.onHeaderPress && 'button'}
          activeOpacity={activeOpacity}
          disabled={!headerProps.onHeaderPress}
          onPress={() => headerProps.onHeaderPress?.()}
          style={[styles.header, {borderBottomColor: colors.divider}]}
        >
          <VMImage
            source={{uri: getImagePath(headerProps.source)}}
            width={CARD_INFO_IMAGE_SIZE}
            style={styles.picture}
          />
          <Text variant="body" numberOfLines={CARD_INFO_MAX_TITLE_LINES_NUMBER} style={styles.title}>
            {headerProps.title}
          </Text>
        </TouchableOpacity>
      )}
      <View style={styles.rows}>
        {details
          .filter(({isHidden}) => !isHidden)
          .map(({label, info, infoStyle}, position) => (
            <CardInfoRow key={`${label}-${position}`} label={label} info={info} infoStyle={infoStyle} />
          ))}
      </View>
      {buttonProps && <CardInfoAction {...buttonProps} loading={loading} />}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', padding: SMALL_SIZE, borderBottomWidth: 1},
  picture: {width: CARD_INFO_IMAGE_SIZE, height: CARD_INFO_IMAGE_SIZE},
  title: {flex: 1, marginLeft: SMALL_SIZE},
  rows: {gap: SMALL_SIZE, paddingVertical: 15, paddingHorizontal: SMALL_SIZE},
});
