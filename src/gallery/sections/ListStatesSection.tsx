/*
 * Shows what can surround or replace a list's items: an empty state in a minimal and a full form,
 * a load-more button and grouped specifications. It is all fixed data and translated text, with no
 * state.
 */
import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {VMEmptyListView} from '@/components/VMEmptyListView/VMEmptyListView';
import {VMLoadMoreBtn} from '@/components/VMLoadMoreBtn/VMLoadMoreBtn';
import {VMSpecifications} from '@/components/VMSpecifications/VMSpecifications';
import {Example} from '@/gallery/Example';
import {Section} from '@/gallery/Section';
import {t} from '@/i18n';

/**
 * Both levels are listed against their order values: 'Ecran' has order 1 but comes second, and
 * 'Diagonala' has order 1 but follows 'Rezolutie'. This makes sorting by order distinguishable
 * from plain array position.
 */
const groups = [
  {
    name: 'Conectivitate',
    order: 2,
    attributes: [{label: 'Bluetooth', value: '5.3', order: 1}],
  },
  {
    name: 'Ecran',
    order: 1,
    attributes: [
      {label: 'Rezolutie', value: '2556 x 1179', order: 2},
      {label: 'Diagonala', value: '6.1 inch', order: 1},
    ],
  },
];

export function ListStatesSection() {
  return (
    <Section>
      <Example title="VMEmptyListView">
        <View style={styles.screen}>
          <VMEmptyListView title="Nu ai nicio comanda." />
        </View>
        <View style={styles.screen}>
          <VMEmptyListView
            icon={Icons.Empty}
            title={t('basket:emptyCartTitle')}
            subtitle={t('basket:emptyCartSubtitle')}
            buttonChildren={t('basket:backToShopping')}
          />
        </View>
      </Example>
      <Example title="VMLoadMoreBtn">
        <VMLoadMoreBtn description={t('product:loadMore')} />
      </Example>
      <Example title="VMSpecifications">
        <View style={styles.specifications}>
          <VMSpecifications infoGroups={groups} />
        </View>
      </Example>
    </Section>
  );
}

/**
 * Fixed heights bound the examples: 560 for each empty state and 600 for the specifications. The
 * negative margin widens the specifications by 15 on either side, beyond their parent's content
 * area.
 */
const styles = StyleSheet.create({
  screen: {height: 560},
  specifications: {height: 600, marginHorizontal: -15},
});
