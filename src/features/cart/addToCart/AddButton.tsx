/*
 * Draws the button that puts a product into the cart, or a green one that leads to the open-box
 * units instead. Each variant calls its own handler, and the component holds no state.
 */
import {VMButton} from '@/components/VMButton/VMButton';
import {IconsNames, ProductTestIDs} from '@/constants/enums';
import {t} from '@/i18n';
import {Text} from '@/theme/Text';
import {useTheme} from '@/theme/useTheme';

export interface AddButtonProps {
  label: string;
  disabled: boolean;
  /** Only open-box units of the product are available. */
  leadsToResealed?: boolean;
  /**
   * Changes the colours only, not what a press does.
   */
  isSpecialCampaign?: boolean;
  onAdd: () => void;
  onPressResealed?: () => void;
}

export function AddButton({
  label,
  disabled,
  leadsToResealed,
  isSpecialCampaign,
  onAdd,
  onPressResealed,
}: AddButtonProps) {
  const {colors, isDark} = useTheme();
  // This branch comes first, so label, disabled and the campaign have no effect on the open-box
  // button.
  if (leadsToResealed) {
    const color = colors.resealedGreen;
    return (
      <VMButton
        size="medium"
        accessabilityLabel="Product/SeeResealed"
        buttonStyle={{backgroundColor: color, borderColor: color}}
        onPress={onPressResealed}
      >
        <Text testID="seeResealedText">{t('misc:seeResealed')}</Text>
      </VMButton>
    );
  }
  // Outside a campaign no colours are passed. Within one, the dark theme gets a lighter border
  // around the same fill.
  return (
    <VMButton
      size="medium"
      accessabilityLabel={ProductTestIDs.AddToCart}
      icon={{name: IconsNames.CART, size: 20}}
      disabled={disabled}
      buttonStyle={
        isSpecialCampaign && {
          backgroundColor: colors.blackFriday,
          borderColor: isDark ? colors.lightBlackFriday : colors.blackFriday,
        }
      }
      onPress={onAdd}
    >
      <Text testID="addToCartText">{label}</Text>
    </VMButton>
  );
}
