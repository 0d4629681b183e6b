import {type ComponentType, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';

import {TabPill} from './TabPill';

/** What a tab's content receives beside its own properties. */
export interface TabContentControls {
  setCurrentTabIndex: (index: number) => void;
}

export interface Tab<Props extends object = object> {
  label: string;
  TabContentComponent: ComponentType<Props & TabContentControls>;
  TabContentProps?: Props;
}

/** Ties the properties of a tab to its component; a list of tabs holds tabs of many kinds. */
export const tab = <Props extends object>(entry: Tab<Props>) => entry as unknown as Tab;

interface VMTabViewProps {
  tabs: readonly Tab[];
  containerStyle?: StyleProp<ViewStyle>;
  tabsContainerStyle?: StyleProp<ViewStyle>;
  tabPillStyle?: StyleProp<ViewStyle>;
  selectedTabPillStyle?: StyleProp<ViewStyle>;
}

/** Equal tab pills above the content of the selected tab, the only one that is built. */
export function VMTabView({
  tabs,
  containerStyle,
  tabsContainerStyle,
  tabPillStyle,
  selectedTabPillStyle,
}: VMTabViewProps) {
  const [currentTabIndex, setCurrentTabIndex] = useState(0);
  const {TabContentComponent, TabContentProps} = tabs[currentTabIndex];

  return (
    <View style={[styles.container, containerStyle]}>
      <View accessibilityRole="tablist" style={[styles.pills, tabsContainerStyle]}>
        {tabs.map(({label}, index) => (
          <TabPill
            key={label}
            label={label}
            selected={index === currentTabIndex}
            onPress={() => setCurrentTabIndex(index)}
            containerStyle={[
              styles.pill,
              index === 0 && styles.firstPill,
              tabPillStyle,
              index === currentTabIndex && selectedTabPillStyle,
            ]}
          />
        ))}
      </View>
      <TabContentComponent
        key={currentTabIndex}
        {...TabContentProps}
        setCurrentTabIndex={setCurrentTabIndex}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: {flex: 1, paddingTop: MEDIUM_SIZE, paddingHorizontal: DEFAULT_SIZE},
  pills: {flexDirection: 'row', paddingBottom: MEDIUM_SIZE},
  pill: {flex: 1},
  firstPill: {marginRight: DEFAULT_SIZE},
});
