import {useScrollToTop} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {buildSettings} from '@/config/buildSettings';
import {MenuCard} from '@/features/menus/MenuCard';
import {defaultMenu} from '@/features/menus/menuTables';
import {ModalNames} from '@/navigation/sheetNames';
import {getAuthInfoState} from '@/state/selectors';
import {MEDIUM_SIZE} from '@/theme/scaling';

import {AppVersions} from './AppVersions';
import {ConsultantStore} from './ConsultantStore';
import {DevMenuDetails} from './DevMenuDetails';
import {MyAccountLogged} from './MyAccountLogged';
import {QRCodeAccountPopup} from './QRCodeAccountPopup';
import {VMAccountHeader} from './VMAccountHeader';

const isTestEnvironment = buildSettings.ENV_NAME === 'Stage';

/** The account tab: who is signed in, and the menus. */
export function MyAccountScreen() {
  const customer = useSelector(getAuthInfoState)?.customer;
  const paddingBottom = useTabBarInset() + MEDIUM_SIZE;
  // The customer whose QR code is open. An id and not a flag, so that it closes when another customer signs in.
  const [codeOwner, setCodeOwner] = useState<number>();
  const scrollView = useRef<ScrollView>(null);
  useScrollToTop(scrollView);

  return (
    <Screen
      title="Contul meu"
      header={<VMAccountHeader onPresentQRcode={() => setCodeOwner(customer?.id)} />}
      testID="Account"
    >
      <ScrollView
        ref={scrollView}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.column, {paddingBottom}]}
      >
        {customer?.sales_consultant_id && customer.store_id ? (
          <ConsultantStore storeId={customer.store_id} />
        ) : null}
        {customer ? (
          // The key remounts it for another customer, so that it never shows the orders of the previous one.
          <MyAccountLogged key={customer.id} consultantId={customer.sales_consultant_id} />
        ) : (
          <MenuCard menu={defaultMenu} />
        )}
        {isTestEnvironment && <DevMenuDetails />}
        <AppVersions />
      </ScrollView>
      {customer && (
        <BottomModal
          white
          name={ModalNames.QRCodeAccount}
          visible={codeOwner === customer.id}
          onClose={() => setCodeOwner(undefined)}
        >
          <QRCodeAccountPopup customer={customer} onClose={() => setCodeOwner(undefined)} />
        </BottomModal>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({column: {gap: MEDIUM_SIZE, paddingTop: MEDIUM_SIZE}});
