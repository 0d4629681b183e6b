import {useDeferredValue, useState} from 'react';
import {FlatList, StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';
import {SortSheetOption} from '@/components/SortSheetContent/SortSheetOption';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {VMTextInput} from '@/components/VMTextInput/VMTextInput';
import {MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

import {searchPlaces} from './findPlace';

type Place = {id: number; name: string};

interface PlacesModalProps<Listed extends Place> {
  title: string;
  searchPlaceholder: string;
  testID: string;
  visible: boolean;
  onCloseModal: () => void;
  /** Undefined until they are loaded. */
  places: readonly Listed[] | undefined;
  hasFailed: boolean;
  onRetry: () => void;
  selectedPlace: Listed | undefined;
  onSelect: (place: Listed) => void;
}

/** The sheet in which a county or a locality is chosen. */
export function PlacesModal<Listed extends Place>({
  title,
  searchPlaceholder,
  testID,
  visible,
  onCloseModal,
  places,
  hasFailed,
  onRetry,
  selectedPlace,
  onSelect,
}: PlacesModalProps<Listed>) {
  const {roles} = useTheme();
  const {height} = useWindowDimensions();
  const {bottom} = useSafeAreaInsets();
  const [searchText, setSearchText] = useState('');
  // Each key renders all rows anew, which takes phones longer than the next key.
  const found = searchPlaces(places ?? [], useDeferredValue(searchText));

  return (
    <BottomModal white visible={visible} snapPoints={[height - 180]} onClose={onCloseModal}>
      <View style={styles.content}>
        <Text variant="title" accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <VMTextInput
          autoFocus
          testID={`${testID}/Search`}
          placeholderText={searchPlaceholder}
          value={searchText}
          onChange={setSearchText}
          icon={<VMIconFont name="search" size={25} color={roles.placeholder} />}
        />
        {hasFailed ? (
          <LoadFailure onRetry={onRetry} />
        ) : places ? (
          <FlatList
            data={found}
            keyExtractor={({id}) => String(id)}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            contentContainerStyle={{paddingBottom: bottom + 40}}
            renderItem={({item: place, index}) => (
              <SortSheetOption
                label={place.name}
                isMarked={place.id === selectedPlace?.id}
                isLast={index === found.length - 1}
                onPress={() => {
                  setSearchText('');
                  onSelect(place);
                }}
              />
            )}
          />
        ) : (
          <View style={styles.loader}>
            <LottieAnimation />
          </View>
        )}
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1, paddingHorizontal: MEDIUM_SIZE},
  title: {marginVertical: MEDIUM_SIZE},
  loader: {alignItems: 'center'},
});
