import {StyleSheet, View} from 'react-native';

import {TabPill} from '@/components/VMTabView/TabPill';
import {CustomerTypeEnum} from '@/constants/enums';
import {t} from '@/i18n';
import {DEFAULT_SIZE, MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';

interface CustomerTypeTabsProps {
  selected: CustomerTypeEnum;
  onSelect: (type: CustomerTypeEnum) => void;
  hasCompanies?: boolean;
}

/** Whether the addresses of persons or those of companies are shown. */
export function CustomerTypeTabs({selected, onSelect, hasCompanies = true}: CustomerTypeTabsProps) {
  const tabs = [
    {type: CustomerTypeEnum.individual, label: t('basket:checkout:billing:individuals')},
    ...(hasCompanies
      ? [{type: CustomerTypeEnum.legalEntity, label: t('basket:checkout:billing:legalEntities')}]
      : []),
  ];
  return (
    <View accessibilityRole="tablist" style={styles.tabs}>
      {tabs.map(({type, label}) => (
        <TabPill
          key={type}
          label={label}
          selected={type === selected}
          onPress={() => onSelect(type)}
          containerStyle={styles.tab}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: {flexDirection: 'row', gap: SMALL_SIZE, marginHorizontal: MEDIUM_SIZE, marginBottom: DEFAULT_SIZE},
  tab: {flex: 1},
});
