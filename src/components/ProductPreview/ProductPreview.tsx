import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {PictureField} from '@/components/PictureField/PictureField';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMImage} from '@/components/VMImage/VMImage';
import {DEFAULT_SIZE, SMALL_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {getImagePath} from '@/utils/images';

const MAX_NAME_LINES = 3;

export interface ProductPreviewProps {
  name?: string;
  /** The picture's path on the picture network. */
  image?: string | null;
  /** Stands in for a picture that is missing. By default there is none then. */
  hasPlaceholder?: boolean;
  imageSide?: number;
  /** Shown as "Cod produs: …". */
  code?: string | number;
  /** The code of an open-box unit. */
  resealedCode?: string | number | null;
  onPress?: () => void;
  testID?: string;
  /** Below the name. Pressing buttons in it doesn't press the product. */
  children?: ReactNode;
}

/** A product in a record's card: its picture beside its name. */
export function ProductPreview({
  name,
  image,
  hasPlaceholder = false,
  imageSide = 70,
  code,
  resealedCode,
  onPress,
  testID,
  children,
}: ProductPreviewProps) {
  return (
    <View style={styles.row}>
      {(!!image || hasPlaceholder) && (
        // Hidden from screen readers and the keyboard, because the name next to it is the same button.
        <Touchable
          ignoresDoubleTap
          aria-hidden
          importantForAccessibility="no-hide-descendants"
          focusable={false}
          disabled={!onPress}
          onPress={onPress}
        >
          <PictureField style={styles.picture}>
            <VMImage
              source={{uri: getImagePath(image, imageSide > 48 ? '300x300' : '200x200')}}
              width={imageSide}
              resizeMode="contain"
              style={{width: imageSide, height: imageSide}}
            />
          </PictureField>
        </Touchable>
      )}
      <View style={styles.texts}>
        {onPress ? (
          <Touchable ignoresDoubleTap testID={testID} onPress={onPress}>
            <Name>{name}</Name>
          </Touchable>
        ) : (
          <Name>{name}</Name>
        )}
        {!!code && <Text variant="caption">Cod produs: {code}</Text>}
        {!!resealedCode && (
          <Text variant="caption" tone="success">
            Cod resigilat: {resealedCode}
          </Text>
        )}
        {children}
      </View>
    </View>
  );
}

const Name = ({children}: {children?: string}) => (
  <Text variant="label" numberOfLines={MAX_NAME_LINES}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: DEFAULT_SIZE},
  picture: {padding: 2},
  texts: {flex: 1, gap: SMALL_SIZE / 2},
});
