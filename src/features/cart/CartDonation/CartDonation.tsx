import {useEffect, useState} from 'react';
import {Keyboard, StyleSheet, useWindowDimensions} from 'react-native';
import {useSelector} from 'react-redux';

import {iconsNames} from '@/brands/iconsNames';
import {BottomModal} from '@/components/BottomModal/BottomModal';
import {CardFrame} from '@/components/Card/CardFrame';
import {VMButton} from '@/components/VMButton/VMButton';
import {VMIcon} from '@/components/VMIcon/VMIcon';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {VMTextInput} from '@/components/VMTextInput/VMTextInput';
import {DONATION_VALUES} from '@/constants/constants';
import {t} from '@/i18n';
import {getDonationStart} from '@/state/cart/actions';
import {getCartInfoState, getDonationInfoState} from '@/state/selectors';
import {useAppStore} from '@/state/storeHooks';
import {themeStyles} from '@/theme/palettes';
import {DEFAULT_SIZE} from '@/theme/scaling';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';
import {displayLocalCurrencyName} from '@/utils/prices';

import {DonationInfo} from './DonationInfo';
import {DonationSums} from './DonationSums';
import {useDonationChoice} from './useDonationChoice';
import {addDonation} from '../changes/donation';

interface CartDonationProps {
  /** For the older cart: checks the limits before sending, sends a number, and suggests three sums at most. */
  keepsToRange?: boolean;
}

/** Invites the customer to add a donation to the order. */
export function CartDonation({keepsToRange = false}: CartDonationProps) {
  const {colors} = useTheme();
  const {width: windowWidth} = useWindowDimensions();
  const store = useAppStore();
  const options = useSelector(getCartInfoState).cart?.donation_options;
  const donationInfo = useSelector(getDonationInfoState);
  const choice = useDonationChoice();
  const [wantsInfo, setWantsInfo] = useState(false);
  const [isSending, setIsSending] = useState(false);
  const logoWidth = windowWidth - 170;

  useEffect(() => {
    if (!getDonationInfoState(store.getState())) {
      store.dispatch(getDonationStart());
    }
  }, [store]);

  const donate = async () => {
    if (choice.amount !== undefined) {
      setIsSending(true);
      await addDonation(keepsToRange ? Number(choice.amount) : choice.amount, options);
      setIsSending(false);
    }
  };

  return (
    <CardFrame style={styles.card}>
      <VMIconFont
        name="info"
        size={20}
        color={colors.primaryColor}
        label="Despre donatii"
        style={styles.info}
        onPress={() => {
          Keyboard.dismiss();
          setWantsInfo(true);
          if (!donationInfo) {
            store.dispatch(getDonationStart());
          }
        }}
      />
      <VMIcon
        name={iconsNames.foundation}
        resizeMode="contain"
        customStyles={[styles.logo, {width: logoWidth, height: logoWidth / 4}]}
      />
      <Text variant="body" style={styles.text}>
        {t('basket:donation:info')}
      </Text>
      <DonationSums
        sums={options?.sums.length ? options.sums.slice(0, keepsToRange ? 3 : undefined) : DONATION_VALUES}
        chosen={choice.sum}
        onPress={sum => {
          Keyboard.dismiss();
          choice.toggleSum(sum);
        }}
      />
      <VMTextInput
        value={choice.typed}
        onChange={choice.type}
        placeholderText={`Introdu suma dorita (${displayLocalCurrencyName()})`}
        permanentPlaceholder={choice.typed && displayLocalCurrencyName(choice.typed)}
        keyboardType="number-pad"
        maxLength={5}
        activeColor={colors.primaryColor}
        highlightInputOnActive
        hasError={choice.isOutOfRange}
        errorMessage={t('basket:donation:valueValidation')}
        testID="Donation/Amount"
        containerStyle={styles.field}
        inputStyle={styles.text}
      />
      <Text variant="caption" style={styles.text}>
        {t('basket:donation:infoCard')}
      </Text>
      <VMButton
        size="medium"
        accessabilityLabel="Donation/Add"
        icon={{name: 'cart', size: 20, color: themeStyles.white}}
        disabled={choice.amount === undefined || isSending || (keepsToRange && choice.isOutOfRange)}
        onPress={() => void donate()}
      >
        {t('misc:addToCart')}
      </VMButton>
      {donationInfo && (
        <BottomModal white visible={wantsInfo} onClose={() => setWantsInfo(false)}>
          <DonationInfo donationInfo={donationInfo} onClose={() => setWantsInfo(false)} />
        </BottomModal>
      )}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  card: {gap: DEFAULT_SIZE, marginHorizontal: DEFAULT_SIZE, padding: DEFAULT_SIZE},
  info: {alignSelf: 'flex-end'},
  logo: {alignSelf: 'center'},
  field: {marginBottom: 0},
  text: {textAlign: 'center'},
});
