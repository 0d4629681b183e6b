/*
 * Looks up the map apps that can show a store, then presents a bottom sheet that lists them.
 * Mounting starts the lookup, and the sheet is presented only once the answer is in state, so it
 * never opens with a list still loading. Choosing an app or pressing Cancel dismisses the sheet,
 * and the sheet then reports through onClose, where the parent can unmount this component.
 */
import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Icons} from '@/brands/Icons';
import {BottomModal} from '@/components/BottomModal/BottomModal';
import type {SheetHandle} from '@/components/sheet/Sheet';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMButton} from '@/components/VMButton/VMButton';
import type {Store} from '@/models/stores';
import {openAddress} from '@/platform/links';
import {findMapApps} from '@/platform/mapApps';
import type {MapApp} from '@/platform/mapApps/types';
import {MEDIUM_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

interface NavigateToStoreProps {
  /**
   * Only these three fields are needed, and they are also what the lookup effect depends on.
   */
  store: Pick<Store, 'latitude' | 'longitude' | 'name'>;
  /** Called when the sheet has closed, in whatever way. */
  onClose: () => void;
}

/** A sheet to choose the map app that shows the store. It opens on mount. */
export function NavigateToStore({store, onClose}: NavigateToStoreProps) {
  const {colors, roles} = useTheme();
  const sheet = useRef<SheetHandle>(null);
  // Undefined means that the lookup hasn't answered yet; an empty array is an answer too, and
  // still opens the sheet, with just the Cancel button.
  const [apps, setApps] = useState<MapApp[]>();
  const {latitude, longitude, name} = store;

  useEffect(() => {
    // Cleared on unmount or when the store's data changes, so that a late answer for the earlier
    // store can't overwrite the list.
    let isShown = true;
    void findMapApps({latitude, longitude, name}).then(found => isShown && setApps(found));
    return () => {
      isShown = false;
    };
  }, [latitude, longitude, name]);

  // A boolean rather than the array as the dependency: a second list replaces the rows without
  // calling present again.
  const areAppsKnown = apps !== undefined;
  useEffect(() => {
    if (areAppsKnown) {
      sheet.current?.present();
    }
  }, [areAppsKnown]);

  const close = () => sheet.current?.dismiss();

  return (
    <BottomModal white modalRef={sheet} onClose={onClose}>
      <View style={styles.content}>
        <Text variant="title" accessibilityRole="header">
          Open in Maps
        </Text>
        <Text variant="body">Ce aplicatie vrei sa folosesti?</Text>
        <View>
          {apps?.map(app => (
            <Touchable
              key={app.name}
              ignoresDoubleTap
              testID={`Stores/MapApp/${app.name}`}
              style={[styles.app, {borderBottomColor: roles.divider}]}
              onPress={() => {
                // The sheet is dismissed without waiting for the map app to open.
                void openAddress(app.address);
                close();
              }}
            >
              <View style={[styles.icon, {backgroundColor: colors.primaryColor}]}>
                <Icons.StoreLocation width={20} height={20} fill={colors.white} />
              </View>
              <Text variant="body">{app.name}</Text>
            </Touchable>
          ))}
        </View>
        <VMButton look="outlined" size="medium" accessabilityLabel="Stores/MapCancel" onPress={close}>
          Cancel
        </VMButton>
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: {gap: SMALL_SIZE, padding: MEDIUM_SIZE},
  app: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE, minHeight: 55, borderBottomWidth: 1},
  icon: {width: 35, height: 35, borderRadius: 8, alignItems: 'center', justifyContent: 'center'},
});
