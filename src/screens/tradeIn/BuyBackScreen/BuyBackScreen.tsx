/*
 * Shows the banner, the texts and the numbered steps of the programme, and opens a sheet that
 * estimates a phone. The texts come from the store, or from the default configuration when there
 * is none. The trade-in state is held here and passed down, so its data is requested with the
 * screen, and an acceptance can go on after the sheet has closed.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {LottieAnimation} from '@/components/LottieAnimation/LottieAnimation';
import {Screen} from '@/components/Screen/Screen';
import {useTabBarInset} from '@/components/Screen/useTabBarInset';
import {VMButton} from '@/components/VMButton/VMButton';
import {WidePicture} from '@/components/WidePicture/WidePicture';
import {useRequest} from '@/features/requests/useRequest';
import {orvikAxiosInstance} from '@/gateway/orvikAxiosInstance';
import {pathOf} from '@/gateway/pathOf';
import type {CmsBannerGroup} from '@/models/promotions';
import {getBuyBackConfig} from '@/state/selectors';
import {DEFAULT_SIZE, MEDIUM_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {getBannerUri} from '@/utils/images';

import {defaultBuyBackConfig} from './defaultBuyBackConfig';
import {EstimateSheet} from './EstimateSheet';
import {StepCard} from './StepCard';
import {useTradeIn} from './useTradeIn';

/** The trade-in of old phones: explains the steps, and estimates what a phone is worth. */
export function BuyBackScreen() {
  const {bottom} = useSafeAreaInsets();
  const tabBarInset = useTabBarInset();
  const config = useSelector(getBuyBackConfig) ?? defaultBuyBackConfig;
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  // isAccepting stays here to disable the buttons; all the rest goes to the sheet as props.
  const {isAccepting, ...tradeIn} = useTradeIn();

  const {bannerID} = config;
  // The id is part of the key, so another banner in the configuration is requested anew. While the
  // id is undefined the request is disabled, which is what makes the non-null assertion in the
  // path hold.
  const {data: banner, isLoading} = useRequest(
    ['banner group', bannerID],
    async () => {
      const {data} = await orvikAxiosInstance.get<CmsBannerGroup>(pathOf`v2/cms/banners/${bannerID!}`);
      // A group without images gives an empty text, and the page is then shown without a picture.
      return data.images?.at(0)?.file_mobile ?? '';
    },
    {isEnabled: bannerID !== undefined, isPublic: true},
  );

  // One element, placed both above and below the steps. It is disabled while an acceptance is
  // being sent, so that no new estimate is begun in the meantime.
  const estimateButton = (
    <VMButton
      look="filled"
      accessabilityLabel="BuyBack/Open"
      disabled={isAccepting}
      onPress={() => setIsSheetOpen(true)}
    >
      Vezi estimare de buy back
    </VMButton>
  );

  // The loader replaces the page but not the sheet, which stands outside that choice. The bottom
  // padding takes the larger of the tab bar's inset and the safe area's, not their sum: insets of
  // 80 and 34 give 80, plus MEDIUM_SIZE.
  return (
    <Screen title="Program Buy Back" headerProps={{showSearchIcon: false}}>
      {isLoading ? (
        <View style={styles.loader}>
          <LottieAnimation />
        </View>
      ) : (
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[
            styles.column,
            {paddingBottom: Math.max(tabBarInset, bottom) + MEDIUM_SIZE},
          ]}
        >
          {!!banner && <WidePicture address={getBannerUri(banner)} style={styles.banner} />}
          {estimateButton}
          <Text variant="title" role="heading" style={styles.centred}>
            {config.title}
          </Text>
          <Text variant="body" style={styles.centred}>
            {config.subTitle}
          </Text>
          {config.cardValues.map(({title, subtitle}, index) => (
            <StepCard key={index} number={index + 1} title={title} subtitle={subtitle} />
          ))}
          {estimateButton}
        </ScrollView>
      )}
      <BottomModal
        white
        snapPoints={SHEET_HEIGHT}
        visible={isSheetOpen}
        onClose={() => setIsSheetOpen(false)}
      >
        <EstimateSheet texts={config.modalInfo} {...tradeIn} onClose={() => setIsSheetOpen(false)} />
      </BottomModal>
    </Screen>
  );
}

/**
 * Kept outside the component, so that each render passes the same array to the modal.
 */
const SHEET_HEIGHT = ['90%'];

const styles = StyleSheet.create({
  loader: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  column: {gap: DEFAULT_SIZE, padding: DEFAULT_SIZE},
  banner: {borderRadius: 6},
  centred: {textAlign: 'center'},
});
