import {StyleSheet, View} from 'react-native';

import {TextLink} from '@/components/TextLink/TextLink';
import {brandWord} from '@/i18n/editionWords';
import {navigateTo} from '@/navigation/navigate';
import {ScreenRoutes} from '@/navigation/routes';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

/** What the phone sales do for a customer. */
export function Introduction() {
  const {colors} = useTheme();
  return (
    <View style={styles.text}>
      <Text variant="title" accessibilityRole="header">
        Vânzări persoane fizice sau juridice
      </Text>
      <Text variant="body">Salut!{'\u00a0 '}</Text>
      <Text variant="body">
        Ai in plan un proiect care implică achiziție de produse și ai avea nevoie de asistență personalizată
        din partea unui specialist {brandWord}?
      </Text>
      <Text variant="body">Atunci ești in locul potrivit.</Text>
      <Text variant="body">
        Tot ce ai de făcut este să ne lași datele tale și te vom contacta in maximum 3 ore de la plasarea
        cererii,in timpul programului de lucru (consulta detaliile{' '}
        <TextLink
          testID="TeleSales/Contact"
          onPress={() => navigateTo(ScreenRoutes.ContactScreen)}
          style={{color: colors.callToAction, textDecorationLine: 'underline'}}
        >
          aici
        </TextLink>
        ).
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({text: {gap: DEFAULT_SIZE, padding: DEFAULT_SIZE}});
