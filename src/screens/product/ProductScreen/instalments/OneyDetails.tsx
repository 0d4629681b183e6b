/*
 * Renders the static content of the conditions sheet: three numbered steps, followed by a shaded
 * block of legal paragraphs. It takes no props, because its texts come from the translations and
 * nothing depends on the product or the plan. A local component gives the steps their common
 * frame, badge and title, and each step supplies its own body.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {iconsNames} from '@/brands/iconsNames';
import {VMIcon} from '@/components/VMIcon/VMIcon';
import {t} from '@/i18n';
import {leafCorners} from '@/theme/leafCorners';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {CountBadge} from './CountBadge';

/** How to get the credit, in three steps, and the provider's legal information. */
export function OneyDetails() {
  const {roles} = useTheme();
  // The step numbers are written by hand, so moving or adding a step means renumbering the others.
  // The legal paragraphs use their own text as React key, which requires the three translations to
  // differ.
  return (
    <>
      <Step number={1} title={t('product:funding:oney:choose')}>
        <VMIcon name={iconsNames.oneyLogo} resizeMode="contain" customStyles={styles.logo} />
        <Text variant="body">{t('product:funding:oney:paymentTime')}</Text>
        <VMIcon name={iconsNames.visaMastercard} resizeMode="contain" customStyles={styles.cards} />
      </Step>
      <Step number={2} title={t('product:funding:oney:aboutYou')}>
        <Text variant="body">{t('product:funding:oney:completeForm')}</Text>
      </Step>
      <Step number={3} title={t('product:funding:oney:over')}>
        <Text variant="body">{t('product:funding:oney:receiveResponse')}</Text>
      </Step>
      <View style={[styles.smallPrint, {backgroundColor: roles.pressed}]}>
        {[
          t('product:funding:oney:infoOne'),
          t('product:funding:oney:infoTwo'),
          t('product:funding:oney:infoThree'),
        ].map(paragraph => (
          <Text key={paragraph} variant="body" style={styles.paragraph}>
            {paragraph}
          </Text>
        ))}
      </View>
    </>
  );
}

/**
 * The title is passed as translated and put in capitals here, so translations can keep normal
 * spelling. The children follow below it in the same column.
 */
function Step({number, title, children}: {number: number; title: string; children: ReactNode}) {
  const {roles} = useTheme();
  return (
    <View style={[styles.step, {borderColor: roles.success}]}>
      <CountBadge>{`${number}`}</CountBadge>
      <View style={styles.stepContent}>
        <Text variant="label">{title.toUpperCase()}</Text>
        {children}
      </View>
    </View>
  );
}

/**
 * The cards picture is positioned absolutely within its step's content: it adds no height to the
 * step, and a change of its size or offset can make it overlap the text beside it.
 */
const styles = StyleSheet.create({
  step: {flexDirection: 'row', gap: SMALL_SIZE, padding: DEFAULT_SIZE, borderWidth: 1, ...leafCorners},
  stepContent: {flex: 1, gap: 6, paddingTop: 2},
  logo: {width: 71, height: 23},
  cards: {position: 'absolute', top: -8, right: 0, width: 105, height: 84},
  smallPrint: {gap: SMALL_SIZE, padding: DEFAULT_SIZE, ...leafCorners},
  paragraph: {lineHeight: 24},
});
