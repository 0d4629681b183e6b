import {useState} from 'react';

import {VMButton} from '@/components/VMButton/VMButton';
import {UpdateOffer} from '@/features/updates/UpdateOffer';
import {Example} from '@/gallery/Example';
import {Section} from '@/gallery/Section';

export function UpdateOfferSection() {
  const [isOffered, setIsOffered] = useState(false);
  const [isForced, setIsForced] = useState(false);
  const offer = (forced: boolean) => {
    setIsForced(forced);
    setIsOffered(true);
  };
  return (
    <Section>
      <Example title="Recommended">
        <VMButton onPress={() => offer(false)}>Recommend an update</VMButton>
      </Example>
      <Example title="Forced: only a reload closes it">
        <VMButton onPress={() => offer(true)}>Force an update</VMButton>
      </Example>
      <UpdateOffer visible={isOffered} isForced={isForced} onDismiss={() => setIsOffered(false)} />
    </Section>
  );
}
