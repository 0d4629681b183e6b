import {type ComponentType, useEffect, useState} from 'react';
import {useSelector} from 'react-redux';

import {BottomModal} from '@/components/BottomModal/BottomModal';
import {useFeatureFlag} from '@/config/featureFlags';
import {deviceInfo} from '@/platform/deviceInfo';
import {appStorage} from '@/platform/storage';
import {storeReview} from '@/platform/storeReview';
import {setVisibleReviewAppModal} from '@/state/general/actions';
import {getReviewApp} from '@/state/selectors';
import {useAppDispatch} from '@/state/storeHooks';

/** Set as soon as the prompt has opened: nobody is asked twice on the same device. */
const ASKED_KEY = 'hasReviewApp';

type Steps = ComponentType<{onClose: () => void}>;

/** Their code comes when it is needed: hardly any visit ends here. */
async function loadSteps(): Promise<Steps | undefined> {
  const isAvailable = await storeReview.isAvailable();
  return isAvailable ? (await import('./RatingSteps')).RatingSteps : undefined;
}

/** Asks the shopper to rate the app, once the shop has said that it is time. Mounted once, above all screens. */
export function ReviewAppStore() {
  const dispatch = useAppDispatch();
  const isSwitchedOn = useFeatureFlag().getFeatureFlagValue('reviewStore');
  const isTime = useSelector(getReviewApp) !== null;
  const [isOpen, setIsOpen] = useState(false);
  const [RatingSteps, setRatingSteps] = useState<Steps>();

  useEffect(() => {
    if (!isSwitchedOn || !isTime || deviceInfo.hasHuaweiServices || appStorage.getString(ASKED_KEY)) {
      return;
    }
    let isWanted = true;
    loadSteps().then(
      loaded => {
        if (loaded && isWanted) {
          appStorage.set(ASKED_KEY, ASKED_KEY);
          setRatingSteps(() => loaded);
          setIsOpen(true);
        }
      },
      () => undefined,
    );
    return () => {
      isWanted = false;
    };
  }, [isSwitchedOn, isTime]);

  const close = () => {
    setIsOpen(false);
    dispatch(setVisibleReviewAppModal(null));
  };
  return RatingSteps ? (
    <BottomModal white visible={isOpen} onClose={close}>
      <RatingSteps onClose={close} />
    </BottomModal>
  ) : null;
}
