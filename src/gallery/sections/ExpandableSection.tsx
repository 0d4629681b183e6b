/*
 * Shows two expandable panels, the first of them passed as expanded, and a tab view with two tabs.
 * The same small paragraph fills both examples, with its default text in the panels and a text of
 * its own in each tab.
 */
import {StyleSheet, View} from 'react-native';

import {Expandable} from '@/components/Expandable/Expandable';
import {VMTabView} from '@/components/VMTabView/VMTabView';
import {Example} from '@/gallery/Example';
import {Section} from '@/gallery/Section';
import {Text} from '@/theme/Text';

function Paragraph({text = 'Cardul este valabil 12 luni de la data achizitiei.'}: {text?: string}) {
  return (
    <Text variant="body" style={styles.text}>
      {text}
    </Text>
  );
}

/**
 * The tab view takes components, not elements, so each text needs a component to carry it. They
 * are defined at module level to keep their identity; created inside the section, they would be
 * new types to React on every render, and their content would be remounted.
 */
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
  text: {marginVertical: 10},
  tabs: {minHeight: 140},
  tabView: {paddingHorizontal: 0},
});
