/*
 * Shows a row of pills and, below it, the content of the selected one. The selected index is the
 * only state; it is changed by a press on a pill or by the content itself, which receives the
 * setter as a prop.
 */
import {type ComponentType, useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';

import {TabPill} from './TabPill';

/** Props that each tab's content gets in addition to its own. */
export interface TabContentControls {
  /**
   * Lets the content switch tabs, for example to go on to the next one. The index counts from 0
   * and must exist in `tabs`.
   */
  setCurrentTabIndex: (index: number) => void;
}

export interface Tab<Props extends object = object> {
  /**
   * Also the React key of the pill, so labels must differ within one view.
   */
  label: string;
  TabContentComponent: ComponentType<Props & TabContentControls>;
  TabContentProps?: Props;
}

/** Checks the props of one tab against its component. */
export const tab = <Props extends object>(entry: Tab<Props>) => entry as unknown as Tab;

interface VMTabViewProps {
  tabs: readonly Tab[];
  containerStyle?: StyleProp<ViewStyle>;
  tabsContainerStyle?: StyleProp<ViewStyle>;
  tabPillStyle?: StyleProp<ViewStyle>;
  selectedTabPillStyle?: StyleProp<ViewStyle>;
}

/** Tabs of equal width. Only the selected tab's content is mounted. */
export function VMTabView({
  tabs,
  containerStyle,
  tabsContainerStyle,
  tabPillStyle,
  selectedTabPillStyle,
}: VMTabViewProps) {
  // Starts at the first tab, so `tabs` needs at least one entry: reading the component of a
  // missing entry throws.
  const [currentTabIndex, setCurrentTabIndex] = useState(0);
  const {TabContentComponent, TabContentProps} = tabs[currentTabIndex];

  // The key on the content mounts it anew at each switch, even when two tabs use the same
  // component, so its state is lost. The setter comes after the tab's own props and wins over one
  // of the same name.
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

/**
 * Only the first pill has a margin, which gives two tabs a gap between them.
 */
const styles = StyleSheet.create({
  container: {flex: 1, paddingTop: MEDIUM_SIZE, paddingHorizontal: DEFAULT_SIZE},
  pills: {flexDirection: 'row', paddingBottom: MEDIUM_SIZE},
  pill: {flex: 1},
  firstPill: {marginRight: DEFAULT_SIZE},
});
