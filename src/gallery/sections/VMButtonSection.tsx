import {StyleSheet, View} from 'react-native';

import {VMButton} from '@/components/VMButton/VMButton';
import {VMSocialLogin} from '@/components/VMSocialLogin/VMSocialLogin';
import {Example} from '@/gallery/Example';
import {useTheme} from '@/theme/useTheme';

export function VMButtonSection() {
  const {colors} = useTheme();
  const outlined = {backgroundColor: colors.white, borderColor: colors.primaryColor};
  return (
    <View style={styles.section}>
      <Example title="Standard">
        <VMButton>Continua</VMButton>
      </Example>
      <Example title="Disabled">
        <VMButton disabled>Continua</VMButton>
      </Example>
      <Example title="A filled and an outlined one">
        <View style={styles.buttons}>
          <VMButton look="filled">Continua</VMButton>
          <VMButton look="outlined">Renunta</VMButton>
        </View>
      </Example>
      <Example title="Medium, for bars and dialogs">
        <View style={styles.buttons}>
          <VMButton look="filled" size="medium">
            Continua
          </VMButton>
          <VMButton look="outlined" size="medium">
            Renunta
          </VMButton>
          <VMButton disabled look="filled" size="medium">
            Continua
          </VMButton>
        </View>
      </Example>
      <Example title="With a glyph, with a glyph alone, load more">
        <View style={styles.buttons}>
          <VMButton icon={{name: 'cart'}}>Adauga in cos</VMButton>
          <VMButton
            width={70}
            icon={{name: 'cart', hasIconOnly: true}}
            buttonStyle={styles.narrow}
            label="Adauga in cos"
          />
          <VMButton loadMore buttonStyle={outlined} buttonTextStyle={{color: colors.primaryColor}}>
            Incarca mai multe
          </VMButton>
        </View>
      </Example>
      <Example title="Side by side under an address card">
        <View style={styles.row}>
          <VMButton addressCardBtn width="50%" buttonStyle={styles.narrow} buttonTextStyle={styles.smallText}>
            Alta adresa
          </VMButton>
          <VMButton
            addressCardBtn
            disabled
            width="50%"
            buttonStyle={styles.narrow}
            buttonTextStyle={styles.smallText}
          >
            Adresa noua
          </VMButton>
        </View>
      </Example>
      <Example title="A long text">
        <VMButton>Continua spre alegerea metodei de livrare</VMButton>
      </Example>
      <Example title="VMSocialLogin, of VMRoundButton">
        <VMSocialLogin />
      </Example>
    </View>
  );
}

const styles = StyleSheet.create({
  section: {paddingHorizontal: 15},
  buttons: {gap: 10},
  row: {flexDirection: 'row'},
  narrow: {paddingHorizontal: 10},
  smallText: {fontSize: 14},
});
