/*
 * Shows the products that can be returned, and opens the return form for the one that was chosen.
 * The list is loaded by the screen and passed in. Pressing a card's button stores its item in
 * state, which mounts the sheet beside the list, and the sheet's onClosed clears the state again.
 * The heading appears once the list has items to read, so it is absent during the first load.
 */
import {type ComponentProps, useState} from 'react';
import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {VMWarningCard} from '@/components/VMWarningCard/VMWarningCard';
import {PagedList} from '@/features/requests/PagedList';
import {ReturnItemCard} from '@/features/returns/ReturnItemCard';
import {ReturnRequestSheet} from '@/features/returns/ReturnRequestForm/ReturnRequestSheet';
import {SelectProductButton} from '@/features/returns/SelectProductButton';
import {SkeletonReturnProducts} from '@/features/returns/SkeletonReturnProducts';
import {t} from '@/i18n';
import type {ReturnEligibleItem} from '@/models/orders';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';

interface ReturnProductsListProps {
  list: ComponentProps<typeof PagedList<ReturnEligibleItem>>['list'];
}

/** The bought products that can be returned. */
export function ReturnProductsList({list}: ReturnProductsListProps) {
  const {bottom} = useSafeAreaInsets();
  // Both the chosen product and the sign that the sheet is shown. It must go back to undefined on
  // closing, as the sheet is unmounted by that.
  const [chosen, setChosen] = useState<ReturnEligibleItem>();
  // The comparison with true turns a missing flag, and the case where nothing is chosen, into
  // false. The bank fields are then neither shown nor required, and otherwise they are both.
  const needsAccount = chosen?.requires_iban === true;
  return (
    <>
      <PagedList
        canBePulled
        list={list}
        keyOf={({id}) => String(id)}
        skeleton={<SkeletonReturnProducts />}
        failureMessage={t('misc:tryLater')}
        header={
          list.items ? (
            <Text variant="body">Alege produsul pentru care vrei sa faci o cerere de retur</Text>
          ) : null
        }
        empty={
          <VMWarningCard
            message="Ne pare rau, dar momentan nu ai produse eligibile pentru retur."
            style={styles.nothing}
          />
        }
        renderItem={item => (
          <ReturnItemCard item={item}>
            <SelectProductButton
              itemId={item.id}
              name={item.title}
              testID="Returns/Select"
              onPress={() => setChosen(item)}
            />
          </ReturnItemCard>
        )}
        contentContainerStyle={[styles.list, {paddingBottom: bottom + MEDIUM_SIZE}]}
      />
      {chosen && (
        <ReturnRequestSheet
          item={chosen}
          bankDetails={{isVisible: needsAccount, isRequired: needsAccount}}
          onClosed={() => setChosen(undefined)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({list: {gap: DEFAULT_SIZE}, nothing: {marginTop: 0, marginHorizontal: 0}});
