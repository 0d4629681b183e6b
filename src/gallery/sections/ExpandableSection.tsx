import {StyleSheet, View} from 'react-native';

import {Expandable} from '@/components/Expandable/Expandable';
import {VMTabView} from '@/components/VMTabView/VMTabView';
import {Example} from '@/gallery/Example';
import {Section} from '@/gallery/Section';
import {fonts} from '@/theme/fonts';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

function Paragraph({text = 'Cardul este valabil 12 luni de la data achizitiei.'}: {text?: string}) {
  const {colors} = useTheme();
  return <Text style={[styles.text, {color: colors.textColor}]}>{text}</Text>;
}

const Active = () => <Paragraph text="Doua carduri cadou active" />;
const Inactive = () => <Paragraph text="Niciun card cadou folosit" />;

export function ExpandableSection() {
  return (
    <Section>
      <Example title="Expandable">
        <Expandable ifExpanded withSeparator title="Valabilitate">
          <Paragraph />
        </Expandable>
        <Expandable withSeparator title="Unde poate fi folosit">
          <Paragraph />
        </Expandable>
      </Example>
      <Example title="VMTabView">
        <View style={styles.tabs}>
          <VMTabView
            containerStyle={styles.tabView}
            tabs={[
              {label: 'Active', TabContentComponent: Active},
              {label: 'Inactive', TabContentComponent: Inactive},
            ]}
          />
        </View>
      </Example>
    </Section>
  );
}

const styles = StyleSheet.create({
  text: {marginVertical: 10, fontFamily: fonts.regularFont, fontSize: 14, lineHeight: 20},
  tabs: {minHeight: 140},
  tabView: {paddingHorizontal: 0},
});
