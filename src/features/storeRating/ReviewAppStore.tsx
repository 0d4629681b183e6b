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

/** Saved when the prompt opens, so that it appears only once per device. */
const ASKED_KEY = 'hasReviewApp';

type Steps = ComponentType<{onClose: () => void}>;

/** Loaded lazily, because the prompt is rarely shown. */
async function loadSteps(): Promise<Steps | undefined> {
  const isAvailable = await storeReview.isAvailable();
  return isAvailable ? (await import('./RatingSteps')).RatingSteps : undefined;
}

/** Asks the customer to rate the app when the backend says so. Mounted once, above all screens. */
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
