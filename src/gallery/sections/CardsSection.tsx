/*
 * Renders the card components with fixed data: CardInfo in full, loading and with a product, then
 * OrderCard, Card and VMWarningCard. Nothing here holds state, and a single details list feeds the
 * CardInfo examples, either whole or cut to its first row. The press handlers given to them do
 * nothing.
 */
import {StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card/Card';
import {CardInfo} from '@/components/CardInfo/CardInfo';
import {CardInfoRow} from '@/components/CardInfo/CardInfoRow';
import {OrderCard} from '@/components/OrderCard/OrderCard';
import {VMButton} from '@/components/VMButton/VMButton';
import {VMWarningCard} from '@/components/VMWarningCard/VMWarningCard';
import {Example} from '@/gallery/Example';
import {Section} from '@/gallery/Section';

/**
 * The rows cover different cases: a plain value, an empty one marked isHidden, a long text, a
 * coloured status and a row that can be pressed. Their order matters, because slice(0, 1) hands
 * only 'Comanda' to the loading card and the product card; with the hidden row in first place,
 * those two would be given nothing but that row.
 */
const details = [
  {label: 'Comanda', info: '100234567'},
  {label: 'Magazin', info: '', isHidden: true},
  {label: 'Livrare catre', info: 'Maria-Alexandra Constantinescu-Popa, strada Florilor 12'},
  {label: 'Status', info: 'Comanda livrata', infoStyle: {color: '#36BF33'}},
  {label: 'Eticheta AWB', info: 'Vezi eticheta', onPress: () => undefined},
];

/**
 * The two OrderCards differ in what they receive: orderAmount is the number 1299.5 in one and the
 * string '89.00' in the other, and the second goes without date, customer and status.
 */
export function CardsSection() {
  return (
    <Section>
      <Example title="CardInfo">
        <View style={styles.cards}>
          <CardInfo
            details={details}
            headerProps={{
              title: 'Aspirator vertical fara fir cu un nume care se intinde pe mai multe randuri',
              source: '',
              onHeaderPress: () => undefined,
            }}
            buttonProps={{label: 'Detalii rezervare'}}
          />
          <CardInfo loading details={details.slice(0, 1)} buttonProps={{label: 'Descarca factura'}} />
          <CardInfo
            details={details.slice(0, 1)}
            product={{
              name: 'Aspirator vertical fara fir',
              image: '/a/aspirator.jpg',
              code: 'MSR1001',
              resealedCode: 'R1',
            }}
          >
            <VMButton look="filled" size="medium">
              Selecteaza
            </VMButton>
          </CardInfo>
        </View>
      </Example>
      <Example title="OrderCard, Card">
        <View style={styles.cards}>
          <OrderCard
            orderIncrementId="100234567"
            orderDate="2026-12-05T10:20:00"
            orderShippingCustomer="Ion Popescu"
            orderAmount={1299.5}
            orderStatus="Comanda anulata"
            buttonText="Vezi produse"
          />
          <OrderCard hasButtonAction={false} orderIncrementId="100234567" orderAmount="89.00" />
          <Card containerStyle={styles.card}>
            <CardInfoRow label="Numar de telefon" info="0722 123 456" />
          </Card>
        </View>
      </Example>
      <Example title="VMWarningCard">
        <VMWarningCard
          style={styles.warning}
          message="Dupa plasarea comenzii iti vom crea un cont, cu care poti urmari livrarea si initia un retur."
        />
        <VMWarningCard style={styles.warning} showIcon={false} message="Produsul se ridica in 24 de ore." />
      </Example>
    </Section>
  );
}

/**
 * The warning style sets the top and side margins to zero, leaving the 12 below as the distance
 * between the two warnings.
 */
const styles = StyleSheet.create({
  cards: {gap: 12},
  card: {paddingHorizontal: 10},
  warning: {marginTop: 0, marginHorizontal: 0, marginBottom: 12},
});
