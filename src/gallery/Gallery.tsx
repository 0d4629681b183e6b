/*
 * Shows one section at a time below three rows of choices, for appearance, width and section. The
 * appearance is kept by the theme, while the width and the section are state of the gallery. The
 * message modal and the sheet layer are rendered beside the screen, outside the frame, so the
 * chosen width doesn't narrow them.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {SheetLayer} from '@/components/sheet/SheetLayer';
import {GeneralMessageModal} from '@/features/messages/GeneralMessageModal/GeneralMessageModal';
import type {AppearanceChoice} from '@/theme/ThemeContextProvider';
import {useTheme} from '@/theme/useTheme';

import {Choice} from './Choice';
import {sectionList} from './sectionList';

/**
 * Undefined stands for following the system, which is why the gallery passes it as chosen while
 * isSystemTheme is set, whatever colorTheme holds.
 */
const appearances: [string, AppearanceChoice][] = [
  ['System', undefined],
  ['Light', 'light'],
  ['Dark', 'dark'],
];
const widths: [string, number | undefined][] = [
  ['Full width', undefined],
  ['390', 390],
  ['320', 320],
];

/** Shows the components of the kit in all their states, for developers. */
export function Gallery() {
  const {colors, colorTheme, isSystemTheme, roles, setColorTheme} = useTheme();
  const {top} = useSafeAreaInsets();
  const [width, setWidth] = useState<number>();
  // Holds the entry itself rather than its title, as Choice finds the chosen option by identity.
  const [section, setSection] = useState(sectionList[0]);

  // The key on the scroll view makes React mount it anew for another section, so the scroll
  // position and the state of the previous one are dropped.
  return (
    <>
      <View style={[styles.screen, {backgroundColor: roles.page, paddingTop: top}]}>
        <View style={[styles.controls, {borderBottomColor: colors.borderColor}]}>
          <Choice
            title="Appearance"
            options={appearances}
            chosen={isSystemTheme ? undefined : colorTheme}
            onChoose={setColorTheme}
          />
          <Choice title="Width" options={widths} chosen={width} onChoose={setWidth} />
          <Choice
            title="Section"
            options={sectionList.map(entry => [entry.title, entry] as const)}
            chosen={section}
            onChoose={setSection}
          />
        </View>
        <ScrollView
          key={section.title}
          testID="Gallery/Section"
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <View style={[styles.frame, {maxWidth: width}]}>
            <section.Component />
          </View>
        </ScrollView>
      </View>
      <GeneralMessageModal />
      <SheetLayer />
    </>
  );
}

/**
 * The frame fills the width up to the chosen maximum: with 390 on a window of 1000 it is 390 wide
 * and centred.
 */
const styles = StyleSheet.create({
  screen: {flex: 1},
  controls: {gap: 8, padding: 10, borderBottomWidth: StyleSheet.hairlineWidth},
  content: {paddingVertical: 15},
  frame: {width: '100%', alignSelf: 'center'},
});
