import {StyleSheet, View} from 'react-native';

import {CardFrame} from '@/components/Card/CardFrame';
import {RadioMark} from '@/components/form/RadioMark';
import {Screen} from '@/components/Screen/Screen';
import {Touchable} from '@/components/Touchable/Touchable';
import {useAppearanceFade} from '@/platform/appearanceFade';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

const FADE_DURATION = 900; // ms

const LOOKS = [
  {name: 'Luminos', value: 'light'},
  {name: 'Intunecat', value: 'dark'},
  {name: 'Aspect sistem', value: undefined},
] as const;

/** The choice between a light and a dark app. */
export function AppearenceScreen() {
  const {colorTheme, isSystemTheme, roles, setColorTheme} = useTheme();
  const {fade, layer} = useAppearanceFade({duration: FADE_DURATION, background: roles.page});
  const chosen = isSystemTheme ? undefined : colorTheme;

  return (
    <Screen title="Aspect interfata" headerProps={{showSearchIcon: false}}>
      <CardFrame style={styles.group}>
        <View accessibilityRole="radiogroup" accessibilityLabel="Aspect interfata">
          {LOOKS.map(({name, value}, position) => (
            <Touchable
              key={name}
              role="radio"
              aria-checked={value === chosen}
              testID={name}
              style={[styles.row, position > 0 && [styles.lineAbove, {borderTopColor: roles.innerDivider}]]}
              onPress={() => fade(() => setColorTheme(value))}
            >
              <RadioMark isChecked={value === chosen} />
              <Text variant="label">{name}</Text>
            </Touchable>
          ))}
        </View>
      </CardFrame>
      {layer}
    </Screen>
  );
}

const styles = StyleSheet.create({
  group: {marginTop: MEDIUM_SIZE, marginHorizontal: DEFAULT_SIZE},
  row: {flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SIZE, minHeight: 54, padding: DEFAULT_SIZE},
  lineAbove: {borderTopWidth: 1},
});
