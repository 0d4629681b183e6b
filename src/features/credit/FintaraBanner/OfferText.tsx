/*
 * Shows the fixed text of the credit offer, an introduction followed by its terms, without reading
 * the settings.
 */
import {View} from 'react-native';

import {Text} from '@/theme/Text';

/**
 * Each line is also its React key, so no two may be equal.
 */
const TERMS = [
  '• Fara comision de acordare.',
  '• 12 rate lunare fixe, fara dobanda.',
  '• DAE: 0%.',
  '• Rambursare anticipata fara comisioane.',
];

export const OfferText = () => (
  <View style={{gap: 6}}>
    <Text variant="body">
      Aplica pentru un credit online. Simplu, sigur si rapid - fara deplasari. Completezi formularul cu datele
      tale, primești online aprobarea și oferta noastră, semnezi contractul prin semnătură electronică.
    </Text>
    {TERMS.map(term => (
      <Text key={term} variant="body">
        {term}
      </Text>
    ))}
  </View>
);
