import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {SettingCard} from '@/components/Card/SettingCard';
import {SwitchRow} from '@/components/form/SwitchRow';
import {HtmlContent} from '@/components/HtmlContent/HtmlContent';
import {textOfHtml} from '@/components/HtmlContent/textOfHtml';
import {LoadFailure} from '@/components/LoadFailure/LoadFailure';
import {type SkeletonBone, SkeletonContent} from '@/components/SkeletonContent/SkeletonContent';
import {Touchable} from '@/components/Touchable/Touchable';
import {VMIconFont} from '@/components/VMIconFont/VMIconFont';
import {useRequest} from '@/features/requests/useRequest';
import type {NewsletterChoice} from '@/models/customer';
import {touchArea} from '@/platform/touchArea';
import {fonts} from '@/theme/fonts';
import {SMALL_SIZE} from '@/theme/scaling';
import {useTheme} from '@/theme/useTheme';

import {
  loadSubscriptions,
  type SubscriptionChange,
  type SubscriptionKind,
  subscriptionsKey,
} from './subscriptionRequests';

const KINDS: SubscriptionKind[] = ['campaigns', 'newsletters'];

/** The choices of the last response that had any. */
function useLastOffered(choices: NewsletterChoice[] = []) {
  const [offered, setOffered] = useState(choices);
  if (choices.length > 0 && choices !== offered) {
    setOffered(choices);
  }
  return choices.length > 0 ? choices : offered;
}

interface SubscriptionRowsProps {
  /** The change that is being sent. */
  pending: SubscriptionChange | undefined;
  onChange: (change: SubscriptionChange) => void;
  onInfo: (description: string) => void;
}

/** A switch for each campaign and newsletter that the customer can receive. */
export function SubscriptionRows({pending, onChange, onInfo}: SubscriptionRowsProps) {
  const {data, isLoading, hasFailed, reload} = useRequest(subscriptionsKey, loadSubscriptions);
  const offered = {
    campaigns: useLastOffered(data?.campaigns),
    newsletters: useLastOffered(data?.newsletters),
  };

  if (hasFailed) {
    return <LoadFailure onRetry={() => void reload()} />;
  }
  if (isLoading) {
    return (
      <SettingCard>
        <SkeletonContent isOnSurface isLoading layout={PLACEHOLDERS} containerStyle={styles.placeholder} />
      </SettingCard>
    );
  }
  return KINDS.flatMap(kind =>
    offered[kind].map(choice => {
      const isPending = pending?.kind === kind && pending.id === choice.id;
      return (
        <SettingCard key={`${kind}/${choice.id}`}>
          <SwitchRow
            label={textOfHtml(choice.name)}
            isOn={isPending ? pending.subscribe : choice.subscribed}
            onChange={subscribe => onChange({kind, id: choice.id, subscribe})}
            testID={`Subscription/${kind}/${choice.id}`}
          >
            <ChoiceName choice={choice} onInfo={onInfo} />
          </SwitchRow>
        </SettingCard>
      );
    }),
  );
}

function ChoiceName({choice, onInfo}: {choice: NewsletterChoice; onInfo: (description: string) => void}) {
  const {roles} = useTheme();
  const {name, description} = choice;
  return (
    <View style={styles.name}>
      <HtmlContent html={name} linkStyle={styles.link} style={styles.text} />
      {!!description && (
        <Touchable
          {...touchArea(12)}
          label={`Detalii despre ${textOfHtml(name)}`}
          onPress={() => onInfo(description)}
        >
          <VMIconFont name="info" size={20} color={roles.text} />
        </Touchable>
      )}
    </View>
  );
}

const PLACEHOLDERS: SkeletonBone[] = [
  {width: '60%', height: 16},
  {width: 44, height: 24},
];

const styles = StyleSheet.create({
  placeholder: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44},
  name: {flexDirection: 'row', alignItems: 'center', gap: SMALL_SIZE},
  text: {flexShrink: 1},
  link: {fontFamily: fonts.boldFont, textDecorationLine: 'none'},
});
